/*
 * Holds the questions and answers about the loyalty programme in two languages and exports the
 * list for the customer's country. It is plain data without state. FrequentQuestions shows the
 * entries in the order they have here and opens the first one at the start, so the first entry
 * should be the one that a new customer needs most. A new, moved or removed entry needs no change
 * in that component.
 */
import { byCountry } from '@constants/countries';

/**
 * Each question is also the key of its entry on the screen, so no two may be equal. An answer is
 * shown as one plain text, which is why the longer ones are template literals: their blank lines
 * separate the paragraphs, and spaces at the start of a line would become part of the text. Some
 * answers describe other places, such as the points tab, its "Canjear" button, the profile and the
 * benefits higher up on the same page, so they must change together with those.
 */
const spanish = [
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
      'Los puntos y la experiencia aparecen en tu cuenta al día siguiente de tu compra. Si todavía no los ves, desliza hacia abajo la pestaña de puntos para actualizarla.',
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

/**
 * The type makes the compiler check that each entry has a question and an answer, but not that
 * both lists have the same length or order. Both hold eleven entries on the same subjects in the
 * same order, and this has to be kept by hand: whoever adds, removes or changes an entry in one
 * language must do the same in the other.
 */
const portuguese: typeof spanish = [
  {
    question: 'O que são os pontos e o que são os pontos de experiência?',
    answer: `No programa há dois tipos de pontos, e ganhas ambos com cada compra que fazes na app ou no site.

Os Crusto Pontos são os que gastas: troca-los por pizzas, acompanhamentos e outros produtos.

Os pontos de experiência são os que te fazem subir de nível. Não se trocam e não baixam quando usas os teus Crusto Pontos.

Para participares, só tens de te registar na app e iniciar sessão antes de pedires.

Conforme a tua experiência, estarás no nível Bronze, Prata ou Ouro, e cada nível dá-te mais benefícios do que o anterior.`,
  },
  {
    question: 'Onde posso trocar os meus pontos?',
    answer:
      'Na app, no separador dos pontos: escolhe um produto para o qual tenhas pontos suficientes e toca em "Trocar". Fica no teu carrinho e recebe-lo com o teu pedido.',
  },
  {
    question: 'Quando vejo os pontos de uma compra?',
    answer:
      'Os pontos e a experiência aparecem na tua conta no dia seguinte à tua compra. Se ainda não os vês, desliza para baixo no separador dos pontos para o atualizares.',
  },
  {
    question: 'Posso trocar os pontos de experiência?',
    answer:
      'Não. Os pontos de experiência não se trocam por produtos: dão-te acesso aos níveis do programa e aos seus benefícios por tempo limitado.',
  },
  {
    question: 'Que níveis há e que benefícios têm?',
    answer: `Há três níveis: Bronze, Prata e Ouro. Cada um começa quando reúnes uma certa quantidade de pontos de experiência.

Os benefícios podem ser descontos em pizzas, um extra grátis, entrega grátis em alguns dias e promoções exclusivas. Os de cada nível estão mais acima nesta página.`,
  },
  {
    question: 'Perco experiência ao trocar pontos ou ao usar os meus benefícios?',
    answer:
      'Não. A tua experiência não baixa por trocares pontos nem por usares benefícios. Só se perde quando expira ou quando deixas de comprar durante muito tempo.',
  },
  {
    question: 'Ganho pontos se comprar diretamente numa loja?',
    answer: 'Não. Só ganhas pontos com os pedidos que fazes na app ou no site com a sessão iniciada.',
  },
  {
    question: 'Os meus pontos e o meu nível têm validade?',
    answer: `Sim. Se passarem vários meses sem fazeres uma compra, os teus pontos expiram e podes descer de nível.

Basta continuares a comprar para os conservares. Os prazos estão nos termos e condições.`,
  },
  {
    question: 'Posso oferecer os meus pontos?',
    answer: 'Não. Os pontos pertencem à tua conta e não podem passar para a de outra pessoa.',
  },
  {
    question: 'Onde posso ler os termos e condições?',
    answer: 'Na app, no teu perfil, na secção de dúvidas. Estão sempre na sua última versão.',
  },
  {
    question: 'Há um máximo de pontos que possa acumular?',
    answer: 'Não há nenhum limite: podes acumular todos os pontos que ganhares com as tuas compras.',
  },
];

/**
 * Portuguese is chosen by the country key pt, and the Spanish list is the fallback. The call runs
 * once, when the module is first loaded, and the component uses its result directly as an array. A
 * further language would need its own list and its own key here.
 */
export const frequentQuestionsList = byCountry({ pt: portuguese }, spanish);
