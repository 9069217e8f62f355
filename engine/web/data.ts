import { anotherAddress, unstick } from '../assets/unstick';

/** Milliseconds; these files are small. */
const patience = 10_000;

async function read<Data>(url: string, signal?: AbortSignal): Promise<Data> {
  const response = await fetch(url, { signal });
  if (!response.ok) throw new Error(`"${url}" does not come: status ${response.status}.`);
  return response.json();
}

/** Fetches a file of data; under another address when that fails or hangs. Unlike a script it can be forgotten again. */
export function fetchData<Data>(url: string): Promise<Data> {
  let request: AbortController | undefined;
  const anew = () => {
    request?.abort();
    request = new AbortController();
    return read<Data>(anotherAddress(url), request.signal);
  };
  const first = read<Data>(url).catch(() => read<Data>(anotherAddress(url)));
  return unstick(first, anew, patience).finally(() => request?.abort());
}
