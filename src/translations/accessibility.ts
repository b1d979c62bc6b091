import { ownTexts } from './tables';

/** Names of controls that show a picture only, for those who hear the screen. */
export const strings = ownTexts(
  {
    close: 'Cerrar',
    back: 'Volver',
    loading: 'Cargando',
    date: 'Fecha',
    addAddress: 'Agregar dirección',
    showPassword: 'Mostrar contraseña',
    hidePassword: 'Ocultar contraseña',
    clearText: 'Borrar el texto',
    deleteItem: 'Eliminar',
    oneMore: 'Una unidad más',
    oneLess: 'Una unidad menos',
  },
  {
    close: 'Fechar',
    back: 'Voltar',
    loading: 'A carregar',
    date: 'Data',
    addAddress: 'Adicionar morada',
    showPassword: 'Mostrar palavra-passe',
    hidePassword: 'Ocultar palavra-passe',
    clearText: 'Apagar o texto',
    deleteItem: 'Eliminar',
    oneMore: 'Mais uma unidade',
    oneLess: 'Menos uma unidade',
  },
);
