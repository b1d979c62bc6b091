import { SharedObject } from 'expo-modules-core';

type Server = (url: string, init: RequestInit) => Response | Promise<Response>;

let server: Server = () => Promise.reject(new Error('The phone is offline'));

/** Lets this server answer whatever the phone asks for. */
export const connectTo = (next: Server) => {
  server = next;
};

/** An answer as Expo's own `fetch` gets it. */
class NativeResponse extends SharedObject {
  answer = Response.error();

  get status() {
    return this.answer.status;
  }

  get _rawHeaders() {
    return [...this.answer.headers];
  }

  text() {
    return this.answer.text();
  }
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }

  async start(url: string, init: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
    this.response.answer = await server(url, { ...init, body });
  }
}

/** What a phone has below Expo's own `fetch`. */
export const ExpoFetchModule = { NativeRequest, NativeResponse };
