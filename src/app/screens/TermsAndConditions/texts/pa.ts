/*
 * Builds the Panamanian terms at import from the shared template, adding a data retention section
 * and an account section.
 */
import { termsOfUse } from './termsOfUse';

/**
 * The currency carries its own clause because the template puts it straight before a full stop, so
 * it must not end with one.
 */
export default termsOfUse({
  country: 'Panamá',
  currency: 'balboas, que equivalen a dólares de los Estados Unidos',
  taxNumber: 'su RUC',
  more: `## CONSERVACIÓN Y PROTECCIÓN DE LA INFORMACIÓN

Guardamos tu información mientras tengas una cuenta y, después, durante el tiempo que exigen las obligaciones tributarias y de consumo. Viaja cifrada entre tu equipo y nuestros servidores, y solo accede a ella el personal que la necesita para su trabajo. Si ocurriera un incidente que ponga en riesgo tus datos, te lo informaremos.

## TU CUENTA

Eres responsable de mantener en reserva tu contraseña. Si crees que alguien más la conoce, cámbiala desde tu perfil y avísanos. Podemos cerrar las cuentas que se usen para engañar o para perjudicar a otras personas.`,
});
