import { engine } from '../clock/clock';

export interface HttpRequest {
  method: 'GET' | 'POST';
  url: string;
  /** The same name may stand here twice. */
  headers?: [name: string, value: string][];
  body?: string;
  /** Milliseconds; 3000 when left out. */
  timeout?: number;
}

/** Exactly one of them is called, at the start of a frame. */
export interface HttpAnswer {
  load(status: number, text: string): void;
  timeout?(): void;
  error?(): void;
  abort?(): void;
}

/** Sends a request; what it returns aborts it. */
export type Http = (request: HttpRequest, answer: HttpAnswer) => () => void;

/** Where there is no network, every request fails. */
export const offline: Http = (_request, answer) => {
  let aborted = false;
  engine.post(() => (aborted ? answer.abort?.() : answer.error?.()));
  return () => {
    aborted = true;
  };
};
