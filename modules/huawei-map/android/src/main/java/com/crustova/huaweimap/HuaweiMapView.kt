package com.crustova.huaweimap

import android.content.Context
import android.content.pm.PackageManager
import android.graphics.Bitmap
import android.graphics.BitmapFactory
import android.view.MotionEvent
import androidx.lifecycle.Lifecycle
import androidx.lifecycle.LifecycleEventObserver
import androidx.lifecycle.LifecycleOwner
import com.huawei.hms.maps.CameraUpdateFactory
import com.huawei.hms.maps.HuaweiMap
import com.huawei.hms.maps.MapView
import com.huawei.hms.maps.MapsInitializer
import com.huawei.hms.maps.model.BitmapDescriptorFactory
import com.huawei.hms.maps.model.LatLng
import com.huawei.hms.maps.model.MarkerOptions
import expo.modules.kotlin.AppContext
import expo.modules.kotlin.views.ExpoView
import java.io.IOException
import java.net.URL
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.Job
import kotlinx.coroutines.launch
import kotlinx.coroutines.withContext

class HuaweiMapView(context: Context, appContext: AppContext) : ExpoView(context, appContext) {
  /** Where the map opens; from then on it is the customer's to move. */
  var center = Position()
  var zoom = 0f
  var canMove = false
  var pins = emptyList<Pin>()

  private val mapView = createMapView(context)
  private var map: HuaweiMap? = null
  private var drawing: Job? = null
  private var isClosed = false

  private val activity = (appContext.throwingActivity as LifecycleOwner).lifecycle
  private val follower = LifecycleEventObserver { _, event -> follow(event) }

  /** React Native lays out only what it knows, and the map's own parts come later. */
  override val shouldUseAndroidLayout
    get() = true

  init {
    addView(mapView, LayoutParams(LayoutParams.MATCH_PARENT, LayoutParams.MATCH_PARENT))
    // Hears at once of what the activity has been through already.
    activity.addObserver(follower)
    mapView.getMapAsync { if (!isClosed) open(it) }
  }

  private fun open(map: HuaweiMap) {
    this.map = map
    map.moveCamera(CameraUpdateFactory.newLatLngZoom(LatLng(center.latitude, center.longitude), zoom))
    update()
  }

  fun update() {
    val map = map ?: return
    val pins = pins
    map.uiSettings.isScrollGesturesEnabled = canMove
    drawing?.cancel()
    drawing = appContext.mainQueue.launch {
      val pictures = pins.mapNotNull { it.image }.distinct().associateWith { loadPicture(it) }
      map.clear()
      for (pin in pins) {
        val marker = MarkerOptions().position(LatLng(pin.latitude, pin.longitude))
        pictures[pin.image]?.let { marker.icon(BitmapDescriptorFactory.fromBitmap(it)) }
        if (pin.isDisc) marker.anchorMarker(0.5f, 0.5f)
        map.addMarker(marker)
      }
    }
  }

  /** A finished app has its pictures among its resources; during development a computer sends them. */
  private suspend fun loadPicture(address: String): Bitmap? = withContext(Dispatchers.IO) {
    val resource = resources.getIdentifier(address, "drawable", context.packageName)
    if (resource != 0) return@withContext BitmapFactory.decodeResource(resources, resource)
    try {
      URL(address).openStream().use { BitmapFactory.decodeStream(it) }
    } catch (_: IOException) {
      null
    }
  }

  /** A page that scrolls would take the finger away from the map. */
  override fun dispatchTouchEvent(event: MotionEvent): Boolean {
    if (event.actionMasked == MotionEvent.ACTION_DOWN) parent.requestDisallowInterceptTouchEvent(canMove)
    return super.dispatchTouchEvent(event)
  }

  private fun follow(event: Lifecycle.Event) {
    when (event) {
      Lifecycle.Event.ON_CREATE -> mapView.onCreate(null)
      Lifecycle.Event.ON_START -> mapView.onStart()
      Lifecycle.Event.ON_RESUME -> mapView.onResume()
      Lifecycle.Event.ON_PAUSE -> mapView.onPause()
      Lifecycle.Event.ON_STOP -> mapView.onStop()
      Lifecycle.Event.ON_DESTROY -> mapView.onDestroy()
      Lifecycle.Event.ON_ANY -> Unit
    }
  }

  /** The map lets go of its memory only when it is told of the activity's end, which may be far. */
  fun close() {
    isClosed = true
    drawing?.cancel()
    activity.removeObserver(follower)
    generateSequence(Lifecycle.Event.downFrom(activity.currentState)) { Lifecycle.Event.downFrom(it.targetState) }
      .forEach(::follow)
  }
}

/** The key lies in the manifest, where the app's configuration puts it; the map asks for it when it is made. */
private fun createMapView(context: Context): MapView {
  val app = context.packageManager.getApplicationInfo(context.packageName, PackageManager.GET_META_DATA)
  MapsInitializer.initialize(context)
  MapsInitializer.setApiKey(app.metaData.getString("com.crustova.HUAWEI_API_KEY"))
  return MapView(context)
}
