/*
 * Chooses the wording of push messages, e-mails and text messages by country. Shared Spanish texts
 * serve as the base and the fallback, and messagesOf returns a complete set for any country. A
 * status may lack a step text, so readers of steps must expect undefined.
 */
import type { OrderStatus } from '../../wire/orders';
import type { Country } from '../../wire/sets';
import type { CodePurpose } from '../state/directory';

/** The messages that customers receive outside the app. */
interface Messages {
  /** The push message for each step of an order. */
  steps: Partial<Record<OrderStatus, string>>;
  /** The last message if the customer collects the order. */
  pickedUp: string;
  giftCardSent: string;
  /**
   * The subject and the labels around a gift card's details; the sender and the code itself aren't
   * part of these texts.
   */
  giftCard: { subject: string; from: string; code: string };
  /** The subjects of e-mails and text messages with a code, which also introduce the code. */
  codes: Record<CodePurpose, string>;
  /**
   * Starts in lower case, so it suits the middle of a sentence, not its beginning.
   */
  yourCode: string;
}

/**
 * Also what cr, pa and gt get as it stands, so a change here changes their messages directly.
 */
const spanish: Messages = {
  steps: {
    created: 'Recibimos tu pedido',
    approved: 'La tienda aceptó tu pedido',
    cooking: 'Estamos preparando tu pedido',
    kitchen_delay: 'Tu pedido va a tardar un poco más',
    prepared: 'Tu pedido está en el horno',
    in_transit: 'Tu pedido va en camino',
    ready: 'Tu pedido está listo para recoger',
    dispatch_car: 'Te llevamos el pedido al carro',
    fulfilled: 'Tu pedido llegó. ¡Buen provecho!',
    canceled: 'Tu pedido fue cancelado',
  },
  pickedUp: 'Pedido entregado. ¡Buen provecho!',
  giftCardSent: 'Tu Gift Card va en camino por correo',
  giftCard: { subject: 'Una Gift Card de Crustova para ti', from: 'De', code: 'Tu código' },
  codes: {
    sign_up: 'Confirma tu cuenta',
    password: 'Cambia tu contraseña',
    phone: 'Confirma tu teléfono',
  },
  yourCode: 'tu código es',
};

/**
 * In cl and es the inner spread of steps is essential. Without it, cl would have messages for
 * ready and dispatch_car only, and this would still compile because steps is Partial. The pt entry
 * spreads nothing, so a step added to the Spanish texts has to be added there by hand.
 */
const texts: Partial<Record<Country, Messages>> = {
  cl: {
    ...spanish,
    steps: {
      ...spanish.steps,
      ready: 'Tu pedido está listo para retirar',
      dispatch_car: 'Te llevamos el pedido al auto',
    },
  },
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
    giftCardSent: 'A tua Gift Card vai a caminho por e-mail',
    giftCard: { subject: 'Uma Gift Card da Crustova para ti', from: 'De', code: 'O teu código' },
    codes: {
      sign_up: 'Confirma a tua conta',
      password: 'Muda a tua palavra-chave',
      phone: 'Confirma o teu telefone',
    },
    yourCode: 'o teu código é',
  },
};

export const messagesOf = (country: Country) => texts[country] ?? spanish;
