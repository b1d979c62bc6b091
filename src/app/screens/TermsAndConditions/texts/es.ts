/** An example text that a lawyer must check before release. */
export default `# Condiciones generales de venta

Estas condiciones se aplican a todos los pedidos que se hacen en España por medio de la aplicación y del sitio web de Crustova. La identidad, el domicilio y los datos fiscales de la empresa que explota los establecimientos pueden consultarse en [www.crustova.example](www.crustova.example) y figuran en el tique de cada compra.

## 1. Objeto y aceptación

Las presentes condiciones regulan la venta de los productos que se ofrecen en la aplicación y en el sitio web, así como su entrega a domicilio o su recogida en el establecimiento. Al confirmar un pedido, la persona que compra declara que las ha leído, que las acepta y que tiene capacidad legal para contratar.

Podemos modificarlas en cualquier momento. A cada pedido se le aplican las condiciones que estaban publicadas cuando se confirmó. Recomendamos leerlas antes de cada compra y guardar una copia.

Se considera consumidor a quien compra para fines ajenos a su actividad profesional. Las empresas y los profesionales también pueden hacer pedidos y solicitar una factura con sus datos fiscales mediante el formulario de contacto, indicando el número del tique. No es posible cambiar el titular de una factura ya emitida, salvo que contenga un error.

Si alguna de estas condiciones se declarase nula, las demás seguirían siendo válidas.

## 2. Pedidos

### 2.1. Características de los productos

La aplicación describe cada producto con su nombre, sus ingredientes principales, sus tamaños y su precio. Las fotografías son orientativas: cada pizza se prepara a mano y su aspecto puede variar ligeramente.

La información sobre alérgenos está disponible en la ficha de cada producto y en los establecimientos. En nuestras cocinas se manipulan gluten, leche, huevo, soja, frutos de cáscara, pescado, crustáceos, mostaza, apio y sésamo, por lo que no es posible garantizar la ausencia total de trazas. Las personas con alergias o intolerancias deben consultar en el establecimiento antes de hacer el pedido.

Las pizzas pueden prepararse con otra masa, con ingredientes añadidos o retirados y con una receta distinta en cada mitad. La información nutricional y los alérgenos publicados corresponden a la receta original, por lo que cambian con esas modificaciones. El peso de cada ingrediente es el previsto en la receta para el tamaño elegido.

### 2.2. Disponibilidad

La carta que muestra la aplicación es la del establecimiento que preparará el pedido. Los productos, los precios y los horarios pueden ser diferentes en otro. Si un producto se agota después de haberse añadido a la cesta, la aplicación lo indicará antes de confirmar y permitirá continuar sin él.

Si la falta se descubre con el pedido ya confirmado, el establecimiento se pondrá en contacto con el cliente para ofrecerle un producto equivalente o la devolución de su importe.

### 2.3. Formación del pedido

El pedido se hace en estos pasos: elegir la dirección o el establecimiento, añadir productos a la cesta, revisar el resumen con todos los importes, elegir el medio de pago y confirmar. Hasta ese momento se puede corregir cualquier dato.

Una vez confirmado, hay unos segundos para deshacerlo. Después la aplicación muestra la confirmación, y con ello el contrato queda celebrado. Si no aparece, conviene revisar la lista de pedidos antes de intentarlo de nuevo.

Para los pedidos de importe elevado o con muchas unidades, el establecimiento puede llamar al teléfono indicado antes de empezar a prepararlos. Si no consigue hablar con nadie en un tiempo razonable, puede anular el pedido, y se devolverá todo lo que se hubiera pagado.

Se puede comprar con una cuenta o como invitado. En ambos casos hacen falta un nombre, un correo electrónico y un teléfono, que deben ser verdaderos. Podemos rechazar los pedidos que contengan datos falsos o que provengan de una cuenta con impagos.

### 2.4. Venta de bebidas alcohólicas

Las bebidas alcohólicas se venden exclusivamente a mayores de 18 años y dentro de los horarios que permite la normativa de cada lugar. La aplicación pregunta la edad antes de añadirlas, y la persona que entrega el pedido puede solicitar un documento que la acredite. Si no se acredita, esos productos no se entregan y se devuelve su importe.

## 3. Precio y pago

### 3.1. Precio de venta

Los precios se expresan en euros e incluyen los impuestos aplicables. No incluyen los gastos de entrega, que se muestran aparte en el resumen antes de confirmar. El precio que se cobra es el que aparece en ese resumen.

Si se publicara un precio manifiestamente erróneo, lo comunicaremos antes de preparar el pedido, que podrá mantenerse con el precio correcto o anularse sin coste.

Los gastos de entrega dependen del establecimiento y del importe de la cesta. Cuando un pedido alcanza el importe a partir del cual la entrega es gratuita, el resumen lo refleja de inmediato. Si se modifica la cesta, la dirección o la forma de recibir el pedido, los importes se calculan de nuevo y vuelven a mostrarse antes de confirmar.

### 3.2. Medios de pago

Según el establecimiento y el tipo de entrega, se puede pagar con:

- Efectivo, al recibir o recoger el pedido. El repartidor lleva una cantidad limitada de cambio.
- Tarjeta bancaria, al recibir el pedido o en línea, y los demás medios electrónicos que muestre la aplicación.

### 3.3. Otras condiciones de pago

Las tarjetas regalo y los cupones se introducen en la cesta antes de pagar. El saldo de una tarjeta regalo puede usarse en varias compras hasta la fecha que se indica al adquirirla, no se canjea por dinero y no sirve para comprar otra tarjeta.

Si un pago en línea no se completa, el pedido queda pendiente durante un tiempo limitado para poder repetir el intento. Transcurrido ese plazo se anula automáticamente y, si se hubiera cobrado algún importe, se devuelve por el mismo medio.

Las devoluciones se hacen siempre por el medio con el que se pagó. Si una parte del pedido se abonó con una tarjeta regalo, esa parte vuelve a su saldo. El plazo hasta que el importe de un pago con tarjeta aparece en la cuenta depende del banco emisor, y suele ser de entre tres y diez días hábiles.

La propina es voluntaria. Se elige en la cesta, aparece separada del precio de los productos y se entrega íntegra a quien lleva el pedido.

### 3.4. Seguridad de los pagos

Los pagos en línea se realizan en las páginas de las entidades que los procesan, con conexión cifrada y con las comprobaciones que exija el banco emisor. Crustova no conoce ni conserva el número completo de la tarjeta. Si el cliente decide guardarla, solo se conserva una referencia facilitada por la entidad de pago y las últimas cifras.

Quien detecte un cargo que no reconoce debe comunicarlo cuanto antes a su banco y a nuestro servicio de atención al cliente. Colaboraremos en la comprobación y, si el cargo corresponde a un pedido hecho sin autorización, bloquearemos la cuenta desde la que se hizo. Nunca pedimos contraseñas, códigos de seguridad ni números completos de tarjeta por teléfono, por correo electrónico o por mensaje.

## 4. Ofertas promocionales

Cada oferta tiene sus propias condiciones de productos, tamaños, fechas, horarios y tipo de entrega, que se muestran junto a ella. Salvo indicación en contra, las ofertas no son acumulables entre sí ni con cupones, y están sujetas a la disponibilidad de los productos.

Algunas ofertas están reservadas a determinados niveles del programa de puntos. Los puntos se obtienen al comprar con la sesión iniciada, se abonan al día siguiente de la compra y se canjean por productos en la aplicación. No tienen valor monetario, no pueden cederse y caducan tras varios meses sin compras. Si un pedido se anula, se retiran los puntos que generó y se devuelven los que se gastaron en él.

Los códigos de invitación ofrecen un descuento en la primera compra a quien los recibe y puntos a quien los comparte. Solo pueden usarse una vez por persona y por dirección, y los puntos se abonan cuando el pedido de la persona invitada se ha entregado.

Podemos anular los pedidos y los puntos obtenidos mediante un uso fraudulento de las ofertas, de los códigos de invitación o de las cuentas.

## 5. Entrega y recogida

### 5.1. Modalidades

El pedido puede recibirse de dos maneras:

- Entrega a domicilio, dentro de la zona de reparto del establecimiento y a partir del importe mínimo que se indica en la cesta.
- Recogida en el establecimiento, sin importe mínimo, indicando el nombre de quien hizo el pedido.

### 5.2. Plazos

#### 5.2.1. Entrega a domicilio

La aplicación muestra un plazo estimado antes de confirmar. Depende de la actividad del establecimiento y de la distancia, y puede variar por el tráfico, el tiempo u otras causas ajenas a nosotros. El avance del pedido puede seguirse en la aplicación. Mientras el establecimiento está cerrado, se puede programar una entrega en las franjas disponibles.

Cuando un pedido programado no pueda prepararse para la franja elegida, lo comunicaremos con la mayor antelación posible para acordar otra hora o anularlo sin coste. Si la demora de una entrega es muy superior al plazo indicado y se debe a nosotros, el cliente puede rechazar el pedido y recuperar lo pagado.

#### 5.2.2. Recogida

La aplicación indica a qué hora estará listo el pedido y avisa cuando puede recogerse. Para garantizar la calidad, recomendamos no demorarse. Los pedidos que no se recojan en el día no se conservan.

Para recoger el pedido basta con indicar el nombre de quien lo hizo. También puede recogerlo otra persona con ese nombre, salvo que el pedido contenga bebidas alcohólicas, que solo se entregan a mayores de edad.

### 5.3. Incidencias y desperfectos

El cliente debe comprobar el pedido al recibirlo. Si falta algo, si ha llegado en mal estado o si no es lo que se pidió, debe comunicarlo el mismo día por la aplicación, adjuntando fotografías si es posible. Según el caso, se preparará de nuevo el producto o se devolverá su importe.

Si la entrega no puede realizarse porque la dirección es incorrecta o porque nadie atiende la puerta ni el teléfono, el pedido vuelve al establecimiento, donde podrá recogerse ese mismo día.

Un establecimiento puede suspender temporalmente el reparto por el estado del tiempo, por cortes de suministro o por motivos de seguridad. Si ello afecta a un pedido confirmado, el cliente podrá esperar, recogerlo en el establecimiento o anularlo con la devolución completa de su importe.

El riesgo de pérdida o deterioro de los productos pasa al cliente cuando los recibe. Las pizzas deben consumirse en el momento o conservarse en frío y recalentarse por completo, y no respondemos del estado de los productos que se hayan conservado de otra manera después de la entrega.

## 6. Desistimiento

Por tratarse de alimentos preparados según las indicaciones del cliente, que pueden deteriorarse con rapidez, no existe derecho de desistimiento una vez iniciada su elaboración. Antes de ese momento, el pedido puede anularse llamando al establecimiento, y se devolverá todo lo pagado.

Las tarjetas regalo que no se hayan utilizado pueden devolverse en el plazo de catorce días desde su compra, por el mismo medio de pago.

Lo anterior no afecta a los derechos que corresponden cuando el producto no es conforme con lo contratado.

## 7. Ley aplicable y jurisdicción

Estas condiciones se rigen por la legislación española. Para cualquier controversia serán competentes los juzgados y tribunales que determine la normativa de protección de los consumidores, sin que estas condiciones obliguen a renunciar al fuero propio.

Quien compra puede acudir también a los sistemas de arbitraje y mediación de consumo que existan en su comunidad.

Antes de iniciar cualquier procedimiento, proponemos buscar un acuerdo por medio de nuestro servicio de atención al cliente. Este intento es voluntario para quien compra y no interrumpe los plazos que la ley le concede.

## 8. Atención al cliente y reclamaciones

Las consultas y reclamaciones pueden enviarse desde el perfil de la aplicación, en el apartado de contacto, o por correo electrónico a [ayuda@crustova.example](mailto:ayuda@crustova.example). Para responder antes, es útil indicar el nombre de quien hizo el pedido y el establecimiento. También hay hojas de reclamaciones en todos los establecimientos.

Toda reclamación recibe un acuse de recibo y una respuesta motivada en el plazo máximo de un mes. Para comprobar lo sucedido podemos solicitar fotografías o hablar con el establecimiento y con la persona que entregó el pedido. Reclamar no tiene coste ni impide acudir a otras vías.

Los datos personales se tratan para gestionar los pedidos, la cuenta y los puntos, para atender las consultas y, con consentimiento, para enviar comunicaciones comerciales y encuestas. La ubicación del teléfono solo se usa con permiso, para encontrar la dirección y los establecimientos cercanos. Se comunican a terceros únicamente cuando es necesario para prestar el servicio: cobrar, repartir, enviar avisos o mostrar mapas.

Cada persona puede consultar, corregir y suprimir sus datos, oponerse a su uso, limitarlo o llevárselos a otro servicio. La política de privacidad, que está en el sitio web, explica cómo hacerlo y durante cuánto tiempo se conservan.

## 9. Condiciones de la promoción de apertura

Cuando abre un establecimiento puede haber una promoción de apertura. Se aplica solo en ese establecimiento, durante las fechas que se anuncien y hasta agotar las unidades previstas. Se limita a un uso por persona, no se acumula con otras ofertas y no puede canjearse por dinero.

La promoción puede consistir en un precio especial, en un producto de regalo o en puntos adicionales. Lo que incluye, la hora en que empieza y el número de unidades se publican en la aplicación y en el propio establecimiento. Las unidades se asignan por orden de confirmación de los pedidos, y un pedido anulado devuelve la suya a las disponibles.

Si por causas ajenas a nosotros la apertura se retrasa, la promoción se desplazará a las nuevas fechas, que se comunicarán en la aplicación.
`;
