import { closeBrowser } from './browser';
import { measureBusyWeek, measureYear } from './calendar';
import { printResults } from './results';
import { measureStarts } from './starts';

async function main() {
  const starts = await measureStarts();
  const results = [...starts, ...(await measureBusyWeek()), ...(await measureYear())];
  await closeBrowser();
  if (!printResults(results)) process.exitCode = 1;
}

main();
