/*
 * Writes all icon files anew from the drawings and prints the size of each.
 */
import { writeFileSync } from 'node:fs';
import { relative } from 'node:path';

import { iconFiles } from './output';

for (const { path, content } of iconFiles()) {
  writeFileSync(path, content);
  console.log(`${relative(process.cwd(), path)}  ${content.length} bytes`);
}
