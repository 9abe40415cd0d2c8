/*
 * Compares the plan's keys with the file names in `categories`, then loads each entry to see that
 * it is the module of that name.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { TrackingPlan } from '.';

test('each category file is in the plan, under its own key', async () => {
  const files = readdirSync(join(__dirname, 'categories')).map((file) => file.replace('.ts', ''));
  expect(Object.keys(TrackingPlan).sort()).toEqual(files.sort());
  for (const [key, load] of Object.entries(TrackingPlan)) {
    // The key stands on both sides so that a failure names the category.
    expect([key, await load()]).toEqual([key, require(`./categories/${key}`)]);
  }
});
