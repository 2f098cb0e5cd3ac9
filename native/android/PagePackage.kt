package pl.zel.patient

import android.webkit.WebStorage
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** Its view takes the place of the library's, as its name is the same and it comes later. */
class PagePackage : ReactPackage {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<in Nothing, in Nothing>> =
    listOf(PatientPageManager())
}

/** The library forgets the last patient's cookies, but not what pages have stored beside them. */
private class PatientPageManager : RNCWebViewManager() {
  override fun setIncognito(view: RNCWebViewWrapper, value: Boolean) {
    super.setIncognito(view, value)
    if (value) WebStorage.getInstance().deleteAllData()
  }
}
