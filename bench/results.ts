export interface Result {
  name: string;
  value: number;
  /** The most that it may be. */
  goal: number;
  unit?: string;
}

/** What a press shows must be there before the user notices a delay. */
export const atOnce = (name: string, value: number): Result => ({
  name,
  value,
  goal: 50,
  unit: ' ms',
});

/** A page that is busy for longer than this answers late. */
export const longestTask = (name: string, value: number): Result =>
  atOnce(`${name}: longest task`, value);

/** The second half of a long way must not hold more than the first. */
export const memoryGrowth = (name: string, value: number, goal = 1.1): Result => ({
  name: `${name}: memory after it to half-way`,
  value,
  goal,
});

const number = (value: number) => value.toFixed(value < 1 ? 2 : value < 20 ? 1 : 0);

/** Prints a line for each goal; gives whether all are met. */
export function printResults(results: Result[]): boolean {
  for (const { name, value, goal, unit = '' } of results) {
    const mark = value <= goal ? 'met   ' : 'missed';
    console.log(`${mark}  ${name}: ${number(value)}${unit} (at most ${number(goal)}${unit})`);
  }
  return results.every(({ value, goal }) => value <= goal);
}
