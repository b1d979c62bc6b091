/*
 * Builds the lookups for the messages about access to the location and the camera. For both, the
 * restricted texts include a refusal and a button for the settings, while the blocked ones have
 * only a title and a content. The texts stay outside the shared registry, so they need no loading
 * and the server can't replace them.
 */
import { ownTexts } from './tables';

/**
 * The Spanish table determines the keys, and the Portuguese one must have the same, or the call
 * doesn't compile. Renaming a key also renames its lookup: `cameraBlockedAlertTitle` is called as
 * `CAMERA_BLOCKED_ALERT_TITLE`.
 */
export const strings = ownTexts(
  {
    geolocationRestrictedAlertTitle: 'Permisos de localización',
    geolocationRestrictedAlertContent: 'Necesitamos permisos para acceder a tu ubicación actual',
    geolocationRestrictedAlertDeny: 'No',
    geolocationRestrictedAlertOpenSettings: 'Abrir configuración',
    geolocationBlockedAlertTitle: '¡Ups! Lo sentimos',
    geolocationBlockedAlertContent: 'Es imposible acceder a tu localización.',
    cameraRestrictedAlertTitle: 'Permisos de cámara',
    cameraRestrictedAlertContent: 'Necesitamos permisos para acceder a tu cámara',
    cameraRestrictedAlertDeny: 'No',
    cameraRestrictedAlertOpenSettings: 'Abrir configuración',
    cameraBlockedAlertTitle: '¡Ups! Lo sentimos',
    cameraBlockedAlertContent: 'Es imposible acceder a tu cámara.',
    permissionsAccepted: 'Permisos Concedidos',
  },
  {
    geolocationRestrictedAlertTitle: 'Permissões de localização',
    geolocationRestrictedAlertContent: 'Necessitamos da tua autorização para aceder à localização atual',
    geolocationRestrictedAlertDeny: 'Não',
    geolocationRestrictedAlertOpenSettings: 'Abrir configuração',
    geolocationBlockedAlertTitle: 'Ups, pedimos desculpa!',
    geolocationBlockedAlertContent: 'É impossível aceder à tua localização',
    cameraRestrictedAlertTitle: 'Permissões de câmara',
    cameraRestrictedAlertContent: 'Necessitamos da tua autorização para aceder à tua câmara',
    cameraRestrictedAlertDeny: 'Não',
    cameraRestrictedAlertOpenSettings: 'Abrir configuração',
    cameraBlockedAlertTitle: 'Ups, pedimos desculpa!',
    cameraBlockedAlertContent: 'É impossível aceder à tua câmara.',
    permissionsAccepted: 'Permissões concedidas',
  },
);
