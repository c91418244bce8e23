import { createReadStream } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { RequestListener, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import { LOCAL_ORIGIN } from './addresses';
import { fileInside } from './fileInside';

const MIME: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.wav': 'audio/wav',
  '.ico': 'image/x-icon',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
};

/** The push client registers its worker under a name of its own. */
const ALIASES: Record<string, string> = { '/firebase-messaging-sw.js': '/service-worker.js' };

/** Null for a target that no address can be made of. */
function pathOf(target: string): string | null {
  try {
    const path = decodeURIComponent(new URL(target, LOCAL_ORIGIN).pathname);
    return ALIASES[path] ?? path;
  } catch {
    return null;
  }
}

const hasExtension = (path: string) => path.slice(path.lastIndexOf('/') + 1).lastIndexOf('.') > 0;

const headersFor = (path: string, file: string) => ({
  'Content-Type': MIME[extname(file).toLowerCase()] ?? 'application/octet-stream',
  ...(path.includes('service-worker') && { 'Service-Worker-Allowed': '/' }),
  ...(path.includes('/static/') && { 'Cache-Control': 'public, max-age=31536000, immutable' }),
});

const refuse = (response: ServerResponse, status: number, text: string) =>
  response.writeHead(status, { 'Content-Type': 'text/plain; charset=utf-8' }).end(text);

function send(response: ServerResponse, file: string, headers: Record<string, string>) {
  const content = createReadStream(file);
  content.once('open', () => content.pipe(response.writeHead(200, headers)));
  content.once('error', () =>
    response.headersSent ? response.destroy() : refuse(response, 500, 'Internal Server Error'),
  );
  response.once('close', () => content.destroy());
}

/** Names the backend to the page before any script of the page runs. */
async function sendWithBackend(response: ServerResponse, file: string, backend: string) {
  const line = `<script>globalThis.keldoBackend=${JSON.stringify(backend)}</script>`;
  const page = await readFile(file, 'utf8');
  response.writeHead(200, { 'Content-Type': MIME['.html'] }).end(page.replace('<head>', `<head>${line}`));
}

/**
 * Answers requests with the files of the built interface, and every path without a file extension with its one
 * page, which then picks the screen. `backend` is the "host:port" of a local backend that the pages shall use.
 */
export function serveWebFiles(folder: string, backend?: string): RequestListener {
  return async (request, response) => {
    response.setHeader('Content-Security-Policy', "frame-ancestors 'self'"); // browsers reach this server too
    const path = pathOf(request.url ?? '/');
    if (path === null) return refuse(response, 400, 'Bad Request');
    const found = await fileInside(folder, `.${path}`);
    if (!found && hasExtension(path)) return refuse(response, 404, 'Not Found');
    const file = found ?? join(folder, 'index.html');
    if (backend && extname(file) === '.html') {
      return sendWithBackend(response, file, backend).catch(() =>
        refuse(response, 500, 'Internal Server Error'),
      );
    }
    send(response, file, headersFor(found ? path : '', file));
  };
}
