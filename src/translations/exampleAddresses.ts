/** An address as people of the country write it, shown in an empty address field. The local backend finds it too. */
export const exampleAddresses = {
  cl: 'Av. Providencia 1234, Providencia',
  es: 'Calle de Alcalá 120, Madrid',
  cr: 'Avenida 7, Calle 23, Barrio Escalante',
  pa: 'Vía Argentina 45, El Cangrejo',
  gt: '6a Avenida 10-25, Zona 1',
  pt: 'Rua Garrett 42, Lisboa',
} as const;
