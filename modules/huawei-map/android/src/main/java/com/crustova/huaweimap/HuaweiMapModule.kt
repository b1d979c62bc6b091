package com.crustova.huaweimap

import com.huawei.hms.api.ConnectionResult
import com.huawei.hms.api.HuaweiApiAvailability
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Huawei's map, for phones that have Huawei's services. */
class HuaweiMapModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("HuaweiMap")

    AsyncFunction("isAvailable") {
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      HuaweiApiAvailability.getInstance().isHuaweiMobileServicesAvailable(context) == ConnectionResult.SUCCESS
    }

    View(HuaweiMapView::class) {
      Prop("center") { view, center: Position -> view.center = center }
      Prop("zoom") { view, zoom: Float -> view.zoom = zoom }
      Prop("canMove") { view, canMove: Boolean -> view.canMove = canMove }
      Prop("pins") { view, pins: List<Pin> -> view.pins = pins }

      OnViewDidUpdateProps { view -> view.update() }
      OnViewDestroys { view -> view.close() }
    }
  }
}
