/** The customer's progress in a combo. Steps are counted from 1. */
export interface ComboProgress {
  /** The name of the current route. */
  step: string;
  name: string;
  stepMin: string;
  stepMax: string;
  /**
   * A text such as '1/3', not a plain number.
   */
  totalSteps: string;
}

/**
 * The first call fixes the name and description, and the second adds the progress. An event is
 * active, meaning the customer's own, unless automatic is passed as true.
 */
const event =
  (eventName: string, description: string) =>
  ({ step, name, stepMin, stepMax, totalSteps }: ComboProgress, automatic = false) => ({
    eventName,
    description,
    step,
    eventType: automatic ? ('passive' as const) : ('active' as const),
    name,
    stepMin,
    stepMax,
    totalSteps,
  });

const closeOffer = event('close_offer', 'User closes order builder without adding to cart');
const goToCart = event('go_to_cart_ob', 'User presses -buy now- in offer monitor at order builder');

export const comboEvents = {
  // Accepts only the progress, so this event can't be marked as automatic and stays active.
  CLOSE_OFFER: (progress: ComboProgress) => closeOffer(progress),
  FINISH_OFFER: event('finish_ob', 'User presses -finish- in offer monitor at order builder'),
  ADD_TO_CART_OFFER: event('add_to_cart_ob', 'User presses -add to cart- in offer monitor at order builder'),
  GO_TO_CART_OFFER: (progress: ComboProgress) => goToCart(progress),
};
