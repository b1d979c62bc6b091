import { fill, openApp, press, read } from '../../test/phone/customer';

test('a visitor orders a pizza, and reads that the order has come about', async () => {
  await openApp();
  await press(/^Ingrese su dirección/);
  await fill(/^Av. Providencia 1234/, 'Av. Principal 100');
  await press(/Santiago, Chile/);
  await press(/^Confirmar/);
  await press(/^Infierno/);
  await press(/^Delgada/);
  await press(/^Agregar/);
  await press(/^Revisar el pedido/);
  await press(/^Continuar al pago/);
  await press(/^No, gracias/);
  await press(/^Debes seleccionar un método de pago/);
  await press(/^Efectivo/);
  await press(/^Confirmar pedido/i);
  await fill(/^Nombre/, 'Eva Soto');
  await fill(/^Email/, 'eva.soto@mail.com ');
  await fill(/^Teléfono/, '9 5555 7777');
  await press(/^Continuar/i);
  await read(/^Tu pedido se ha realizado con éxito/);
});
