export interface Result {
  name: string;
  value: number;
  /** The most that it may be. */
  goal: number;
  unit?: string;
}

const number = (value: number) => value.toFixed(value < 1 ? 2 : value < 20 ? 1 : 0);

/** Prints a line for each goal; gives whether all are met. */
export function printResults(results: Result[]): boolean {
  for (const { name, value, goal, unit = '' } of results) {
    const mark = value <= goal ? 'met   ' : 'missed';
    console.log(`${mark}  ${name}: ${number(value)}${unit} (at most ${number(goal)}${unit})`);
  }
  return results.every(({ value, goal }) => value <= goal);
}
