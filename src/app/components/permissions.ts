import { isIos } from '@constants/device';
import { links } from '@platform/links';
import { location, type PermissionStatus, type Position } from '@platform/location';
import { camera } from '@platform/qrReader';
import { systemAlert } from '@platform/systemAlert';
import { strings } from '@translations/permissions';

interface Permission {
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
}

interface Alerts {
  /** The customer has said no, and can change that in the settings. */
  tellSettings: () => void;
  /** Nobody can allow it on this phone. */
  tellBlocked: () => void;
}

/** Whether the app may do something, if need be after asking. Where the system doesn't ask again, it says so. */
const isAllowed = async (permission: Permission, alerts: Alerts): Promise<boolean> => {
  const status = await permission.checkPermission();
  if (status === 'authorized') return true;
  if (status === (isIos ? 'denied' : 'restricted')) {
    alerts.tellSettings();
    return false;
  }
  if (status === 'restricted') {
    alerts.tellBlocked();
    return false;
  }
  return (await permission.requestPermission()) === 'authorized';
};

const locationAlerts: Alerts = {
  tellSettings: () =>
    systemAlert(
      strings.GEOLOCATION_RESTRICTED_ALERT_TITLE(),
      strings.GEOLOCATION_RESTRICTED_ALERT_CONTENT(),
      {
        denyText: strings.GEOLOCATION_RESTRICTED_ALERT_DENY(),
        acceptText: strings.GEOLOCATION_RESTRICTED_ALERT_OPEN_SETTINGS(),
        onAccept: links.openSettings,
      },
    ),
  tellBlocked: () =>
    systemAlert(strings.GEOLOCATION_BLOCKED_ALERT_TITLE(), strings.GEOLOCATION_BLOCKED_ALERT_CONTENT()),
};

/** Where the customer is; null where that isn't allowed or can't be found out. */
export const askForPosition = async (): Promise<Position | null> =>
  (await isAllowed(location, locationAlerts)) ? location.getPosition() : null;

const cameraAlerts: Alerts = {
  tellSettings: () =>
    systemAlert(strings.CAMERA_RESTRICTED_ALERT_TITLE(), strings.CAMERA_RESTRICTED_ALERT_CONTENT(), {
      denyText: strings.CAMERA_RESTRICTED_ALERT_DENY(),
      acceptText: strings.CAMERA_RESTRICTED_ALERT_OPEN_SETTINGS(),
      onAccept: links.openSettings,
    }),
  tellBlocked: () =>
    systemAlert(strings.CAMERA_BLOCKED_ALERT_TITLE(), strings.CAMERA_BLOCKED_ALERT_CONTENT()),
};

/** Whether the camera can be used. */
export const mayUseCamera = (): Promise<boolean> => isAllowed(camera, cameraAlerts);
