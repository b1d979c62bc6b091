import { ownTexts } from '@translations/tables';

const central =
  'Ya sea que quieras personalizar una pizza, editar una especialidad o armar un combo, solo completa los pasos que se muestran.';

export const strings = ownTexts(
  {
    tutorial: 'Tutorial',
    customize: 'Personalizar tu pedido es simple',
    skip: 'Saltar',
    steps:
      'Si quieres personalizar una pizza, editar una especialidad o armar un combo, solo completa los pasos que se muestran.',
    press: 'Mantén presionado un ingrediente para ver más opciones.',
    try: 'Prueba distintas combinaciones, seguro hay algo que te gusta.',
    make: '¡Crea la pizza de tus sueños!',
    start: 'Empezar',
    whole: 'Toda la pizza',
    double: 'Cantidad doble',
    half: 'Solo esta mitad',
    doubleHalf: 'Esa mitad, doble',
  },
  {
    tutorial: 'Tutorial',
    customize: 'Personalizar o teu pedido é simples',
    skip: 'Prosseguir',
    steps:
      'Se queres personalizar uma pizza, editar uma especialidade ou construir um combo, segue os próximos passos.',
    press: 'Mantém pressionado um ingrediente para poder ver mais opções',
    try: 'Experimenta diferentes combinações, seguramente encontrarás alguma que seja da tua preferência',
    make: 'Cria a pizza dos teus sonhos',
    start: 'Começar',
    whole: 'Toda a pizza',
    double: 'Dobro da Quantidade',
    half: 'Apenas esta metade',
    doubleHalf: 'Dobro, nesta metade',
  },
  {
    pa: { steps: central },
    gt: { steps: central },
    cr: { steps: central },
    cl: {
      steps:
        'Ya sea para personalizar una pizza, editar una especialidad o armar un combo, solo completa los pasos que se muestran.',
    },
  },
);
