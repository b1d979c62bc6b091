import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    contactFormTitle: 'Enviar una solicitud',
    contactFormDescription:
      'Ingrese los detalles de esta solicitud. Un integrante de nuestro personal de soporte responderá en breve',
    motive: 'Motivo de contacto',
    receipt: 'Número de boleta',
    store: 'Seleccione una tienda',
    description: 'Descripción',
    complain: 'Tengo un reclamo',
    question: 'Tengo una pregunta/solicitud',
    deleteAccount: 'Quiero eliminar mi cuenta',
    send: 'Enviar',
    invalidEmailMsg: 'El email es inválido',
    addImage: 'Agregar imagen',
  },
  {
    contactFormTitle: 'Enviar questão',
    contactFormDescription:
      'Introduza os detalhes da questão. Alguém da nossa equipa irá efetuar o devido seguimento',
    motive: 'Motivo de contacto',
    receipt: 'Número de fatura',
    store: 'Selecione uma loja',
    description: 'Descrição',
    complain: 'Tenho uma reclamação',
    question: 'Tenho uma pergunta/pedido',
    deleteAccount: 'Eu quero excluir minha conta',
    send: 'Enviar',
    invalidEmailMsg: 'O email é inválido',
    addImage: 'Adicionar imagem',
  },
);
