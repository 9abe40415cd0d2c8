package com.kelvora.practice.webdata

import android.webkit.CookieManager
import android.webkit.WebStorage
import android.webkit.WebView
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What web pages keep on the device: all of them share it. */
class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    AsyncFunction("setCookies") { url: String, cookies: List<String> ->
      cookies.forEach { cookie -> CookieManager.getInstance().setCookie(url, cookie) }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("empty") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      // Any view empties the cache of all.
      val view = WebView(context)
      view.clearCache(true)
      view.destroy()
      WebStorage.getInstance().deleteAllData()
      CookieManager.getInstance().removeAllCookies { promise.resolve() }
    }.runOnQueue(Queues.MAIN)
  }
}
