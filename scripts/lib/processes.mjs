import { spawn } from 'node:child_process';

/** Started by Node.js itself: a process in between would outlive its end. */
const TOOLS = {
  backend: ['--import', 'tsx', 'backend/main.ts'],
  bench: ['--import', 'tsx', 'bench/main.ts'],
  biome: ['node_modules/@biomejs/biome/bin/biome'],
  expo: ['node_modules/expo/bin/cli'],
  jest: ['node_modules/jest/bin/jest.js'],
  tsc: ['node_modules/typescript/bin/tsc'],
};

const children = new Set();

function start(tool, args, options) {
  const child = spawn(process.execPath, [...TOOLS[tool], ...args], options);
  children.add(child);
  child.on('exit', () => children.delete(child));
  return child;
}

process.on('exit', () => {
  for (const child of children) child.kill();
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));

/** Starts a tool that goes on beside this program and ends with it. */
export const startTool = (tool, args = [], options = {}) =>
  start(tool, args, { stdio: 'inherit', ...options });

/** Runs a tool to its end and tells how it went, with what it printed. */
export function runTool(tool, args = [], env = {}) {
  return new Promise((resolve) => {
    const child = start(tool, args, {
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...env },
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (chunk) => {
        output += chunk;
      });
    }
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}
