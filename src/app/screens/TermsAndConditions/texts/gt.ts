/*
 * Builds the Guatemalan terms as one Markdown string at import, adding only an account section to
 * the shared template.
 */
import { termsOfUse } from './termsOfUse';

export default termsOfUse({
  country: 'Guatemala',
  currency: 'quetzales',
  taxNumber: 'su NIT',
  more: `## TU CUENTA

Eres responsable de mantener en reserva tu contraseña. Si crees que alguien más la conoce, cámbiala desde tu perfil y avísanos. Podemos cerrar las cuentas que se usen para engañar o para perjudicar a otras personas.`,
});
