/*
 * Follows the memory of the patients list while 10,000 patients are scrolled through, and saves
 * heap snapshots at the half and at the end for comparison. It starts its own backend and web
 * server, fills the backend, opens the list and then stops at four points on the way down. At each
 * it prints the memory and the number of elements in the document.
 */
import { writeFileSync } from 'node:fs';
const root = '/tmp/trees/tests';
const { startBackend } = await import(`${root}/backend/testing.ts`);
const { serveWeb } = await import(`${root}/scripts/lib/serveWeb.mjs`);
const server = await startBackend();
process.env.BACKEND_URL = server.url;
process.env.EXPO_PUBLIC_BACKEND_URL = server.url;
process.env.CHROMIUM_PATH = '/usr/bin/chromium';
/**
 * Port 0 lets the system pick a free port, which is read back for APP_URL.
 */
const web = await serveWeb('/tmp/mem/web', 0);
process.env.APP_URL = `http://127.0.0.1:${web.address().port}`;
/**
 * These imports are dynamic because static ones would run before the variables above are set, too
 * early for a module that reads them while it loads.
 */
const { backend } = await import(`${root}/e2e/support/backend.ts`);
const { openCalendar, closeBrowser, measureMemory } = await import(`${root}/bench/browser.ts`);
const { scrollTo } = await import(`${root}/bench/scrolling.ts`);
const COUNT = 10_000;
await backend.reset();
const { patients } = await backend.state();
const [sample] = Object.values(patients) as any[];
const names = Array.from({ length: COUNT }, (_, index) => {
  // Index 0 to 384 gives A, 385 gives B and 9999 gives Z. With the padded number, names sort in
  // the order of their index, as in "Nn 05000" for the middle one.
  const letter = String.fromCharCode(65 + Math.floor((index * 26) / COUNT));
  return `${letter}${letter.toLowerCase()} ${String(index).padStart(5, '0')}`;
});
await backend.change({ patients: Object.fromEntries(names.map((firstName, index) => { const id = 1_000_000 + index; return [id, { ...sample, id, firstName, lastName: 'Romero' }]; })) });
const { page } = await openCalendar('agenda-appointment');
await page.getByRole('tab', { name: 'Patients' }).click();
await page.getByTestId('select-patient').first().waitFor();
await page.waitForTimeout(1500);
async function snapshot(name: string) {
  const session = await page.context().newCDPSession(page);
  // Garbage is collected first, so that the snapshot holds what is still referenced.
  await session.send('HeapProfiler.collectGarbage');
  const chunks: string[] = [];
  // The snapshot arrives in pieces as events, so the listener must be there before it is asked
  // for.
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk));
  await session.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  writeFileSync(`/tmp/mem/${name}.heapsnapshot`, chunks.join(''));
  await session.detach();
}
console.log('start', await measureMemory(page));
// The indexes 2500, 5000, 7500 and 9999 must rise, because the list is only scrolled down.
for (const [label, at] of [['quarter', COUNT/4], ['half', COUNT / 2], ['threequarter', COUNT*3/4], ['end', COUNT - 1]] as const) {
  await scrollTo(page, page.getByText(`${names[at]} Romero`), 'down');
  await page.waitForTimeout(1000);
  console.log(label, await measureMemory(page), await page.evaluate(() => document.querySelectorAll('*').length));
  if (label === 'half' || label === 'end') await snapshot(label);
}
await closeBrowser(); await server.stop(); process.exit(0);
