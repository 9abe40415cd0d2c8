import { createBackend } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4010);
const host = process.env.BACKEND_HOST ?? '127.0.0.1';

createBackend().listen(port, host, () => {
  console.log(`Back end: http://${host}:${port}`);
});
