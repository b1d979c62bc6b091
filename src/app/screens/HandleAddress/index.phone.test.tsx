/*
 * Drives the app through its visible texts: picks a saved address for delivery, changes its flat
 * in the account, then orders and pays in cash. It proves that the order takes the corrected
 * address, although the customer picked it before the correction.
 */
import { fill, openApp, press, read } from '../../../../test/phone/customer';

test('an order goes to the flat that the customer has corrected in the account, with all that is saved for the courier', async () => {
  const { world } = (await openApp('ana@mail.com')).scene('cl');
  await press(/^IR A COMPRAR/);
  await press(/^Ingrese su dirección/);
  await press(/^Av. Principal 100/);
  await press(/^Confirmar/);

  await press(/^Perfil/);
  await press(/^Mis Direcciones/);
  await press(/^Casa/);
  await fill(/^Piso/, '9C');
  await press(/^Guardar/);
  await press(/^Volver/);

  await press(/^Menú/);
  await press(/^Infierno/);
  await press(/^Delgada/);
  await press(/^Agregar/);
  await press(/^Revisar el pedido/);
  await press(/^Continuar al pago/);
  await press(/^No, gracias/);
  await read(/^Av. Principal 100 \/ 9C/);
  await press(/^Debes seleccionar un método de pago/);
  await press(/^Efectivo/);
  await press(/^Confirmar pedido/i);
  await read(/^Tu pedido se ha realizado con éxito/);

  const saved = world.people.addresses.find(({ apartment_details }) => apartment_details === '9C');
  // Takes out what the order stores under another name or isn't compared on; the remaining details
  // must be in the order under the same names.
  const { id, user_id, kind, text_address, full_address, latitude, longitude, ...details } = saved ?? {};
  expect(world.orders.list[0]).toMatchObject({ user_id, user_address: text_address, ...details });
});
