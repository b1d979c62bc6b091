import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    email: 'Email',
    name: 'Nombre',
    phone: 'Teléfono',
    save: 'Guardar',
    dateBirthday: 'No has ingresado tu cumpleaños',
    changePassword: 'Cambiar Contraseña',
    changePhone: 'Cambiar Teléfono',
    deleteAccount: 'Eliminar cuenta',
    birthdate: 'Fecha de nacimiento',
    lockText: 'Si deseas modificar tu información personal debes',
    sendContactRequest: 'enviar una solicitud aquí.',
  },
  {
    email: 'Email',
    name: 'Nome',
    phone: 'Telefone',
    save: 'Guardar',
    dateBirthday: 'Você não digitou sua data de nascimento',
    changePassword: 'Alterar senha de acesso',
    changePhone: 'Alterar Telefone',
    deleteAccount: 'Eliminar conta',
    birthdate: 'Data de nascimento',
    lockText: 'Se pretendes alterar a tua informação pessoal deves',
    sendContactRequest: 'enviar um pedido aqui.',
  },
);
