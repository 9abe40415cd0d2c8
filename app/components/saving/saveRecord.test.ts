/*
 * Saves a new record to a small server in memory, lets the first answer fail, and checks that two
 * further saves leave it there once. What `noteSent` was given last goes into the next save, which
 * is how that one can find a record that arrived unnoticed.
 */
import { type Sent, saveRecord } from './saveRecord';

interface Block {
  start: string;
  text?: string;
}

/** What the server has, and what becomes of the next request: its answer may be lost, or all of it. */
function openServer(blocks: Block[]) {
  const stored = [...blocks];
  const fate = { next: 'answered' as 'answered' | 'unanswered' | 'lost' };
  const reach = (change: () => void) => {
    const { next } = fate;
    fate.next = 'answered';
    // Both failures throw the same error, so the save can't tell whether the record was stored.
    // Each fate holds for one request.
    if (next !== 'lost') change();
    if (next !== 'answered') throw new Error('No answer');
  };
  let sent: Sent<Block> | undefined;
  const save = (block: Block) =>
    saveRecord(
      block,
      {
        sent,
        noteSent(next) {
          sent = next;
        },
      },
      {
        // An id is a place in the array. It stays valid because records are added at the end and
        // replaced where they are; the first one is 0, which must not pass for a missing id.
        findAlike: async ({ start }) =>
          [...stored.keys()].filter((id) => stored[id]?.start === start),
        async create(input) {
          reach(() => stored.push(input));
          return stored.length - 1;
        },
        change: async (id, input) => reach(() => stored.splice(id, 1, input)),
      },
    );
  return { stored, fate, save };
}

const nine = { start: '09:00' };
const ten = { start: '10:00' };
const titled = { start: '09:00', text: 'Dentist' };

test.each([
  ['arrived without an answer', [], 'unanswered', nine, [nine]],
  ['arrived, and was changed since', [], 'unanswered', ten, [ten]],
  ['never arrived', [], 'lost', nine, [nine]],
  ['never arrived, where another looks the same', [nine], 'lost', titled, [nine, titled]],
  ['arrived beside another that looks the same', [nine], 'unanswered', titled, [nine, titled]],
] as const)('a new record that %s is there once', async (_, before, next, second, after) => {
  const { stored, fate, save } = openServer([...before]);
  fate.next = next;
  await expect(save(nine)).rejects.toThrow();
  // Also where the second try has no answer either.
  fate.next = 'unanswered';
  await save(second).catch(() => undefined);
  await save(second);
  expect(stored).toEqual(after);
});
