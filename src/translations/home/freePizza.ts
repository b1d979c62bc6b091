/*
 * Chooses the instructions for the free pizza, whose steps name a minimum amount that depends on
 * the country.
 */
import { spanishAndPortuguese } from '../tables';

/**
 * The amount stands in the middle of the steps, so a country with another minimum needs the whole
 * text again.
 */
const spanish = (minimum: string) => ({
  freePizzaTitle: 'Instrucciones PIZZA GRATIS',
  freePizzaSteps: `
Paso 1: Agrega al carrito un mínimo de ${minimum}.

Paso 2: Agrega una pizza mediana de especialidad.

Paso 3: Ingresa el código de la promoción en la casilla de cupones.


*Promoción válida una sola vez por usuario.`,
  accept: 'CERRAR',
});

/**
 * Chile and Costa Rica replace all three texts by a table with their own amount. Spain replaces
 * only the steps and keeps the general title and 'CERRAR'.
 */
export const freePizza = spanishAndPortuguese(
  spanish('$9.9'),
  {
    freePizzaTitle: 'Instruções PIZZA GRÁTIS',
    freePizzaSteps: `
Passo 1: Adiciona ao cesto um mínimo de 10,95€.

Passo 2: Adiciona uma pizza média de especialidade.

Passo 3: Introduz o código da promoção ao efetuar o pagamento.


*Promoção válida uma única vez por utilizador.`,
    accept: 'FECHAR',
  },
  {
    cl: spanish('$9.500'),
    cr: spanish('₡9.500'),
    es: {
      freePizzaSteps: `
Paso 1: Añade al carrito un mínimo de 10,95€.

Paso 2: Añade una pizza mediana de especialidad.

Paso 3: Introduce el código de la promoción al realizar el pago.


*Promoción válida una sola vez por usuario.`,
    },
  },
);
