import { equal } from '@wry/equality';

import type { Attempt } from './attempt';

type Id = number | string;

/** Something new that was sent and may have arrived, since no answer came. */
export interface Sent<Input> {
  input: Input;
  /** What looked like it before. */
  before: readonly Id[];
  /** Once it was found. */
  id?: Id;
}

interface Saved<Input, Key extends Id> {
  /** Of one that is changed, not new. */
  id?: Key;
  /** Those on the server that look like it. */
  findAlike: (input: Input) => Promise<readonly Key[]>;
  create: (input: Input) => Promise<Key | undefined>;
  change: (id: Key, input: Input) => Promise<unknown>;
}

/** Only what wasn't there before can be ours. */
export async function findArrived<Input, Key extends Id>(
  { input, before, id }: Sent<Input>,
  findAlike: Saved<Input, Key>['findAlike'],
) {
  return (id as Key) ?? (await findAlike(input)).find((each) => !before.includes(each));
}

/**
 * Brings a new or changed record to the server and gives its id. Where an earlier try to create it has arrived
 * without an answer, that one is changed if need be: sent again, it would be there twice.
 */
export async function saveRecord<Input, Key extends Id>(
  input: Input,
  { sent, noteSent }: Pick<Attempt<unknown, Sent<Input>>, 'sent' | 'noteSent'>,
  { id: ownId, findAlike, create, change }: Saved<Input, Key>,
): Promise<Key | undefined> {
  if (ownId !== undefined) {
    noteSent();
    await change(ownId, input);
    return ownId;
  }
  const id = sent && (await findArrived(sent, findAlike));
  if (id === undefined) {
    const before = await findAlike(input);
    noteSent({ input, before });
    const created = await create(input);
    noteSent({ input, before, id: created });
    return created;
  }
  // A change whose answer got lost too is sent again in any case.
  if (sent?.id !== undefined || !equal(sent?.input, input)) {
    noteSent({ input, before: [], id });
    await change(id, input);
  }
  return id;
}
