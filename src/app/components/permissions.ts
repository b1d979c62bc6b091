import { isIos } from '@constants/device';
import { links } from '@platform/links';
import { location } from '@platform/location';
import { PERMISSION_STATUS, type PermissionStatus } from '@platform/permissionStatus';
import { camera } from '@platform/qrReader';
import { systemAlert } from '@platform/systemAlert';
import { strings } from '@translations/permissions';

const { AUTHORIZED, DENIED, RESTRICTED } = PERMISSION_STATUS;

interface Permission {
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
}

interface Alerts {
  /** Tells the customer that the permission was refused, and where the settings are. */
  tellSettings: () => void;
  /** Tells the customer that the permission isn't available on this phone. */
  tellBlocked: () => void;
}

/**
 * Whether the app has a permission. The customer is asked if necessary; if the system no longer asks, the customer is
 * told so.
 */
const isAllowed = async (permission: Permission, alerts: Alerts): Promise<boolean> => {
  const status = await permission.checkPermission();
  if (status === AUTHORIZED) return true;
  if (status === (isIos ? DENIED : RESTRICTED)) {
    alerts.tellSettings();
    return false;
  }
  if (status === RESTRICTED) {
    alerts.tellBlocked();
    return false;
  }
  return (await permission.requestPermission()) === AUTHORIZED;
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

/** Whether the app may read the customer's location. */
export const safeLocationRequest = (): Promise<boolean> => isAllowed(location, locationAlerts);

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
export const safeCameraRequest = (): Promise<boolean> => isAllowed(camera, cameraAlerts);
