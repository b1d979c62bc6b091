import { build } from './build';

/** What the local backend sends to the browser in place of the phone's own services. */
interface LocalEvents {
  /** A push message, as the push service would deliver it. */
  message: Readonly<Record<string, unknown>>;
  link: { url: string };
}

const DEVICE_KEY = '@Local:deviceToken';

/** A name for this browser, under which the local backend reaches it. */
export const localDeviceToken = (): string => {
  const known = localStorage.getItem(DEVICE_KEY);
  if (known) return known;
  const made = `browser-${crypto.randomUUID()}`;
  localStorage.setItem(DEVICE_KEY, made);
  return made;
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
