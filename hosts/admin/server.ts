import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

const configuration = new URL('./config.json', import.meta.url);

/**
 * Stands in for the admin service while the game is being made. `config.json` is read anew for each request: change it
 * and reload the page. On any free port, unless one is given.
 */
export async function start(port = 0): Promise<{ url: string; close(): void }> {
  const server = createServer((request, response) => {
    answer(request, response).catch((error) => {
      console.error(`The admin service can't answer: ${error}`);
      response.writeHead(500).end();
    });
  });
  await new Promise<void>((listening, failed) => server.once('error', failed).listen(port, '127.0.0.1', listening));
  return { url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/api/`, close: () => server.close() };
}

async function answer({ method, url }: IncomingMessage, response: ServerResponse) {
  // The page comes from another port.
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Headers', 'Content-Type');
  if (method === 'OPTIONS') return response.writeHead(204).end();
  const { pathname } = new URL(url ?? '/', 'http://admin');
  if (method !== 'GET' || pathname !== '/api/v1/dovede/configV3') return response.writeHead(404).end();
  const config: unknown = JSON.parse(await readFile(configuration, 'utf8'));
  response.setHeader('Content-Type', 'application/json');
  response.end(JSON.stringify({ code: 200, data: { config } }));
}
