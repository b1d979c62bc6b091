import { SharedObject } from 'expo-modules-core';

type Server = (url: string, init: RequestInit) => Response | Promise<Response>;

let server: Server = () => Promise.reject(new Error('The phone is offline'));

/** Sets the server that answers the phone's requests. */
export const connectTo = (next: Server) => {
  server = next;
};

/** An answer in the form that Expo's `fetch` expects. */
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

/** Replaces the native module below Expo's `fetch`. */
export const ExpoFetchModule = { NativeRequest, NativeResponse };
