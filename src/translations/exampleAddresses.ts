/** An example for empty address fields, in the country's usual form. The local backend's search finds it, too. */
export const exampleAddresses = {
  cl: 'Av. Providencia 1234, Providencia',
  es: 'Calle de Alcalá 120, Madrid',
  cr: 'Avenida 7, Calle 23, Barrio Escalante',
  pa: 'Vía Argentina 45, El Cangrejo',
  gt: '6a Avenida 10-25, Zona 1',
  pt: 'Rua Garrett 42, Lisboa',
} as const;
