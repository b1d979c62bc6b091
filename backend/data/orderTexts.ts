/*
 * Chooses the words for an order's progress and for gift cards by country. Spanish is the base
 * that es adjusts and the fallback for countries without an entry, while pt is written out in
 * full.
 */
import type { OrderStatus } from '../schemas/orders';
import type { Country } from '../schemas/sets';

/**
 * A status may have no text, since steps is Partial, but the other fields are required in each
 * set.
 */
interface OrderTexts {
  /** What the phone says at each step. */
  steps: Partial<Record<OrderStatus, string>>;
  /** The last step, where nobody comes to the door. */
  pickedUp: string;
  giftCardSent: string;
  giftCard: { subject: string; from: string; code: string };
}

/**
 * Serves cl, cr, pa and gt unchanged, so its wording has to suit all four.
 */
const spanish: OrderTexts = {
  steps: {
    created: 'Recibimos tu pedido',
    approved: 'La tienda aceptó tu pedido',
    cooking: 'Estamos preparando tu pedido',
    kitchen_delay: 'Tu pedido va a tardar un poco más',
    prepared: 'Tu pedido está en el horno',
    in_transit: 'Tu pedido va en camino',
    ready: 'Tu pedido está listo para recoger',
    dispatch_car: 'Te llevamos el pedido al auto',
    fulfilled: 'Tu pedido llegó. ¡Buen provecho!',
    canceled: 'Tu pedido fue cancelado',
  },
  pickedUp: 'Pedido entregado. ¡Buen provecho!',
  giftCardSent: 'Tu Gift Card va en camino por correo',
  giftCard: { subject: 'Una Gift Card de Crustova para ti', from: 'De', code: 'Tu código' },
};

/**
 * The es entry spreads steps a second time because its own steps object replaces the shared one
 * whole; cooking, kitchen_delay, prepared, in_transit and ready come from that spread.
 */
const texts: Partial<Record<Country, OrderTexts>> = {
  es: {
    ...spanish,
    steps: {
      ...spanish.steps,
      created: 'Hemos recibido tu pedido',
      approved: 'La tienda ha aceptado tu pedido',
      dispatch_car: 'Te llevamos el pedido al coche',
      fulfilled: 'Tu pedido ha llegado. ¡Que aproveche!',
      canceled: 'Tu pedido se ha cancelado',
    },
    pickedUp: 'Pedido entregado. ¡Que aproveche!',
  },
  pt: {
    steps: {
      created: 'Recebemos o teu pedido',
      approved: 'A loja aceitou o teu pedido',
      cooking: 'Estamos a preparar o teu pedido',
      kitchen_delay: 'O teu pedido vai demorar um pouco mais',
      prepared: 'O teu pedido está no forno',
      in_transit: 'O teu pedido vai a caminho',
      ready: 'O teu pedido está pronto para levantar',
      dispatch_car: 'Vamos levar o pedido ao teu carro',
      fulfilled: 'O teu pedido chegou. Bom apetite!',
      canceled: 'O teu pedido foi cancelado',
    },
    pickedUp: 'Pedido entregue. Bom apetite!',
    giftCardSent: 'O teu Gift Card vai a caminho por e-mail',
    giftCard: { subject: 'Um Gift Card da Crustova para ti', from: 'De', code: 'O teu código' },
  },
};

/**
 * The fallback applies to the whole set, not to single texts: a step missing from pt stays
 * undefined and isn't taken from the Spanish.
 */
export const orderTextsOf = (country: Country) => texts[country] ?? spanish;
