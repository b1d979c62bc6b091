/*
 * Describes the tab bar's buttons, and decides by the settings which are shown. The labels are
 * read once, on import, so the translations must be loaded before this module.
 */
import type { IconName } from '@components/Icon';
import { crustoPointsEnabled } from '@constants/settings';
import type { CoreSettings } from '@services/models/settings';
import { strings } from '@translations/app';

export interface TabSettings {
  iconName: IconName;
  label: string;
  /** Whether the button is shown; by default it always is. */
  isShown?: (settings: Partial<CoreSettings>) => boolean;
}

export type TabName = 'Menu' | 'Points' | 'GiftCard' | 'Orders' | 'Profile';

/** The tab bar's buttons in their order. The tab `Promotions` has none. */
export const tabSettings: Record<TabName, TabSettings> = {
  Menu: { iconName: 'restaurant', label: strings.MENU() },
  Points: { iconName: 'star', label: strings.POINTS_LABEL(), isShown: () => crustoPointsEnabled },
  GiftCard: {
    iconName: 'gift',
    label: strings.GIFT_CARD_LABEL(),
    // The settings may be partial, so the tab stays hidden as long as the value is undefined.
    isShown: ({ giftCardsActive }) => giftCardsActive === true,
  },
  Orders: { iconName: 'receipt', label: strings.ORDERS_LABEL() },
  Profile: { iconName: 'person-circle', label: strings.PROFILE_LABEL() },
};

const guestProfile: TabSettings = { iconName: 'person-circle', label: strings.PROFILE_GUEST_LABEL() };

/**
 * `Login` isn't a tab, so it has no entry in the table, and guests get its label in the place of
 * `Profile`.
 */
export const getTabSettings = (route: TabName | 'Login') =>
  route === 'Login' ? guestProfile : tabSettings[route];
