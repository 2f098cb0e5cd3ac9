package pl.zel.patient

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** Makes all calls of the app. The libraries' own clients would keep the answers, with records in them, on the disk. */
object HttpClient : OkHttpClientFactory {
  /** To be called before any library makes a client. */
  fun install() = OkHttpClientProvider.setOkHttpClientFactory(this)

  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      .connectTimeout(10, TimeUnit.SECONDS)
      // Finds out which connections have broken while the phone slept. Each call on them would wait in vain.
      .pingInterval(20, TimeUnit.SECONDS)
      .addInterceptor(SendOnce)
      .build()
}

/** When a connection breaks before the answer, a body is sent again unless it can't be, and an order would be there twice. */
private object SendOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()

  override fun contentLength() = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)

  override fun isOneShot() = true
}
