/*
 * Measures how the list of patients bears 9700 entries, first while the wheel scrolls it and then
 * while a search is typed. Samples of time, requests, memory and long tasks gather in one list,
 * printed at the end. No figure is compared with a limit.
 */
import { openAgenda } from './support/app';
import { backend } from './support/backend';

test('perf', async () => {
  const { patients } = await backend.state();
  const sample = patients['1002'];
  // The first letters vary with the index, so the names spread over the alphabet: index 1 gives
  // Bhna1.
  const many = Object.fromEntries(
    Array.from({ length: 9700 }, (_, i) => [
      String(200000 + i),
      {
        ...sample,
        id: 200000 + i,
        firstName:
          String.fromCharCode(65 + (i % 26)) + String.fromCharCode(97 + ((i * 7) % 26)) + 'na' + i,
        lastName: `Number ${i}`,
      },
    ]),
  );
  await backend.change({ patients: many });
  const page = await openAgenda();
  await page.getByRole('tab', { name: 'Patients' }).click();
  await page.getByTestId('select-patient').first().waitFor();
  page.on('pageerror', (e) => console.log('pageerror', String(e.stack).slice(0, 1500)));
  await page.evaluate(`
    window.tasks = [];
    new PerformanceObserver((l) => l.getEntries().forEach((e) => window.tasks.push(Math.round(e.duration)))).observe({ type: 'longtask' });
  `);
  const cdp = await page.context().newCDPSession(page);
  const heap = async () => {
    // Collecting first leaves only memory still in use. It is given in megabytes with one decimal:
    // 52,340,000 bytes become 52.3.
    await cdp.send('HeapProfiler.collectGarbage');
    return (
      Math.round(
        ((await cdp.send('Runtime.getHeapUsage')) as { usedSize: number }).usedSize / 1e5,
      ) / 10
    );
  };
  const out: unknown[] = [['start', await heap()]];
  await page.mouse.move(200, 500);
  const began = Date.now();
  let last = '';
  for (let i = 0; i < 4000 && Date.now() - began < 240000; i++) {
    await page.mouse.wheel(0, 3000);
    await page.waitForTimeout(16);
    if (i % 200 === 0) {
      const requests = (await backend.requests()).filter(
        ({ path }) => path === '/api/patients',
      ).length;
      // Reading empties the list, so a sample holds just the tasks since the one before.
      const tasks = (await page.evaluate('window.tasks.splice(0)')) as number[];
      out.push([
        i,
        Date.now() - began,
        requests,
        await heap(),
        tasks.length,
        Math.max(0, ...tasks),
      ]);
      // Two samples with the same number of requests end the scrolling, at turn 800 at the
      // earliest.
      if (String(requests) === last && i > 600) break;
      last = String(requests);
    }
  }
  // Drops what scrolling has left, so that the last entry tells of the search alone.
  await page.evaluate('window.tasks.splice(0)');
  await page.getByTestId('search-patient').pressSequentially('mar', { delay: 120 });
  await page.waitForTimeout(1500);
  out.push(['search', await page.evaluate('window.tasks')]);
  console.log(out.map((o) => JSON.stringify(o)).join('\n'));
}, 400000);
