/** An example text that a lawyer must check before release. */
export default `# CONDIÇÕES GERAIS DE VENDA

Estas condições aplicam-se a todos os pedidos feitos em Portugal através da aplicação e do sítio web da Crustova. A identidade, a sede e os dados fiscais da empresa que explora as lojas podem ser consultados em www.crustova.example e constam da fatura de cada compra.

## 1. Objeto e aceitação

As presentes condições regulam a venda dos produtos apresentados na aplicação e no sítio web, bem como a sua entrega ao domicílio ou o seu levantamento na loja. Ao confirmar um pedido, quem compra declara que as leu, que as aceita e que tem capacidade legal para contratar.

Podemos alterá-las em qualquer momento. A cada pedido aplicam-se as condições publicadas quando foi confirmado. Recomendamos a sua leitura antes de cada compra.

Considera-se consumidor quem compra para fins alheios à sua atividade profissional. As empresas e os profissionais também podem fazer pedidos e solicitar uma fatura com os seus dados fiscais, que são registados no perfil e escolhidos no carrinho antes da confirmação. Não é possível mudar o titular de uma fatura já emitida, salvo se esta contiver um erro.

Se alguma destas condições for declarada nula, as restantes continuam a ser válidas.

## 2. Pedidos

### 2.1. Características dos produtos

A aplicação descreve cada produto com o nome, os ingredientes principais, os tamanhos e o preço. As fotografias são ilustrativas: cada pizza é preparada à mão e o seu aspeto pode variar ligeiramente.

A informação sobre alergénios está disponível na ficha de cada produto e nas lojas. Nas nossas cozinhas são manipulados glúten, leite, ovo, soja, frutos de casca rija, peixe, crustáceos, mostarda, aipo e sésamo, pelo que não é possível garantir a ausência total de vestígios. As pessoas com alergias ou intolerâncias devem informar-se na loja antes de fazer o pedido.

As pizzas podem ser preparadas com outra massa, com ingredientes acrescentados ou retirados e com uma receita diferente em cada metade. A informação nutricional e os alergénios publicados correspondem à receita original e mudam com essas alterações. O peso de cada ingrediente é o previsto na receita para o tamanho escolhido.

### 2.2. Disponibilidade

O menu que a aplicação mostra é o da loja que vai preparar o pedido. Os produtos, os preços e os horários podem ser diferentes noutra loja. Se um produto se esgotar depois de ter sido colocado no carrinho, a aplicação avisa antes da confirmação e permite continuar sem ele.

Se a falta for descoberta com o pedido já confirmado, a loja contacta o cliente para lhe propor um produto equivalente ou a devolução do respetivo valor.

### 2.3. Formação do pedido

O pedido faz-se nestes passos: escolher a morada ou a loja, colocar produtos no carrinho, rever o resumo com todos os valores, escolher o meio de pagamento e confirmar. Até esse momento é possível corrigir qualquer dado.

Depois da confirmação há alguns segundos para desfazer o pedido. A seguir, a aplicação mostra a confirmação e o contrato fica celebrado. Se esta não aparecer, convém consultar a lista de pedidos antes de tentar de novo.

Nos pedidos de valor elevado ou com muitas unidades, a loja pode ligar para o telefone indicado antes de começar a prepará-los. Se não conseguir falar com ninguém num tempo razoável, pode anular o pedido, e é devolvido tudo o que tiver sido pago.

É possível comprar com uma conta ou como convidado. Em ambos os casos são precisos um nome, um endereço de email e um telefone, que devem ser verdadeiros. Podemos recusar os pedidos com dados falsos ou de contas com valores por pagar.

### 2.4. Venda de bebidas alcoólicas

As bebidas alcoólicas são vendidas apenas a maiores de 18 anos e dentro dos horários permitidos. A aplicação pergunta a idade antes de as colocar no carrinho, e quem entrega o pedido pode solicitar um documento que a comprove. Sem essa prova, os produtos não são entregues e o seu valor é devolvido.

## 3. Preço e pagamento

### 3.1. Preço de venda

Os preços são indicados em euros e incluem os impostos aplicáveis. Não incluem o custo de entrega, que aparece separado no resumo antes da confirmação. O preço cobrado é o que consta desse resumo.

Se for publicado um preço manifestamente errado, avisamos antes de preparar o pedido, que poderá ser mantido com o preço correto ou anulado sem custos.

O custo de entrega depende da loja e do valor do carrinho. Quando um pedido atinge o valor a partir do qual a entrega é gratuita, o resumo mostra-o de imediato. Se o carrinho, a morada ou a forma de receber o pedido forem alterados, os valores são calculados de novo e voltam a ser mostrados antes da confirmação.

### 3.2. Meios de pagamento

Conforme a loja e o tipo de entrega, é possível pagar com:

- Dinheiro, ao receber ou levantar o pedido. Quem entrega leva pouco troco.
- Cartão bancário, ao receber o pedido ou online, e os outros meios eletrónicos que a aplicação mostrar.

### 3.3. Outras condições de pagamento

Os cartões-oferta e os cupões são introduzidos no carrinho antes do pagamento. O saldo de um cartão-oferta pode ser usado em várias compras até à data indicada na sua aquisição, não é trocado por dinheiro e não serve para comprar outro cartão.

Se um pagamento online não se completar, o pedido fica pendente durante um tempo limitado, para que possa ser tentado de novo. Passado esse prazo é anulado automaticamente e, se algum valor tiver sido cobrado, é devolvido pelo mesmo meio.

As devoluções são feitas sempre pelo meio com que se pagou. Se uma parte do pedido foi paga com um cartão-oferta, essa parte volta ao respetivo saldo. O prazo até que o valor de um pagamento com cartão apareça na conta depende do banco emissor e costuma ser de três a dez dias úteis.

A gratificação é voluntária. Escolhe-se no carrinho, aparece separada do preço dos produtos e é entregue na totalidade a quem leva o pedido.

### 3.4. Segurança dos pagamentos

Os pagamentos online são feitos nas páginas das entidades que os processam, com ligação cifrada e com as verificações que o banco emissor exigir. A Crustova não conhece nem conserva o número completo do cartão. Se o cliente decidir guardá-lo, conserva-se apenas uma referência fornecida pela entidade de pagamento e os últimos algarismos.

Quem detetar uma cobrança que não reconhece deve comunicá-la quanto antes ao seu banco e ao nosso apoio ao cliente. Colaboramos na verificação e, se a cobrança corresponder a um pedido feito sem autorização, bloqueamos a conta em que foi feito. Nunca pedimos palavras-passe, códigos de segurança ou números completos de cartão por telefone, por email ou por mensagem.

## 4. Ofertas promocionais

Cada oferta tem as suas próprias condições de produtos, tamanhos, datas, horários e tipo de entrega, apresentadas junto dela. Salvo indicação em contrário, as ofertas não são acumuláveis entre si nem com cupões e dependem da disponibilidade dos produtos.

Algumas ofertas são reservadas a certos níveis do programa de pontos. Os pontos obtêm-se ao comprar com a sessão iniciada, são creditados no dia seguinte à compra e trocam-se por produtos na aplicação. Não têm valor monetário, não podem ser cedidos e caducam após vários meses sem compras. Se um pedido for anulado, são retirados os pontos que gerou e devolvidos os que nele foram gastos.

Os códigos de convite dão um desconto na primeira compra a quem os recebe e pontos a quem os partilha. Só podem ser usados uma vez por pessoa e por morada, e os pontos são creditados quando o pedido da pessoa convidada é entregue.

Podemos anular os pedidos e os pontos obtidos através do uso fraudulento das ofertas, dos códigos de convite ou das contas.

Quando uma oferta termina, deixa de se aplicar aos carrinhos que ainda não foram confirmados. A aplicação calcula de novo o total e mostra o novo valor antes do pagamento. Se um produto de uma oferta se esgotar, a loja pode propor outro de valor igual ou superior, que o cliente é livre de recusar.

## 5. Entrega e levantamento

### 5.1. Modalidades

O pedido pode ser recebido de duas maneiras:

- Entrega ao domicílio, dentro da zona de distribuição da loja e a partir do valor mínimo indicado no carrinho.
- Levantamento na loja, sem valor mínimo, indicando o nome de quem fez o pedido.

### 5.2. Prazos

#### 5.2.1. Entrega ao domicílio

A aplicação mostra um prazo estimado antes da confirmação. Depende da atividade da loja e da distância, e pode variar por causa do trânsito, do tempo ou de outras circunstâncias alheias a nós. O andamento do pedido pode ser seguido na aplicação. Enquanto a loja está fechada, é possível agendar uma entrega nos períodos disponíveis.

Quando um pedido agendado não puder ser preparado para o período escolhido, avisamos com a maior antecedência possível para combinar outra hora ou anulá-lo sem custos. Se a demora de uma entrega for muito superior ao prazo indicado e se dever a nós, o cliente pode recusar o pedido e recuperar o que pagou.

#### 5.2.2. Levantamento

A aplicação indica a que horas o pedido estará pronto e avisa quando pode ser levantado. Para garantir a qualidade, recomendamos que não haja demora. Os pedidos que não forem levantados no próprio dia não são conservados.

Para levantar o pedido basta indicar o nome de quem o fez. Outra pessoa também o pode levantar com esse nome, salvo se o pedido incluir bebidas alcoólicas, que só são entregues a maiores de idade.

### 5.3. Anomalias e danos

O cliente deve verificar o pedido ao recebê-lo. Se faltar alguma coisa, se tiver chegado em mau estado ou se não for o que foi pedido, deve avisar no próprio dia através da aplicação, juntando fotografias se for possível. Conforme o caso, o produto é preparado de novo ou o seu valor é devolvido.

Se a entrega não puder ser feita porque a morada está errada ou porque ninguém atende a porta nem o telefone, o pedido volta à loja, onde poderá ser levantado nesse mesmo dia.

Uma loja pode suspender temporariamente as entregas devido ao estado do tempo, a cortes de abastecimento ou a motivos de segurança. Se isso afetar um pedido confirmado, o cliente pode esperar, levantá-lo na loja ou anulá-lo com a devolução completa do seu valor.

O risco de perda ou deterioração dos produtos passa para o cliente quando os recebe. As pizzas devem ser consumidas no momento ou conservadas no frio e reaquecidas por completo, e não respondemos pelo estado dos produtos que tenham sido conservados de outra forma depois da entrega.

Se um produto chegar diferente do que foi pedido, deve ser conservado até que o caso fique resolvido, na medida em que o seu estado o permita. A loja pode pedir que lhe seja devolvido e, nesse caso, encarrega-se de o recolher sem custos para o cliente. Quem escolher a devolução do valor recebe-o pelo meio com que pagou.

## 6. Livre resolução

Por se tratar de alimentos preparados segundo as indicações do cliente, que se podem deteriorar rapidamente, não existe direito de livre resolução depois de iniciada a preparação. Antes desse momento, o pedido pode ser anulado por telefone junto da loja, e tudo o que foi pago é devolvido.

Os cartões-oferta que não tenham sido usados podem ser devolvidos no prazo de catorze dias após a compra, pelo mesmo meio de pagamento.

O que fica dito não afeta os direitos de quem recebe um produto que não corresponde ao contratado.

## 7. Lei aplicável e foro

Estas condições regem-se pela lei portuguesa. Para qualquer litígio são competentes os tribunais determinados pelas normas de proteção dos consumidores, sem que estas condições obriguem a renunciar a essa proteção.

Quem compra pode ainda recorrer às entidades de resolução alternativa de litígios de consumo e ao livro de reclamações, disponível nas lojas e em formato eletrónico.

Antes de iniciar qualquer procedimento, propomos que se procure um acordo através do nosso apoio ao cliente. Esta tentativa é voluntária para quem compra e não interrompe os prazos que a lei lhe concede.

## 8. Apoio ao cliente e reclamações

As perguntas e as reclamações podem ser enviadas a partir do perfil da aplicação, na secção de contacto. Para uma resposta mais rápida, é útil indicar o nome de quem fez o pedido e a loja.

Todas as reclamações recebem um aviso de receção e uma resposta fundamentada no prazo máximo de um mês. Para verificar o sucedido podemos solicitar fotografias ou falar com a loja e com a pessoa que entregou o pedido. Reclamar não tem custos nem impede o recurso a outras vias.

Os dados pessoais são tratados para gerir os pedidos, a conta e os pontos, para responder às perguntas e, com consentimento, para enviar comunicações comerciais e inquéritos. A localização do telefone só é usada com autorização, para encontrar a morada e as lojas próximas. Só são comunicados a terceiros quando isso é necessário para prestar o serviço: cobrar, entregar, enviar avisos ou mostrar mapas.

Cada pessoa pode consultar, corrigir e apagar os seus dados, opor-se ao seu uso, limitá-lo ou levá-los para outro serviço. A política de privacidade, que está no sítio web, explica como o fazer e durante quanto tempo são conservados.

## 9. Condições da promoção de abertura

Quando uma loja abre pode haver uma promoção de abertura. Aplica-se apenas nessa loja, durante as datas anunciadas e até se esgotarem as unidades previstas. É limitada a uma utilização por pessoa, não é acumulável com outras ofertas e não pode ser trocada por dinheiro.

A promoção pode consistir num preço especial, num produto de oferta ou em pontos adicionais. O que inclui, a hora a que começa e o número de unidades são publicados na aplicação e na própria loja. As unidades são atribuídas pela ordem de confirmação dos pedidos, e um pedido anulado devolve a sua às disponíveis.

Se a abertura for adiada por causas alheias a nós, a promoção passa para as novas datas, que serão comunicadas na aplicação.
`;
