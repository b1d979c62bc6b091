import ExpoModulesCore
import Intents

struct Shortcut: Record {
  @Field var activityType: String = ""
  @Field var title: String = ""
  @Field var keywords: [String] = []
  @Field var suggestedInvocationPhrase: String = ""
}

/// Offers something that the app does to the voice assistant, and tells when that has opened the app for it.
public class VoiceShortcutModule: Module {
  /// The system forgets an activity that nobody holds.
  private var donated: NSUserActivity?

  public func definition() -> ModuleDefinition {
    Name("VoiceShortcut")

    Events("onInvoke")

    OnStartObserving("onInvoke") {
      DispatchQueue.main.async {
        VoiceShortcutAppDelegateSubscriber.onInvoke = { [weak self] activityType in
          self?.sendEvent("onInvoke", ["activityType": activityType])
        }
      }
    }

    OnStopObserving("onInvoke") {
      DispatchQueue.main.async { VoiceShortcutAppDelegateSubscriber.onInvoke = nil }
    }

    AsyncFunction("donate") { (shortcut: Shortcut) in
      let activity = NSUserActivity(activityType: shortcut.activityType)
      activity.title = shortcut.title
      activity.userInfo = [:]
      activity.keywords = Set(shortcut.keywords)
      activity.persistentIdentifier = shortcut.activityType
      activity.isEligibleForSearch = true
      activity.isEligibleForPrediction = true
      activity.needsSave = true
      activity.suggestedInvocationPhrase = shortcut.suggestedInvocationPhrase
      activity.becomeCurrent()
      self.donated = activity
    }
    .runOnQueue(.main)
  }
}
