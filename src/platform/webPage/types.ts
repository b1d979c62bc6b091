import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageHandle {
  /** Stops loading. What is loaded remains visible. */
  stop: () => void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** An address or a page's HTML. Without a source the page is empty. */
  source?: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  /** The user agent that the page receives. */
  userAgent?: string;
  /** Receives each address that the page opens. */
  onNavigate: (url: string, title: string) => void;
  onError: () => void;
  /** Runs if the phone has stopped the page to free memory. */
  onGone: () => void;
  /** Whether the page may open an address. */
  mayLoad?: (request: { url: string }) => boolean;
  /** Whether to show a spinner while the first page loads. */
  showsLoading?: boolean;
}
