package pl.zel.patient

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import kotlin.concurrent.thread
import okhttp3.ConnectionPool
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** Makes all calls of the app. The libraries' own clients would keep the answers, with records in them, on the disk. */
object HttpClient : OkHttpClientFactory {
  private val connections = ConnectionPool()

  /** To be called before any library makes a client. */
  fun install() = OkHttpClientProvider.setOkHttpClientFactory(this)

  /**
   * For when the patient comes back. Connections break unnoticed while the phone sleeps or changes networks, and the next
   * call on one would wait in vain. Android forbids its main thread to close them.
   */
  fun dropIdleConnections() {
    thread { connections.evictAll() }
  }

  override fun createNewNetworkModuleClient(): OkHttpClient =
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .connectTimeout(10, TimeUnit.SECONDS)
      // Finds out which connections break while the patient is there.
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
