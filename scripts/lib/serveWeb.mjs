import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};
const COMPRESSED = ['.css', '.js', '.json', '.svg', '.ttf'];

const compressed = new Map();

/** Compresses a file once: doing so takes longer than sending it. */
function compress(file) {
  const content = compressed.get(file) ?? readFile(file).then(promisify(gzip));
  compressed.set(file, content);
  return content;
}

/** Browser tests have named another back end before. */
const nameBackend = (url) =>
  `<script>globalThis.localBackendUrl ??= ${JSON.stringify(url)};</script>`;

/** The file that a request names, if it can be read. */
function readPath(url) {
  try {
    return normalize(decodeURIComponent(new URL(url, 'http://app').pathname));
  } catch {
    return undefined;
  }
}

/** Serves a browser build; an address that names no file shows the app itself. */
export function serveWeb(folder, port) {
  const index = readFileSync(join(folder, 'index.html'), 'utf8').replace(
    '<head>',
    `$&${nameBackend(process.env.EXPO_PUBLIC_BACKEND_URL)}`,
  );
  const server = createServer(async (request, response) => {
    const path = readPath(request.url);
    if (!path) return response.writeHead(400).end();
    const file = join(folder, path);
    // A page of an older build asks for files that are gone.
    if (path.startsWith('/_expo/') && !existsSync(file)) return response.writeHead(404).end();
    if (!existsSync(file) || !statSync(file).isFile() || path === '/index.html') {
      response.writeHead(200, { 'content-type': TYPES['.html'], 'cache-control': 'no-cache' });
      return response.end(index);
    }
    const type = extname(file);
    const zipped = COMPRESSED.includes(type) && /gzip/.test(request.headers['accept-encoding']);
    response.writeHead(200, {
      'content-type': TYPES[type] ?? 'application/octet-stream',
      // Every built file carries a digest of its content in its name.
      'cache-control': 'public, max-age=31536000, immutable',
      ...(zipped && { 'content-encoding': 'gzip' }),
    });
    if (zipped) response.end(await compress(file));
    else createReadStream(file).pipe(response);
  });
  return new Promise((resolve, reject) => {
    server.on('error', reject);
    server.listen(port, '127.0.0.1', () => resolve(server));
  });
}
