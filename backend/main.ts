/*
 * Starts the back end on the host and port from the environment, by default reachable from this
 * machine only.
 */
import { createBackend } from './server';

const port = Number(process.env.BACKEND_PORT ?? 4010);
const host = process.env.BACKEND_HOST ?? '127.0.0.1';

const server = createBackend();
// Attached before listen, because a taken port is reported as an event and not thrown.
server.on('error', (error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(isTaken ? `Port ${port} is taken: set BACKEND_PORT to a free one.` : error.message);
  process.exit(1);
});
server.listen(port, host, () => {
  console.log(`Back end: http://${host}:${port}`);
});
