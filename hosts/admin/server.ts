import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { json } from 'node:stream/consumers';

const configuration = new URL('./config.json', import.meta.url);
const prefix = '/api/v1/dovede/';
/** It may run for days beside `npm start`. */
const mostKept = 1000;

type Fields = Record<string, unknown>;

export interface Admin {
  url: string;
  /** What came in, oldest first: the body of a POST, the query of a GET. */
  requests: { path: string; fields: Fields }[];
  /** By path, in place of the usual reply: an HTTP status, or a body. */
  replies: Record<string, number | object>;
  close(): void;
}

/** The same code is always the same player. */
const login =
  (openid: string, unionid: string) =>
  ({ code }: Fields) =>
    code ? { code: 200, data: { [openid]: `open-${code}`, [unionid]: `union-${code}` } } : { code: 400 };

const routes = new Map<string, (fields: Fields) => object | Promise<object>>([
  ['GET configV3', async () => ({ code: 200, data: { config: JSON.parse(await readFile(configuration, 'utf8')) } })],
  ['POST login', login('openid', 'unionid')],
  ['POST wxLogin', login('openid', 'unionid')],
  ['POST ksLogin', login('open_id', 'union_id')],
  ['POST event', ({ event_id }) => ({ code: event_id ? 200 : 400 })],
]);

/**
 * Stands in for the admin service while the game is being made. `config.json` is read anew for each request: change it
 * and reload the page. On any free port, unless one is given.
 */
export async function start(port = 0): Promise<Admin> {
  const server = createServer((request, response) => {
    answer(admin, request, response).catch((error) => {
      console.error(`The admin service can't answer: ${error}`);
      response.writeHead(500).end();
    });
  });
  const admin: Admin = { url: '', requests: [], replies: {}, close: () => server.close() };
  await new Promise<void>((listening, failed) => server.once('error', failed).listen(port, '127.0.0.1', listening));
  admin.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/api/`;
  return admin;
}

async function answer({ requests, replies }: Admin, request: IncomingMessage, response: ServerResponse) {
  // The page comes from another port.
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'Content-Type');
  if (request.method === 'OPTIONS') return response.writeHead(204).end();
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://admin');
  const path = pathname.replace(prefix, '');
  const route = routes.get(`${request.method} ${path}`);
  if (!route) return response.writeHead(404).end();
  const fields = request.method === 'GET' ? Object.fromEntries(searchParams) : ((await json(request).catch(() => null)) as Fields | null);
  if (!fields) return response.writeHead(400).end();
  if (requests.push({ path, fields }) > mostKept) requests.shift();
  const reply = replies[path] ?? (await route(fields));
  if (typeof reply === 'number') return response.writeHead(reply).end();
  response.setHeader('Content-Type', 'application/json');
  response.end(JSON.stringify(reply));
}
