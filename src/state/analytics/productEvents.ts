import { transformEventName } from './eventName';
import type { AnalyticsEvent } from './slice';

/** The place and the product of an event. All other fields are sent unchanged. */
type Facts<Named extends string> = { currentRoute: string; name: string } & Record<Named, string | number> &
  Record<string, unknown>;

const event = (
  eventType: 'active' | 'passive',
  currentRoute: string,
  name: string,
  description: string,
): AnalyticsEvent => ({
  eventName: transformEventName(`${currentRoute}_${name}`),
  description,
  step: currentRoute.toLowerCase(),
  eventType,
});

/** Events about products in the menu and promotions. */
export const productEvents = {
  PRESS_OFFER: ({
    currentRoute,
    position,
    name,
    type,
    offerType,
    ...rest
  }: Facts<'position' | 'type' | 'offerType'>) => ({
    ...rest,
    ...event(
      'active',
      currentRoute,
      `${type}_add_${position}`,
      `User presses ${offerType}, it called ${name} in ${currentRoute} view`,
    ),
    position,
    offerType,
    name,
  }),
  CHANGE_OFFER_VARIANT: ({
    currentRoute,
    position,
    name,
    type,
    offerType,
    variant,
    ...rest
  }: Facts<'position' | 'type' | 'offerType' | 'variant'>) => ({
    ...rest,
    ...event(
      'active',
      currentRoute,
      `${type}_${variant}`,
      `User presses ${variant} ${offerType} selector in ${currentRoute} view with position ${position}`,
    ),
    name,
    position,
    offerType,
    variant,
  }),
  CHANGE_CATEGORY: ({ currentRoute, name }: { currentRoute: string; name: string }) =>
    event('active', currentRoute, `category_${name}`, `User presses ${name} in category tab bar`),
  ACTIVE_ITEM: ({ currentRoute, position, name, itemType, ...rest }: Facts<'position' | 'itemType'>) => ({
    ...rest,
    ...event(
      'passive',
      currentRoute,
      `${itemType}_${position}`,
      `User has active the ${itemType} called ${name} in ${currentRoute} view with position ${position}`,
    ),
    name,
    itemType,
    position,
  }),
  PRESS_ITEM: ({ currentRoute, itemType, name, ...rest }: Facts<'itemType'>) => ({
    ...rest,
    ...event(
      'active',
      currentRoute,
      `${itemType}_${name}`,
      `User presses ${name} item in ${currentRoute} view`,
    ),
    name,
    itemType,
  }),
  ADD_ITEM_TO_CART: ({
    currentRoute,
    itemType,
    name,
    place,
    ...rest
  }: Facts<'itemType'> & { place?: string }) => ({
    ...rest,
    ...event(
      'active',
      currentRoute,
      `${place ?? ''}_${itemType}_${name}_add`,
      `User adds ${name} item in ${currentRoute} view`,
    ),
    name,
    itemType,
  }),
};
