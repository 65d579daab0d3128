/** Serves the exported web build, with settings that point it to the given servers. */
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize, resolve } from 'node:path';

/** `APP_BUILD` names another export than that of `npm test`. */
const exportedApp = resolve(process.env.APP_BUILD ?? join(import.meta.dirname, '../../../build/web'));

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
  '.webp': 'image/webp',
};

/** The files of an export have hashed names, so browsers can cache them and their compiled code. */
const KEEP = { 'cache-control': 'max-age=86400, immutable' };

export async function serveApp(settings: object, root = exportedApp) {
  const script = `<script>globalThis.appSettings = ${JSON.stringify(settings)}</script>`;
  const page = (await readFile(join(root, 'index.html'), 'utf8')).replace('<head>', `<head>${script}`);

  const server = createServer(async (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname));
    const type = types[extname(path)];
    try {
      // Every address without a file's ending is a screen of the app.
      const body = type && path !== '/index.html' ? await readFile(join(root, path)) : page;
      const headers = { 'content-type': type ?? types['.html'], ...(body !== page && KEEP) };
      response.writeHead(200, headers).end(body);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((listening) => server.listen(0, listening));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    stop: () => server.close(),
  };
}
