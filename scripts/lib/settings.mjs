import { existsSync } from 'node:fs';

// The files that Expo reads too; what the shell has set counts more.
for (const file of ['.env.local', '.env']) if (existsSync(file)) process.loadEnvFile(file);

export const appPort = Number(process.env.APP_PORT ?? 8081);
export const backendPort = Number(process.env.BACKEND_PORT ?? 4010);
export const appUrl = `http://127.0.0.1:${appPort}`;
export const backendUrl = `http://127.0.0.1:${backendPort}`;

// The app and the benches take the back end's address from here.
process.env.BACKEND_PORT ??= String(backendPort);
process.env.EXPO_PUBLIC_BACKEND_URL ??= backendUrl;
process.env.BACKEND_URL ??= backendUrl;
