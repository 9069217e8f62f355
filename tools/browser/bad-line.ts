/** Serves a built game as any server of plain files does, over a line as bad as one wishes. */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** "lost": no answer, the connection breaks. "hangs": nothing more comes. "stalls": half of the file comes, and then nothing more. */
export type Fate = 'lost' | 'hangs' | 'stalls' | undefined;

export interface Line {
  /** Milliseconds from a request to the first byte of its answer. */
  delay?: number;
  /** Bytes a second, for all requests together. */
  speed?: number;
  /** Decides what becomes of a request for a file; the page itself has no name. */
  fate?(file: string): Fate;
  /** For files that the folder lacks. */
  instead?(file: string): Buffer | undefined;
  /** Sent with every file. */
  headers?: Record<string, string>;
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const isPacked = /\.(html|js|json|svg)$/;

/** Milliseconds between two portions. */
const beat = 20;

export async function serveBadly(
  folder: string,
  { delay = 0, speed = Infinity, fate = () => undefined, instead = () => undefined, headers = {} }: Line,
) {
  const known = new Map<string, { body: Buffer; tag: string }>();
  const read = (file: string) => {
    let found = known.get(file);
    if (!found) {
      const place = join(folder, file);
      const bytes = existsSync(place) && statSync(place).isFile() ? readFileSync(place) : instead(file);
      if (!bytes) return;
      const body = isPacked.test(file) ? gzipSync(bytes) : bytes;
      known.set(file, (found = { body, tag: `"${createHash('md5').update(body).digest('hex')}"` }));
    }
    return found;
  };

  /** What went over the line, in the order of the requests. */
  const sent: { file: string; bytes: number; fate: Fate }[] = [];
  /** Bytes that came although the browser had them already. */
  function twice() {
    const sums = new Map<string, number>();
    for (const { file, bytes } of sent) sums.set(file, (sums.get(file) ?? 0) + bytes);
    return [...sums].reduce((all, [file, bytes]) => all + Math.max(0, bytes - (read(file || 'index.html')?.body.length ?? 0)), 0);
  }
  /** Files under way; each gets its share of every beat. */
  const flowing = new Set<(most: number) => void>();
  const clock = setInterval(() => {
    const share = Math.ceil((speed * beat) / 1000 / flowing.size);
    for (const send of flowing) send(share);
  }, beat);

  async function answer({ url = '/', headers: asked }: IncomingMessage, response: ServerResponse) {
    const file = decodeURIComponent(new URL(url, 'http://x').pathname).slice(1);
    const path = file || 'index.html';
    const log = { file, bytes: 0, fate: fate(file) };
    sent.push(log);
    await new Promise((done) => setTimeout(done, delay));
    // The browser has thought better of it.
    if (response.destroyed) return;
    if (log.fate === 'lost') return response.destroy();
    if (log.fate === 'hangs') return;
    const found = read(path);
    if (!found) return response.writeHead(404).end();
    const { body, tag } = found;
    // Files are named by their content, but for the page.
    const keeping = file ? 'public, max-age=31536000, immutable' : 'no-cache';
    const common = { ETag: tag, 'Cache-Control': keeping, 'Accept-Ranges': 'bytes', ...headers };
    if (asked['if-none-match'] === tag) return response.writeHead(304, common).end();
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(asked.range ?? '') ?? [];
    const part = body.subarray(Number(from ?? 0), to ? Number(to) + 1 : undefined);
    response.writeHead(from ? 206 : 200, {
      ...common,
      'Content-Type': types[extname(path)] ?? 'application/octet-stream',
      'Content-Length': part.length,
      ...(isPacked.test(path) && { 'Content-Encoding': 'gzip' }),
      ...(from && { 'Content-Range': `bytes ${from}-${Number(from) + part.length - 1}/${body.length}` }),
    });
    const end = log.fate === 'stalls' ? part.length >> 1 : part.length;
    const send = (most: number) => {
      const piece = part.subarray(log.bytes, Math.min(end, log.bytes + most));
      response.write(piece);
      log.bytes += piece.length;
      if (log.bytes < end) return;
      flowing.delete(send);
      if (!log.fate) response.end();
    };
    response.on('close', () => flowing.delete(send));
    if (speed === Infinity) send(end);
    else flowing.add(send);
  }

  const server = createServer((request, response) => void answer(request, response));
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    sent,
    twice,
    close() {
      clearInterval(clock);
      server.closeAllConnections();
      server.close();
    },
  };
}
