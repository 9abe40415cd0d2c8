import type { Monitoring } from './monitoring.types';

const views = new Map<string, { name: string; start: number }>();

/** Puts each view on the timeline of the browser's performance tools. */
export const monitoring: Monitoring = {
  async initialise() {},
  startView(key, name) {
    views.set(key, { name, start: performance.now() });
  },
  stopView(key) {
    const view = views.get(key);
    if (view) performance.measure(`${key}: ${view.name}`, { start: view.start });
    views.delete(key);
  },
};
