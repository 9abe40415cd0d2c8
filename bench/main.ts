/*
 * Runs the measuring functions of the groups named as arguments, or of all groups, one after
 * another, and prints what each returns. An unknown name throws before anything is measured. A
 * missed goal does not stop the run: it shows as exit code 1 after the browser is closed.
 */
import { closeBrowser } from './browser';
import { measureBusyWeek, measureYear } from './calendar';
import { measureChat } from './chat';
import { measurePatients } from './patients';
import { measureLongEpisode, measureLongHistory } from './records';
import { printResults, type Result } from './results';
import { measureStarts } from './starts';
import { measureStories } from './stories';
import { measureVisits } from './visits';

const groups: Record<string, (() => Promise<Result[]>)[]> = {
  starts: [measureStarts],
  calendar: [measureBusyWeek, measureYear],
  visits: [measureVisits],
  patients: [measurePatients],
  chat: [measureChat],
  records: [measureLongEpisode, measureLongHistory],
  stories: [measureStories],
};

/** Measures the groups that the command names, or all. */
async function main(names: string[]) {
  const unknown = names.find((name) => !groups[name]);
  if (unknown) throw new Error(`Not "${unknown}" but one of: ${Object.keys(groups).join(', ')}`);
  let areMet = true;
  for (const name of names.length ? names : Object.keys(groups)) {
    // The measuring stands left of &&: with areMet first, one missed goal would skip all later
    // measurements.
    for (const measure of groups[name] ?? []) areMet = printResults(await measure()) && areMet;
  }
  await closeBrowser();
  if (!areMet) process.exitCode = 1;
}

main(process.argv.slice(2));
