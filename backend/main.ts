import { createBackend } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4010);

createBackend().listen(port, '127.0.0.1', () => {
  console.log(`Back end: http://127.0.0.1:${port}`);
});
