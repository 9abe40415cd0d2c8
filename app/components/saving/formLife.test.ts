/*
 * Plays the life of a form as sequences of the steps in `formLife.ts`. Each row of the table
 * starts from `NOTHING`, hands the memory from step to step and compares what is left with what it
 * expects. The helpers build functions of the memory alone, so they can stand in a row beside the
 * plain `leave` or `startSave`.
 */
import {
  agree,
  fail,
  leave,
  leaveSheet,
  type Memory,
  NOTHING,
  send,
  startSave,
  type,
} from './formLife';

interface Reminder {
  title: string;
  day: string;
}

type Step = (memory: Memory<Reminder, string>) => Memory<Reminder, string>;

const begin: Reminder = { title: '', day: 'Monday' };
/**
 * `type` gets all values at once, so each of these is the whole form laid over its beginning, not
 * a further key press: `write({ day: 'Sunday' })` after `ann` also empties the title.
 */
const write =
  (values: Partial<Reminder>, isNew = false): Step =>
  (memory) =>
    type(memory, { ...begin, ...values }, { begin, isNew });

/** A save that gets as far as sending something, or not. */
const save =
  (end: 'refused' | 'lost' | 'not sent', sent?: string): Step =>
  (memory) => {
    const sending = startSave(memory);
    const tried = end === 'not sent' ? sending : send(sending, sending.changes, sent);
    // When refused, `fail` puts `tries` and `sent` back to what they were before this save. In the
    // row with several tries the refused one thus drops only its own entry, while the two lost
    // ones stay.
    return fail(tried, memory, end === 'refused');
  };

const ann = write({ title: 'Call Ann' });
const ben = write({ title: 'Call Ben' });
const emptied = write({});
/**
 * Of something new, one difference makes all values changes: `{ title: 'Call Ann', day: 'Monday'
 * }`.
 */
const newAnn = write({ title: 'Call Ann' }, true);
const newBen = write({ title: 'Call Ben' }, true);
const newEmptied = write({}, true);

test.each<[string, Step[], object]>([
  ['typed and put back', [ann, emptied, leave], NOTHING],
  ['refused and put back', [ann, save('refused'), emptied, leave], NOTHING],
  ['offline and put back', [ann, save('not sent'), emptied, leave], NOTHING],
  [
    'put back after a try that may have arrived: it has to be sent',
    [ann, save('lost'), emptied, leave],
    { changes: { title: '' }, tries: [{ title: 'Call Ann' }] },
  ],
  [
    'several tries without an answer: all are our own',
    [ann, save('lost'), ben, save('not sent'), save('lost'), save('refused')],
    { state: 'failed', tries: [{ title: 'Call Ann' }, { title: 'Call Ben' }] },
  ],
  [
    'put back while a try is under way: the last letters have to be sent too',
    [ann, startSave, emptied, (memory) => send(memory, { title: 'Call Ann' })],
    { changes: { title: '' }, tries: [{ title: 'Call Ann' }] },
  ],
  [
    'something new whose answer was lost, and which has become a record',
    [ann, save('lost', 'A'), ben],
    { changes: { title: 'Call Ben' }, tries: [{ title: 'Call Ann' }] },
  ],
  [
    "a colleague's text replaced on purpose",
    [ann, (memory) => agree(memory, { title: 'Call Cleo' }), ben],
    { changes: { title: 'Call Ben' }, before: { title: 'Call Cleo' } },
  ],
  [
    'only what was changed by then is replaced on purpose',
    [
      ann,
      (memory) => agree(memory, { title: 'Call Cleo', day: 'Friday' }),
      write({ day: 'Sunday' }),
    ],
    { before: { day: 'Monday' } },
  ],
  [
    'something new that was emptied and left',
    [newAnn, save('lost', 'A'), newEmptied, leave],
    NOTHING,
  ],
  [
    'something new that was emptied and written again',
    [newAnn, save('lost', 'A'), newEmptied, newBen, leave],
    { changes: { title: 'Call Ben', day: 'Monday' }, sent: 'A' },
  ],
  ['left while it is being saved', [ann, startSave, leave, leaveSheet], { state: 'sending' }],
  [
    'a new one in a sheet: the day was chosen by the form',
    [newAnn, leaveSheet],
    { changes: { title: 'Call Ann' } },
  ],
  [
    'refused in a sheet that was closed then',
    [ann, save('refused', 'A'), leaveSheet],
    { state: 'typed', changes: { title: 'Call Ann' } },
  ],
  [
    'without an answer in a sheet that was closed then',
    [ann, save('lost', 'A'), leaveSheet],
    NOTHING,
  ],
])('%s', (_, steps, expected) => {
  const memory = steps.reduce((known, step) => step(known), NOTHING as Memory<Reminder, string>);
  // `NOTHING` is compared as a whole, since a partial match would let a leftover `sent` pass.
  // Elsewhere only the named fields count, but each in full: a `day` left in `changes` fails the
  // first sheet row.
  expect(memory).toEqual(expected === NOTHING ? NOTHING : expect.objectContaining(expected));
});
