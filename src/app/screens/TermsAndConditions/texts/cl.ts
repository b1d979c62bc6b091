/** An example text that a lawyer must check before release. */
export default `# Términos y condiciones

Estos términos y condiciones regulan el uso de la aplicación y del sitio web de Crustova en Chile y los pedidos que haces en ellos. Al confirmar un pedido declaras que los has leído y que los aceptas. Los datos de la empresa que opera las tiendas están en el sitio [www.crustova.example](www.crustova.example) y en la boleta que recibes con cada compra.

Si algo no te queda claro, escríbenos antes de comprar a [ayuda@crustova.example](mailto:ayuda@crustova.example). Preferimos responder una pregunta antes que un reclamo después.

## Recargos por despacho

El despacho a domicilio tiene un costo, que la aplicación te muestra en el resumen del pedido antes de que lo confirmes. El monto depende de la tienda que prepara tu pedido y del valor de la compra. Nunca se cobra un recargo que no hayas visto en ese resumen.

- Algunas tiendas, por su ubicación, tienen un recargo propio. Cuando corresponde, aparece en una línea aparte del resumen, con su nombre y su monto.

Las tiendas que pueden tener un recargo propio son estas:

- Tienda Centro
- Bellavista
- Parque Poniente
- Barrio Norte
- Terminal 24 Horas
- Plaza Renca
- Cocina Conchalí
- Quilicura
- Ñuñoa
- La Florida

La lista puede cambiar cuando se abren o se cierran tiendas. El resumen de tu pedido siempre muestra lo que se cobra en ese momento.

Los pedidos que superan el monto de despacho gratis, que también se informa en la aplicación, no pagan despacho.

## Zona de despacho

Cada tienda reparte dentro de un sector definido, para que los productos lleguen en buenas condiciones. Al ingresar tu dirección, la aplicación te indica si hay una tienda que llegue hasta ella. Si no la hay, puedes retirar tu pedido en la tienda o en uno de los puntos de entrega disponibles.

Eres responsable de que la dirección esté completa y de que el punto del mapa sea el correcto. Si el repartidor no puede llegar porque los datos están equivocados, se comunicará contigo al teléfono que indicaste.

Si no logra ubicarte después de un tiempo razonable, el pedido vuelve a la tienda. Puedes retirarlo ahí mismo durante el día. Pasado ese plazo, y por tratarse de alimentos preparados, no se entrega de nuevo ni se devuelve lo pagado, salvo que el error haya sido nuestro.

## Compra mínima

Los pedidos con despacho tienen un monto mínimo, que se informa en el carrito. Mientras no lo alcances, la aplicación te dirá cuánto falta y no podrás confirmar el despacho. Los pedidos para retirar no tienen compra mínima. Si pagas una parte con puntos, el mínimo puede ser distinto y también se informa antes de confirmar.

## Tiempo de entrega

El tiempo que muestra la aplicación es una estimación. Se calcula según la carga de la tienda y la distancia, y puede cambiar por el tránsito, el clima u otras circunstancias que no dependen de nosotros. Puedes seguir el avance de tu pedido en la pestaña de pedidos.

Mientras la tienda está cerrada, puedes programar un despacho dentro de los horarios que ella ofrece.

Cuando un pedido llega mucho después de lo informado, cuéntanoslo el mismo día. Revisaremos con la tienda lo que pasó y, si la demora fue nuestra, te ofreceremos una compensación adecuada al caso.

## Suspensión del despacho

Una tienda puede suspender temporalmente el despacho por condiciones del clima, cortes de servicios básicos, manifestaciones, falta de repartidores u otros motivos de seguridad. Si la suspensión afecta a un pedido que ya confirmaste, te avisaremos y podrás elegir entre esperar, retirarlo en la tienda o anularlo con la devolución completa de lo pagado.

## Productos que no se despachan

Algunos productos solo se venden para retirar en la tienda, y otros dependen de la hora. Las bebidas alcohólicas se venden únicamente a mayores de 18 años, dentro de los horarios permitidos, y el repartidor puede pedir la cédula de identidad antes de entregarlas. Si quien recibe es menor de edad, esos productos no se entregan y se devuelve su valor.

## Medios de pago

La aplicación muestra los medios de pago que acepta la tienda que prepara tu pedido. Pueden ser efectivo, tarjeta al recibir, pago en línea, tarjeta guardada, tarjeta de alimentación o billetera digital.

Los pagos en línea se hacen en la página de la empresa que los procesa. Crustova no ve ni guarda el número completo de tu tarjeta. Si guardas una tarjeta, lo que conservamos es una referencia que entrega esa empresa y los últimos cuatro dígitos, para que puedas reconocerla.

Si un pago en línea no se completa, el pedido queda pendiente por un tiempo limitado, durante el cual puedes volver a intentarlo. Después se anula de forma automática.

Puedes dejar propina para el repartidor cuando pagas en línea. Es voluntaria, la eliges tú y se entrega completa a quien lleva tu pedido. En las boletas aparece separada del valor de los productos.

## Menú

Los productos, ingredientes y precios que ves corresponden a la tienda elegida y pueden ser distintos en otra. Las fotos son referenciales. Los precios incluyen impuestos y son los vigentes al momento de confirmar.

Si un producto se agota después de que lo pusiste en el carrito, la aplicación te lo informará antes de confirmar y podrás seguir sin él. Nuestras cocinas trabajan con gluten, leche, huevo, soya, frutos secos, pescado y mariscos, por lo que no podemos garantizar la ausencia de trazas. Si tienes una alergia, consulta en la tienda antes de pedir.

Las calorías y los alérgenos que se informan corresponden a la receta original. Si agregas o quitas ingredientes, esos valores cambian. Cuando armas una pizza propia o por mitades, el precio se calcula según el tamaño, la masa y los ingredientes elegidos, y se muestra antes de agregarla al carrito.

## Promociones

Cada promoción tiene sus propias condiciones: productos, tamaños, días, tipo de entrega y duración, que puedes leer en la aplicación. Salvo que se indique lo contrario, las promociones no se acumulan entre sí ni con cupones, y se aplican mientras exista disponibilidad de los productos.

Hay promociones exclusivas para ciertos niveles del programa de puntos. Para usarlas debes haber iniciado sesión con la cuenta que tiene ese nivel.

Cuando una promoción termina, deja de aplicarse a los carritos que todavía no se han confirmado. La aplicación vuelve a calcular el total y te muestra el valor nuevo antes de que pagues.

## Códigos promocionales y de canje

Los cupones y los códigos de invitación se ingresan en el carrito, antes de pagar. Cada código tiene condiciones de uso, como una fecha de vencimiento, un monto mínimo, un medio de pago o una cantidad de usos por persona. Si no se cumplen, la aplicación te dirá el motivo.

Las Gift Cards se usan de la misma forma. Su saldo puede ocuparse en más de una compra hasta su vencimiento, que se informa al comprarlas. No se cambian por dinero ni sirven para comprar otra Gift Card. Quien tiene el código puede usar el saldo, así que cuídalo como si fuera efectivo.

## Programa de puntos

Al comprar con tu sesión iniciada acumulas Crusto Puntos y puntos de experiencia. Los primeros se canjean por productos en la aplicación. Los segundos determinan tu nivel y sus beneficios.

Los puntos se abonan al día siguiente de la compra, no tienen valor en dinero, no se transfieren entre personas y se pierden si eliminas tu cuenta o si pasas varios meses sin comprar. Si un pedido se anula, también se anulan los puntos que generó y se reponen los que gastaste en él.

Podemos cambiar las reglas del programa avisando con anticipación en la aplicación. Los cambios no afectan a los canjes que ya hayas hecho.

## Anulación y retracto

Después de confirmar tienes unos segundos para deshacer el pedido en la aplicación. Más tarde puedes pedir la anulación llamando a la tienda, siempre que la preparación no haya comenzado.

Por tratarse de alimentos preparados, que se deterioran con rapidez y se hacen según lo que eliges, el derecho a retracto no se aplica una vez iniciada la preparación. Esto no limita tus derechos si el producto llega en mal estado o no es el que pediste.

## Servicio de posventa

Si algo no llegó, llegó en mal estado o no es lo que pediste, avísanos el mismo día por la aplicación, en tu perfil, o por correo a [ayuda@crustova.example](mailto:ayuda@crustova.example). Indica el nombre con el que hiciste el pedido y adjunta fotos si puedes. Revisaremos el caso con la tienda y te ofreceremos una solución, que puede ser preparar de nuevo el producto o devolver su valor.

Si prefieres hablar con una persona, llama a servicio al cliente al [600 555 0100](tel:6005550100). Desde un celular sin acceso a ese número, marca el [22 555 0100](tel:225550100). Atendemos todos los días, mientras haya tiendas abiertas.

## Devoluciones de dinero

Las devoluciones se hacen por el mismo medio con el que pagaste. En los pagos con tarjeta, el plazo hasta que el monto aparece en tu cuenta depende del banco emisor. Si pagaste en efectivo, acordaremos contigo la forma de devolución.

El plazo para devolver lo pagado en línea empieza cuando anulamos el cobro, lo que hacemos el mismo día en que se acuerda la devolución. Si después de diez días hábiles no ves el monto en tu cuenta, escríbenos con el nombre con el que hiciste el pedido y te enviaremos el comprobante de la anulación para que lo presentes en tu banco.

## Pedidos o datos falsos

Los pedidos hechos con datos falsos, con medios de pago ajenos sin autorización o sin intención de recibirlos podrán ser anulados. En esos casos podemos bloquear la cuenta que los hizo y, si corresponde, hacer la denuncia ante las autoridades.

## Pedidos en línea

Un pedido queda aceptado cuando la aplicación te muestra la confirmación. Si la confirmación no aparece, revisa la pestaña de pedidos antes de volver a intentarlo: así evitas pagar dos veces por lo mismo.

Para proteger a quienes compran, podemos pedir una confirmación adicional por teléfono en pedidos muy grandes o fuera de lo habitual. Si no logramos comunicarnos, el pedido puede anularse con la devolución completa de lo pagado.

Puedes comprar como invitado o con una cuenta. Quien compra como invitado entrega su nombre, correo y teléfono para que podamos preparar y entregar el pedido.

## Propiedad intelectual

Las marcas, los textos, las fotografías, los dibujos y el código de la aplicación y del sitio pertenecen a Crustova o a quienes le han dado permiso para usarlos. No pueden copiarse ni usarse con fines comerciales sin autorización previa y por escrito.

## Uso correcto

Te comprometes a usar la aplicación de buena fe, a no intentar entrar en cuentas de otras personas, a no interferir con su funcionamiento y a no usar programas automáticos para hacer pedidos, probar códigos u obtener información. Eres responsable de mantener en reserva tu contraseña y de lo que se haga con tu cuenta.

Si crees que otra persona la está usando, cambia tu contraseña de inmediato desde tu perfil y avísanos. Podemos cerrar una cuenta que se use para engañar, para abusar de promociones o para perjudicar a otras personas, informando el motivo a su titular.

## Reserva del servicio

Podemos modificar, interrumpir o cerrar la aplicación o alguna de sus funciones, por mantención o por otros motivos. Los pedidos que ya estén confirmados se cumplirán o se devolverá lo pagado por ellos.

## Uso de la información

Usamos los datos que nos entregas para lo siguiente: preparar, cobrar y entregar tus pedidos; mantener tu cuenta, tus direcciones y tus puntos; responder tus consultas; avisarte sobre el estado de tus pedidos; y, si lo aceptas, enviarte promociones y encuestas.

La ubicación del teléfono se usa para encontrar tu dirección y las tiendas cercanas, solo cuando das el permiso. Para mejorar la aplicación registramos cómo se usa y los errores que ocurren. Si lo autorizas, compartimos un identificador publicitario de tu equipo con quienes nos ayudan a medir campañas.

Entregamos a terceros solo lo que necesitan para prestarnos un servicio, como procesar un pago, mostrar un mapa, enviar un mensaje o repartir un pedido. No vendemos tus datos.

Puedes ver y corregir tus datos en tu perfil, dejar de recibir promociones cuando quieras y pedir que eliminemos tu cuenta. El detalle está en la política de privacidad, en el mismo sitio web.

Guardamos tus datos mientras tengas una cuenta y, después, solo durante el tiempo que exigen las obligaciones tributarias y de consumo. Al eliminar la cuenta se borran tus direcciones, tus tarjetas guardadas, tus puntos y tu historial. La solicitud se hace desde la aplicación o por correo, y recibirás una respuesta con el detalle del proceso.

## Igualdad ante la ley

Estos términos se aplican de la misma manera a todas las personas que usan la aplicación, sin distinción alguna. Si una de sus reglas resulta inválida, las demás siguen vigentes.

## Condiciones para cambios y devoluciones de productos

Para cambiar un producto o pedir su devolución debes informarlo el día de la entrega y conservar lo que recibiste hasta que el caso se resuelva, en la medida en que su estado lo permita. No se aceptan cambios por gusto o por haber elegido mal, ya que cada producto se prepara para quien lo pide.

Consume los productos al recibirlos. Si los guardas, hazlo en el refrigerador y caliéntalos por completo antes de comerlos. No podemos hacernos cargo de un producto que se haya conservado de otra manera después de la entrega, ni de uno que otra persona haya abierto o modificado.

## Límite de responsabilidad

Respondemos por los productos que vendemos y por el servicio que prestamos, en los términos que fija la ley. No respondemos por fallas de tu conexión, de tu equipo o de servicios de terceros que no controlamos, ni por el mal uso de los productos después de recibirlos.

Nada de lo que se dice aquí limita los derechos que la ley entrega a los consumidores y que no se pueden renunciar.

## Ley de protección de los derechos de los consumidores

Estos términos se interpretan según las leyes de Chile, en especial la ley sobre protección de los derechos de los consumidores. Si no quedas conforme con nuestra respuesta a un reclamo, puedes acudir al servicio público de protección al consumidor o a los tribunales que la ley señala.
`;
