import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    retry: 'Reintentar',
    noCompanies: 'No tienes empresas asociadas',
    myCompanies: 'Mis empresas',
    goBack: 'Volver',
    editCompany: 'Personalizar',
    addCompany: 'Agregar empresa',
    active: '★ Principal',
    chooseAnotherOption: 'Elegir otra opción',
  },
  {
    retry: 'Repetir',
    noCompanies: 'Você não possui empresas associadas',
    myCompanies: 'Minhas empresas',
    goBack: 'Voltar',
    editCompany: 'Personalizar',
    addCompany: 'Adicionar empresa',
    active: '★ Principal',
    chooseAnotherOption: 'Escolha outra opção',
  },
);
