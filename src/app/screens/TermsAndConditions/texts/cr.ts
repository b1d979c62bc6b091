/*
 * Produces the Costa Rican terms by handing termsOfUse the country, currency, tax number wording
 * and two extra Markdown sections; the default export is what the terms screen reads after its
 * lazy import.
 */
import { termsOfUse } from './termsOfUse';

export default termsOfUse({
  country: 'Costa Rica',
  currency: 'colones costarricenses',
  taxNumber: 'su tipo y número de identificación',
  more: `## ENTREGA A DOMICILIO

El repartidor entrega el pedido en la puerta de la dirección indicada o en la recepción, cuando no se permite subir. Las señas deben ser suficientes para llegar: si hace falta, agrega una nota con puntos de referencia. Por seguridad, el repartidor lleva poco efectivo para dar vuelto.

## RETIRO EN EL RESTAURANTE

Cuando tu pedido esté listo recibirás un aviso. Para retirarlo basta con dar el nombre de quien lo hizo. Los pedidos se guardan hasta el cierre del restaurante.`,
});
