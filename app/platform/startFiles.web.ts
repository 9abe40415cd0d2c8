/**
 * Browsers run the start while what its screens share is still being read (`arrangeStart` of the
 * build): nothing may be imported by `import()` before this.
 */
export const startFiles = new Promise<void>((resolve) => {
  if (document.readyState === 'complete') return resolve();
  addEventListener('DOMContentLoaded', () => resolve(), { once: true });
  addEventListener('load', () => resolve(), { once: true });
});
