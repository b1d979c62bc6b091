/**
 * Builds a complete Spanish terms document in Markdown by putting four values into one fixed
 * template. The function keeps no state and inserts each value verbatim, so grammar and Markdown
 * must already fit the surrounding text. The country follows "en" twice and "de" once, in the
 * clause on governing law, so it must read well after both. The tax number lands in "entre ellos
 * ..., y selecciónala" and needs its own possessive, as in "su NIT". The additional text stands
 * between the receipt and customer service sections with blank lines around it, so it starts with
 * its own "##" heading. Editing the fixed wording changes the terms of every country that calls
 * this.
 */
interface Local {
  /** The country's name as it follows a preposition, such as "en Panamá". */
  country: string;
  /**
   * Completes "se expresan y se cobran en ...", so it is a lowercase plural noun without an
   * article, not a code or a symbol. The template adds the full stop right after it, which leaves
   * room for an explanatory clause: "balboas, que equivalen a dólares de los Estados Unidos" gives
   * one correct sentence, while a value with its own full stop would print two. It is wording
   * only: no amount in the template is formatted or converted with it.
   */
  currency: string;
  /** The name of the tax number on a company's bill. */
  taxNumber: string;
  /** Additional conditions for this country only. */
  more: string;
}

/** An example text for three countries that a lawyer must check before release. */
export const termsOfUse = ({ country, currency, taxNumber, more }: Local) => `# TÉRMINOS Y CONDICIONES DE USO

## GENERALIDADES

Este documento contiene los términos y condiciones con los que se usan la aplicación y el sitio web de Crustova en ${country}. Los datos de la empresa que los opera están en [www.crustova.example](www.crustova.example) y en la factura de cada compra.

## ALCANCE

Se aplican a toda persona que visite el sitio o la aplicación, se registre, haga un pedido, compre una Gift Card o participe en el programa de puntos. Algunas promociones tienen además condiciones propias, que se muestran junto a ellas.

## ACEPTACIÓN DE LAS CONDICIONES

Al usar la aplicación o el sitio aceptas estos términos. Si no estás de acuerdo con ellos, no debes usarlos. Al confirmar cada pedido vuelves a aceptar la versión publicada en ese momento.

## MODIFICACIÓN DE LAS CONDICIONES

Podemos cambiar estos términos para adaptarlos a la ley o a nuevas funciones. Los cambios rigen desde que se publican en la aplicación y no afectan a los pedidos que ya estaban confirmados.

Si un cambio reduce de manera importante tus derechos o tus beneficios, te avisaremos en la aplicación antes de que empiece a regir. Si no lo aceptas, puedes cerrar tu cuenta y usar antes los puntos y el saldo que tengas.

## PRIVACIDAD

Respetamos tu información y la usamos solo para lo que se explica aquí y en la política de privacidad, que puedes leer en [www.crustova.example/politica-de-privacidad](www.crustova.example/politica-de-privacidad).

## INFORMACIÓN PERSONAL

Recopilamos lo que tú nos entregas y lo que hace falta para que el servicio funcione:

- Tu nombre, correo electrónico y teléfono, y tu fecha de nacimiento si decides indicarla.
- Las direcciones a las que pides y, con tu permiso, la ubicación del teléfono.
- Tus pedidos, tus puntos, tus cupones y las Gift Cards que compras.
- Los datos que pides que lleve tu factura.
- Un identificador de tu equipo para enviarte avisos y, si lo autorizas, uno publicitario.
- Cómo se usa la aplicación y los errores que ocurren en ella.

## PARA QUÉ USAMOS LA INFORMACIÓN

- Para preparar, cobrar y entregar tus pedidos, y avisarte de su avance.
- Para mantener tu cuenta y responder a tus consultas.
- Para enviarte promociones y encuestas, solo si las aceptas.
- Para proteger el servicio contra fraudes y mejorarlo.

Compartimos con terceros únicamente lo que necesitan para prestarnos un servicio: procesar pagos, mostrar mapas, enviar mensajes, repartir pedidos o medir el funcionamiento de la aplicación. No vendemos tu información.

Quienes nos prestan esos servicios solo pueden usar la información para el encargo que reciben y deben protegerla igual que nosotros. También podemos entregarla cuando una autoridad competente lo exija de acuerdo con la ley.

## COOKIES

El sitio web guarda en tu navegador pequeños archivos que recuerdan tu sesión, tu carrito y tus preferencias. Puedes borrarlos o bloquearlos en tu navegador, aunque algunas funciones podrían dejar de servir. La aplicación guarda datos parecidos en tu teléfono, que se borran al cerrar la sesión o al desinstalarla.

## CONTROL DE TU INFORMACIÓN

En tu perfil puedes ver tus datos, cambiar tu teléfono y tu contraseña y decidir si quieres recibir comunicaciones. También puedes pedirnos que corrijamos o eliminemos tu información escribiendo a [ayuda@crustova.example](mailto:ayuda@crustova.example). Al eliminar la cuenta se pierden los puntos, las direcciones y las tarjetas guardadas.

## ACEPTACIÓN DEL TRATAMIENTO DE DATOS

Al registrarte o pedir como invitado aceptas que tratemos tus datos como se describe en este documento. Puedes retirar esa aceptación cuando quieras. Eso no afecta a lo que se hizo antes ni a lo que la ley nos obliga a conservar.

## EL SITIO Y LA APLICACIÓN

El contenido está pensado para quienes compran en ${country}. Los productos, precios y horarios que ves dependen del restaurante elegido.

Las fotografías son referenciales, porque cada pizza se prepara a mano. Las calorías y los alérgenos que se informan corresponden a la receta original y cambian si agregas o quitas ingredientes. En nuestras cocinas se trabaja con gluten, leche, huevo, soya, frutos secos, pescado y mariscos, por lo que no podemos garantizar la ausencia de trazas. Si tienes una alergia, consulta en el restaurante antes de pedir.

## ACCESO AL SITIO Y A LA APLICACIÓN

Para usarlos necesitas un equipo compatible y conexión a internet, cuyos costos corren por tu cuenta. Te comprometes a no hacer lo siguiente:

- Usar la cuenta o los medios de pago de otra persona sin su permiso.
- Interferir con el funcionamiento del servicio o buscar fallas para aprovecharlas.
- Emplear programas automáticos para pedir, probar códigos u obtener información.

## PROPIEDAD INTELECTUAL

Las marcas, textos, fotografías, dibujos y programas pertenecen a Crustova o a quienes le permiten usarlos. No pueden copiarse ni explotarse sin autorización escrita.

Las opiniones, fotografías y sugerencias que nos envíes siguen siendo tuyas. Al enviarlas nos permites usarlas para atender tu caso y mejorar el servicio. No las publicaremos con tu nombre sin pedirte permiso.

## LÍMITE DE RESPONSABILIDAD

Respondemos por los productos que vendemos y por el servicio que prestamos, según la ley. No respondemos por lo siguiente:

- Fallas de tu equipo, de tu conexión o de servicios de terceros que no controlamos.
- Retrasos causados por el clima, el tránsito, cortes de servicios u otras situaciones de fuerza mayor.
- Datos equivocados que hayas ingresado, como una dirección incompleta.

Nada de esto limita los derechos que la ley da a los consumidores.

## INDEMNIZACIÓN

Si usas la aplicación de forma contraria a estos términos y eso causa un daño a Crustova o a otras personas, deberás responder por él. Esto incluye, entre otros casos:

- El uso de medios de pago ajenos sin autorización.
- Los pedidos hechos con datos falsos o sin intención de recibirlos.

## CAPACIDAD PARA ACEPTAR

Para comprar debes tener la edad y la capacidad que exige la ley para contratar. Las personas menores de edad pueden usar la aplicación con la supervisión de quien las representa. Las bebidas alcohólicas se venden solo a mayores de 18 años, y quien entrega el pedido puede pedir un documento de identidad.

## PEDIDOS

Un pedido se hace eligiendo dónde recibirlo, agregando productos al carrito, revisando el resumen y confirmando. Hasta entonces puedes corregir cualquier dato. Después de confirmar tienes unos segundos para deshacerlo.

El pedido queda aceptado cuando la aplicación muestra la confirmación. Si no la ves, revisa tus pedidos antes de intentarlo de nuevo.

Puedes pedir con una cuenta o como invitado. En ambos casos necesitamos un nombre, un correo y un teléfono verdaderos, porque son la forma de comunicarnos contigo si surge un problema. En pedidos muy grandes el restaurante puede llamarte antes de empezar a prepararlos. Si no logra hablar contigo, puede anular el pedido con la devolución completa de lo pagado.

## ESTADOS DE UN PEDIDO

Según cómo pagues y recibas, un pedido pasa por varios de estos estados:

- Pendiente: espera el pago o la hora para la que se programó.
- En verificación: la empresa que procesa el pago está comprobando los datos de la tarjeta.
- Anulado o cerrado: no se completó el pago a tiempo, o se anuló a petición tuya o del restaurante.
- En proceso: el restaurante lo prepara, lo hornea o lo envía.
- Facturado: se emitió el comprobante de la compra.
- Completado: lo recibiste o lo retiraste.

## POLÍTICAS DE COMPRA

Los pedidos con entrega tienen un monto mínimo y un costo de envío, que se muestran antes de confirmar. Si un producto se agota, la aplicación te avisará y podrás seguir sin él. Podemos anular pedidos con datos falsos o con señales de fraude, devolviendo lo pagado.

Las bebidas alcohólicas y algunos otros productos solo se venden en ciertos horarios o para retirar en el restaurante. Cuando un producto de tu carrito no se puede vender en la forma de entrega que elegiste, la aplicación te lo indica antes de confirmar.

## ENTREGA Y RETIRO

Cada restaurante entrega dentro de su zona. El tiempo que se muestra es una estimación. También puedes retirar tu pedido en el restaurante o, donde exista, en un punto de entrega. Si nadie recibe el pedido ni responde al teléfono, vuelve al restaurante y puedes retirarlo ese mismo día.

Un restaurante puede suspender las entregas por un tiempo debido al clima, a cortes de servicios o a motivos de seguridad. Si eso afecta a un pedido confirmado, podrás esperar, retirarlo o anularlo con la devolución completa de lo pagado. Si el pedido se retrasa mucho por una causa nuestra, avísanos el mismo día para ofrecerte una compensación adecuada.

## PRECIOS

Los precios son los que se muestran al momento de confirmar e incluyen o detallan los impuestos que correspondan. Pueden variar entre restaurantes. Si un precio es claramente un error, te avisaremos antes de preparar el pedido para que decidas si lo mantienes.

## MONEDA

Todos los montos se expresan y se cobran en ${currency}. Si tu tarjeta usa otra moneda, tu banco aplicará su propio tipo de cambio.

## MEDIOS DE PAGO

La aplicación muestra los que acepta el restaurante que prepara tu pedido. Pueden ser:

- Efectivo al recibir o retirar.
- Tarjeta de crédito o débito al recibir o retirar.
- Tarjeta de crédito o débito en línea, en la página de la empresa que procesa el pago.

Crustova no ve ni guarda el número completo de tu tarjeta.

Si guardas una tarjeta, lo que conservamos es una referencia que entrega la empresa que procesa los pagos y los últimos dígitos, para que puedas reconocerla. Puedes borrarla cuando quieras en tu perfil. Si un pago en línea no se completa, el pedido queda pendiente por un tiempo limitado y después se anula de forma automática.

Nunca te pediremos tu contraseña, el código de seguridad ni el número completo de tu tarjeta por teléfono, correo o mensaje. Si recibes una solicitud así, no respondas y avísanos.

## FACTURACIÓN

Con cada compra recibes un comprobante. Si necesitas que se emita a nombre de una empresa, registra en tu perfil sus datos, entre ellos ${taxNumber}, y selecciónala en el carrito antes de confirmar. Eres responsable de que esos datos sean correctos.

## PROMOCIONES

Las promociones, los cupones y los códigos de invitación tienen condiciones propias y no se acumulan entre sí, salvo que se indique. Dependen de la disponibilidad de los productos. Algunas son exclusivas de ciertos niveles del programa de puntos.

Los códigos de invitación dan un descuento en la primera compra a quien los recibe y puntos a quien los comparte, una vez que el pedido se entrega. Podemos anular los beneficios que se obtengan con cuentas falsas o repetidas.

## PREMIOS Y PUNTOS

Al comprar con tu cuenta acumulas puntos, que se abonan al día siguiente de la compra y se canjean por productos en la aplicación. No tienen valor en dinero, no se transfieren y vencen después de varios meses sin compras. Si un pedido se anula, se descuentan los puntos que generó y se reponen los que gastaste.

Tu nivel depende de las compras de los últimos meses y puede subir o bajar. Los beneficios de cada nivel se muestran en la aplicación.

## GIFT CARDS

Las Gift Cards son digitales y llegan por correo a quien tú indiques. Su saldo puede usarse en varias compras hasta la fecha de vencimiento, que se informa al comprarlas. No se cambian por dinero. Quien tiene el código puede usar el saldo, por lo que debe cuidarse.

## POLÍTICA DE REEMBOLSO

Se devuelve lo pagado en estos casos:

- Cuando anulas el pedido antes de que comience su preparación.
- Cuando el restaurante no puede prepararlo o entregarlo.
- Cuando un producto falta, llega en mal estado o no es el que pediste, si prefieres el reembolso a que se prepare de nuevo.

## DEVOLUCIONES Y CAMBIOS

Por tratarse de alimentos preparados a pedido, no se aceptan devoluciones por cambio de opinión una vez iniciada la preparación. Si algo no está bien, avísanos el mismo día desde la aplicación y adjunta fotos si puedes.

Conserva lo que recibiste hasta que el caso se resuelva, en la medida en que su estado lo permita. El restaurante revisará lo ocurrido y te propondrá preparar de nuevo el producto o devolver su valor. Los productos deben consumirse al recibirlos o guardarse en frío, y no respondemos por los que se hayan conservado de otra manera.

## REEMBOLSOS A TARJETAS

Los reembolsos de pagos con tarjeta se hacen a la misma tarjeta. El plazo en que aparecen en tu estado de cuenta depende del banco emisor.

Iniciamos la devolución el mismo día en que se acuerda. Si después de diez días hábiles no la ves, escríbenos con el nombre con el que hiciste el pedido y te enviaremos el comprobante para que lo presentes en tu banco. Lo que se pagó con una Gift Card vuelve a su saldo, y lo que se pagó en efectivo se devuelve en la forma que acordemos contigo.

## COMPROBANTE DE COMPRA

Conserva el comprobante: te lo pediremos para atender un reclamo. También puedes ver tus pedidos anteriores en la aplicación.

${more}

## ATENCIÓN AL CLIENTE

Puedes escribirnos desde tu perfil, en la sección de contacto, o llamar al restaurante que preparó tu pedido, cuyo teléfono aparece en el detalle. Indica el nombre con el que hiciste el pedido y lo que ocurrió. Respondemos a todos los reclamos y te explicamos el motivo de cada decisión. Reclamar no tiene costo ni te impide acudir a otras vías.

## ACUERDO

Estos términos se interpretan según las leyes de ${country}, incluidas las que protegen a los consumidores. Si una de sus reglas no es válida, las demás siguen vigentes. Para cualquier duda, escríbenos a [ayuda@crustova.example](mailto:ayuda@crustova.example). Si no quedas conforme con la respuesta, puedes acudir a la autoridad de protección al consumidor.
`;
