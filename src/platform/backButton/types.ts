export interface BackButton {
  /** `onBack` closes what lies on top. It gives false where there is nothing left, and the app is left. */
  subscribe: (onBack: () => boolean) => () => void;
  /** Something has opened that the button can close. */
  opened: () => void;
  /** A web page inside the app has closed. The entries that it leaves in a browser's history lead nowhere. */
  pageClosed: () => void;
}
