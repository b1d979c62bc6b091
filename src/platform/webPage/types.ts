import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageHandle {
  /** Goes no further, and shows no more than it has to. */
  stop: () => void;
  /** Goes no further, and stays in sight. */
  stay: () => void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** An address or a page's text. Without one the page stays empty. */
  source?: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  /** What the page takes the app for. Browsers always say what they are. */
  userAgent?: string;
  /** Called for each address that the page goes to. */
  onNavigate: (url: string, title: string) => void;
  onError: () => void;
  /** The phone has ended the page, to have its memory. Browsers end none alone. */
  onGone: () => void;
  /** Whether the page may go to an address. */
  mayLoad?: (request: { url: string }) => boolean;
  /** Shows that the page's first load is under way. */
  showsLoading?: boolean;
}
