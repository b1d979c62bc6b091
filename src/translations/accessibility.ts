import { ownTexts } from './tables';

/**
 * Texts for screen readers: names of buttons without a text, and what others see at a glance. The keys are the letters
 * that iPhones draw above digits.
 */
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
    deleted: 'Se eliminó {{0}}',
    oneMore: 'Una unidad más',
    oneLess: 'Una unidad menos',
    inCart: 'Productos en el carrito: {{0}}',
    stores: '{{0}} tiendas',
    doneKey: 'Listo',
    nextKey: 'Siguiente',
  },
  {
    close: 'Fechar',
    back: 'Voltar',
    loading: 'A carregar',
    date: 'Data',
    addAddress: 'Adicionar morada',
    showPassword: 'Mostrar palavra-chave',
    hidePassword: 'Ocultar palavra-chave',
    clearText: 'Apagar o texto',
    deleteItem: 'Eliminar',
    deleted: 'Eliminámos {{0}}',
    oneMore: 'Mais uma unidade',
    oneLess: 'Menos uma unidade',
    inCart: 'Produtos no carrinho: {{0}}',
    stores: '{{0}} lojas',
    doneKey: 'Concluído',
    nextKey: 'Seguinte',
  },
);
