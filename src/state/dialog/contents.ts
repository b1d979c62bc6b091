/**
 * What the dialogs of each type show and call. A type chooses the component that draws the dialog; features
 * add theirs here, by declaration merging.
 */
export interface DialogContents {
  loading: LoadingContent | undefined;
  simpleDialog: SimpleContent;
}

export interface LoadingContent {
  message?: string;
  /** The animated pizza box in place of the plain spinner. */
  pizzaSpinner?: boolean;
}

/** A title, a message and one or two buttons. */
export interface SimpleContent {
  title?: string;
  message: string;
  acceptText: string;
  denyText?: string;
  /** Shows the deny button. */
  secondAction?: boolean;
  /** One of the app's pictures, or one to fetch. */
  image?: 'ic_error_warning' | { uri: string };
  /** Of Ionicons. */
  iconName?: 'alert-circle-outline';
  iconSize?: number;
  /** A colour of the theme. */
  iconColor?: 'basil500';
  showCloseIcon?: boolean;
  /** Whether the message is centred, which it is unless this is false. */
  center?: boolean;
  /** Keeps the dialog open when its accept button is pressed. */
  shouldForceUpdate?: boolean;
  /** Runs once the dialog has left the queue, so that it may show another. */
  onAcceptDialog?: () => unknown;
  /** Runs before the dialog is closed. */
  onRejectDialog?: () => unknown;
}
