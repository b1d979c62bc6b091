import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    notCardsTitle: 'Aún no tienes tarjetas inscritas',
    notCardsMsg:
      'Para inscribir tus tarjetas, selecciona la opción de pago "Tarjeta" al momento de realizar tu compra y, luego, habilita la opción "Guardar tarjeta para futuras compras".',
    giftcardDisabled: 'Las Gift Cards solo pueden ser pagadas con métodos de pago online',
    scheduledDisabled: 'Los pedidos programados solo pueden ser pagados con métodos de pago online',
    edit: 'Editar tarjetas',
    deleteCard: 'Eliminar tarjeta {{0}}',
  },
  {
    notCardsTitle: 'Ainda não tens nenhum cartão registado.',
    notCardsMsg:
      'Para registar os teus cartões, seleciona a opção de pagamento "Cartão" ao efetuar a tua compra e, em seguida, ativa a opção "Guardar cartão para compras futuras".',
    giftcardDisabled: 'As Gift Cards só podem ser pagas com métodos de pagamento online',
    scheduledDisabled: 'Os pedidos agendados só podem ser pagos com métodos de pagamento online',
    edit: 'Editar cartões',
    deleteCard: 'Eliminar cartão {{0}}',
  },
);
