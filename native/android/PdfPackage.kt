// Only from here can the drawing of a page be waited for.
package com.github.barteksc.pdfviewer

import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import java.util.concurrent.CountDownLatch
import org.wonday.pdf.PdfManager
import org.wonday.pdf.PdfView

/** Its view takes the place of the library's, as its name is the same and it comes later. */
class PdfPackage : ReactPackage {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<in Nothing, in Nothing>> =
    listOf(PatientPdfManager(reactContext))
}

private class PatientPdfManager(context: ReactApplicationContext) : PdfManager(context) {
  override fun createViewInstance(reactContext: ThemedReactContext): PdfView = PatientPdfView(reactContext)
}

private class PatientPdfView(context: ThemedReactContext) : PdfView(context, null) {
  override fun recycle() {
    finishPage(this)
    super.recycle()
  }
}

/** The app ends when a document is closed while a page of it is still being drawn. */
private fun finishPage(view: PDFView) {
  val drawing = view.renderingHandler ?: return
  drawing.stop()
  drawing.removeMessages(RenderingHandler.MSG_RENDER_TASK)
  val isDrawn = CountDownLatch(1)
  if (drawing.post { isDrawn.countDown() }) isDrawn.await()
}
