/**
 * `npm run gallery` shows every component in its states, as a page of its own beside the app.
 * `npm run gallery -- pictures buttons` takes pictures of a page instead, or of all pages when none is named.
 */
import { spawn } from 'node:child_process';
import { createServer, type IncomingMessage, request } from 'node:http';
import { join } from 'node:path';
import { pipeline } from 'node:stream';

const PORT = Number(process.env.GALLERY_PORT ?? 8090);
const APP_PORT = PORT + 1;
const APP_ENTRY = '/src/index.ts.bundle';
const GALLERY_ENTRY = '/src/vq-design-system/gallery/index.tsx.bundle';
const GALLERY = `http://localhost:${PORT}`;
const PICTURES = join(import.meta.dirname, '../build/gallery');

const development = spawn('expo', ['start', '--web', '--port', String(APP_PORT)], {
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
});
process.on('exit', () => development.kill());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => process.exit(0));
development.on('exit', () => process.exit(1));

const forward = ({ method, url, headers }: IncomingMessage) =>
  request({ host: 'localhost', port: APP_PORT, method, path: url, headers });

// Serves the app's page with the gallery's entry file, which the development server can bundle as well.
const server = createServer(async (incoming, answer) => {
  if (incoming.url?.split('?')[0] === '/') {
    const page = await fetch(`http://localhost:${APP_PORT}/`).then((response) => response.text());
    answer.setHeader('content-type', 'text/html').end(page.replace(APP_ENTRY, GALLERY_ENTRY));
    return;
  }
  const onward = forward(incoming);
  onward.on('response', (response) => {
    answer.writeHead(response.statusCode ?? 502, response.headers);
    response.pipe(answer);
  });
  onward.on('error', () => answer.writeHead(502).end());
  incoming.pipe(onward);
});
server.on('upgrade', (incoming, socket) => {
  const onward = forward(incoming);
  onward.on('upgrade', (response, other) => {
    const headers = Object.entries(response.headers).map(([name, value]) => `${name}: ${value}`);
    socket.write(['HTTP/1.1 101 Switching Protocols', ...headers, '', ''].join('\r\n'));
    // Closes both connections if either of them ends.
    pipeline(socket, other, socket, () => socket.destroy());
  });
  onward.on('error', () => socket.destroy());
  onward.end();
});
server.listen(PORT);

while (!(await fetch(`http://localhost:${APP_PORT}/`).catch(() => undefined))) {
  await new Promise((resolve) => setTimeout(resolve, 300));
}

async function takePictures(wanted: string[]) {
  const { chromium } = await import('@playwright/test');
  const { findChromium } = await import('./chromium.ts');
  const browser = await chromium.launch({ executablePath: await findChromium() });
  const tab = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
  // The first page waits until its code is built, which takes minutes on a busy machine.
  tab.setDefaultTimeout(300_000);
  tab.on('pageerror', (error) => console.error(error));
  const open = async (query: string) => {
    await tab.goto(`${GALLERY}/?${query}`);
    await tab.getByTestId('choices').waitFor();
  };
  await open('');
  const pages = wanted.length > 0 ? wanted : await tab.getByTestId(/^page-/).evaluateAll(namesOf);
  for (const page of pages) {
    for (const look of ['mode=light', 'mode=dark', 'mode=light&text=large']) {
      await open(`page=${page}&${look}`);
      // Makes the window as high as the page, so that the picture shows all of it.
      const { height } = (await tab.getByTestId(`page-${page}`).boundingBox()) ?? { height: 844 };
      await tab.setViewportSize({ width: 390, height: Math.ceil(height) + 300 });
      await tab.waitForTimeout(700);
      const file = join(PICTURES, `${page}-${look.replace(/\W|mode|text/g, '')}.png`);
      await tab.getByTestId(`page-${page}`).screenshot({ path: file });
      console.log(file);
    }
  }
  await browser.close();
}

const namesOf = (found: Element[]) =>
  found.map((element) => element.getAttribute('data-testid')?.replace('page-', '') ?? '');

const [task, ...names] = process.argv.slice(2);
if (task === 'pictures') {
  await takePictures(names);
  process.exit(0);
}
console.log(`The gallery: ${GALLERY}`);
