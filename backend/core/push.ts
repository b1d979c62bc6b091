import type { PushMessage } from '../../wire/push';

type Delivered = Record<string, unknown>;
type PushEvent = { type: 'message'; data: Delivered } | { type: 'link'; data: { url: string } };
type Listener = (event: PushEvent) => void;

/** Converts a message for iPhones, which receive everything except the text inside `data`. */
const onIos = ({ message, data, ...rest }: PushMessage) => ({ message, data: { ...data, ...rest } });

const WAITING = 50;

interface Device {
  device_token: string;
  device_type: string;
}

/** The phones' push service. Messages wait until their device is connected. */
export class Push {
  private listeners = new Map<string, Set<Listener>>();
  private waiting = new Map<string, Delivered[]>();

  send({ device_token: deviceToken, device_type }: Device, sent: PushMessage) {
    const message = device_type === 'ios' ? onIos(sent) : sent;
    const listeners = this.listeners.get(deviceToken);
    if (listeners) for (const listener of listeners) listener({ type: 'message', data: message });
    else this.waiting.set(deviceToken, [...(this.waiting.get(deviceToken) ?? []), message].slice(-WAITING));
  }

  /** Opens a link in every app that listens; tells how many those were. */
  openLink(url: string) {
    const listeners = [...this.listeners.values()].flatMap(all => [...all]);
    for (const listener of listeners) listener({ type: 'link', data: { url } });
    return listeners.length;
  }

  listen(deviceToken: string, listener: Listener) {
    const listeners = this.listeners.get(deviceToken) ?? new Set();
    this.listeners.set(deviceToken, listeners.add(listener));
    for (const message of this.waiting.get(deviceToken) ?? []) listener({ type: 'message', data: message });
    this.waiting.delete(deviceToken);
    return () => {
      listeners.delete(listener);
      if (listeners.size === 0) this.listeners.delete(deviceToken);
    };
  }

  clear() {
    this.waiting.clear();
  }
}
