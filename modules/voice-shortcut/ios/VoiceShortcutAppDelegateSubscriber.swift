import ExpoModulesCore

/// Hears for which of the app's shortcuts the voice assistant has opened it, be it before anybody listens.
public class VoiceShortcutAppDelegateSubscriber: ExpoAppDelegateSubscriber {
  static var onInvoke: ((String) -> Void)? {
    didSet { deliver() }
  }

  private static var invoked: String?

  private static func deliver() {
    guard let onInvoke, let activityType = invoked else { return }
    invoked = nil
    onInvoke(activityType)
  }

  public func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    let ours = Bundle.main.object(forInfoDictionaryKey: "NSUserActivityTypes") as? [String] ?? []
    guard ours.contains(userActivity.activityType) else { return false }
    Self.invoked = userActivity.activityType
    Self.deliver()
    return true
  }
}
