/** The same in every country. */
export const frequentQuestionsList = [
  {
    question: '¿Qué son los puntos y qué son los puntos de experiencia?',
    answer: `En el programa hay dos tipos de puntos, y ganas ambos con cada compra que haces en la app o en la web.

Los Crusto Puntos son los que gastas: los canjeas por pizzas, acompañamientos y otros productos.

Los puntos de experiencia son los que te hacen subir de nivel. No se canjean y no bajan cuando usas tus Crusto Puntos.

Para participar solo tienes que registrarte en la app e iniciar tu sesión antes de pedir.

Según tu experiencia estarás en el nivel Bronce, Plata u Oro, y cada nivel te da más beneficios que el anterior.`,
  },
  {
    question: '¿Dónde puedo canjear mis puntos?',
    answer:
      'En la app, en la pestaña de puntos: elige un producto para el que te alcancen y toca "Canjear". Quedará en tu carrito y lo recibirás con tu pedido.',
  },
  {
    question: '¿Cuándo veo los puntos de una compra?',
    answer:
      'Los puntos y la experiencia aparecen en tu cuenta cuando tu pedido ha sido entregado. Si todavía no los ves, desliza hacia abajo la pestaña de puntos para actualizarla.',
  },
  {
    question: '¿Puedo canjear los puntos de experiencia?',
    answer:
      'No. Los puntos de experiencia no se canjean por productos: te dan acceso a los niveles del programa y a sus beneficios por un tiempo limitado.',
  },
  {
    question: '¿Qué niveles hay y qué beneficios tienen?',
    answer: `Hay tres niveles: Bronce, Plata y Oro. Cada uno comienza al reunir cierta cantidad de puntos de experiencia.

Los beneficios pueden ser descuentos en pizzas, un extra gratis, delivery gratis en algunos días y promociones exclusivas. Los de cada nivel están más arriba en esta página.`,
  },
  {
    question: '¿Pierdo experiencia al canjear puntos o al usar mis beneficios?',
    answer:
      'No. Tu experiencia no baja por canjear puntos ni por usar beneficios. Solo se pierde cuando vence o cuando dejas de comprar por mucho tiempo.',
  },
  {
    question: '¿Gano puntos si compro directamente en una tienda?',
    answer: 'No. Solo ganas puntos con los pedidos que haces en la app o en la web con tu sesión iniciada.',
  },
  {
    question: '¿Mis puntos y mi nivel tienen vencimiento?',
    answer: `Sí. Si pasan varios meses sin que hagas una compra, tus puntos vencen y puedes bajar de nivel.

Basta con que sigas comprando para conservarlos. Los plazos están en los términos y condiciones.`,
  },
  {
    question: '¿Puedo regalar mis puntos?',
    answer: 'No. Los puntos pertenecen a tu cuenta y no pueden pasarse a la de otra persona.',
  },
  {
    question: '¿Dónde puedo leer los términos y condiciones?',
    answer: 'En la app, en tu perfil, dentro de la sección de dudas. Están siempre en su última versión.',
  },
  {
    question: '¿Hay un máximo de puntos que pueda acumular?',
    answer: 'No hay ningún límite: puedes acumular todos los puntos que ganes con tus compras.',
  },
];
