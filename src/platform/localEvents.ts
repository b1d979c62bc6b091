import { build } from './build';

/** The events that the local backend sends to the browser in place of a phone's services. */
interface LocalEvents {
  /** A push message, as the push service would deliver it. */
  message: Readonly<Record<string, unknown>>;
  link: { url: string };
}

const DEVICE_KEY = '@Local:deviceToken';

const newToken = () => `browser-${crypto.randomUUID()}`;

let token: string | undefined;

const keptToken = () => {
  const known = localStorage.getItem(DEVICE_KEY);
  if (known) return known;
  const made = newToken();
  localStorage.setItem(DEVICE_KEY, made);
  return made;
};

/**
 * Returns the id under which the local backend reaches this browser. If the browser can't store it, it lasts for one
 * visit.
 */
export const localDeviceToken = (): string => {
  if (token) return token;
  try {
    token = keptToken();
  } catch {
    token = newToken();
  }
  return token;
};

let source: EventSource | undefined;

const eventSource = () => {
  source ??= new EventSource(`${build.LOCAL_SERVICES_URL}/push?device_token=${localDeviceToken()}`);
  return source;
};

export const subscribeToLocalEvents = <Type extends keyof LocalEvents>(
  type: Type,
  listener: (event: LocalEvents[Type]) => void,
) => {
  if (!build.LOCAL_SERVICES_URL) return () => undefined;
  const events = eventSource();
  const onEvent = ({ data }: MessageEvent<string>) => listener(JSON.parse(data));
  events.addEventListener(type, onEvent);
  return () => events.removeEventListener(type, onEvent);
};
