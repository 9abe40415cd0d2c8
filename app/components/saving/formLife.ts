import { equal } from '@wry/equality';

/**
 * What a form remembers, from the first letter until the server has it. This table is all there is to know;
 * each function below is one step in it.
 *
 * | state   | began with                     | holds                                                         |
 * | ------- | ------------------------------ | ------------------------------------------------------------- |
 * | nothing | `NOTHING`: the server has it,  |                                                               |
 * |         | or it was given up             |                                                               |
 * | typed   | `type`                         | `changes`, and what stood there `before`                      |
 * | sending | `startSave`                    | the same, and from `send` on what may have arrived: `tries`,  |
 * |         |                                | for something new with how to find it: `sent`                 |
 * | failed  | `fail`, or found on the device | the same; what the server has refused has not arrived         |
 * |         | after the app had ended        |                                                               |
 *
 * Whoever goes leaves behind what `leave` or `leaveSheet` lets stay.
 */
export interface Memory<Values, Sent = unknown> {
  state: 'typed' | 'sending' | 'failed';
  /** What was typed over the form's beginning; of something new also what the form has chosen itself. */
  changes: Partial<Values>;
  /** What stood there when it was typed. */
  before: Partial<Values>;
  /** The changes that each try has sent, while nobody knows whether they have arrived. */
  tries: readonly Partial<Values>[];
  /** Says how to find something new that one of them may have made. */
  sent?: Sent;
}

// biome-ignore lint/suspicious/noExplicitAny: it is the beginning of any form's memory
export const NOTHING: Memory<any, any> = { state: 'typed', changes: {}, before: {}, tries: [] };

/** An emptied text is as good as none. */
export const isSameValue = (one: unknown, other: unknown) => equal(one ?? '', other ?? '');

export const hasChanges = ({ changes }: Memory<object>) => Object.keys(changes).length > 0;

export const isSending = ({ state }: Memory<object>) => state === 'sending';

const pick = <Values extends object>(values: Partial<Values>, names: readonly string[]) =>
  Object.fromEntries(
    Object.entries(values).filter(([name]) => names.includes(name)),
  ) as Partial<Values>;

/**
 * What a try changes on the server, or may have changed, is a change too when it is put back here. Something new
 * that was emptied is nothing.
 */
export function type<Values extends object, Sent>(
  memory: Memory<Values, Sent>,
  values: Values,
  { begin, isNew }: { begin: Values; isNew: boolean },
): Memory<Values, Sent> {
  const { tries, changes: known } = memory;
  const sent = [...tries, isSending(memory) ? known : {}];
  const typed = Object.keys(values).filter(
    (name) =>
      !isSameValue(values[name as keyof Values], begin[name as keyof Values]) ||
      (!isNew && sent.some((tried) => name in tried)),
  );
  const changes = isNew && typed.length > 0 ? { ...values } : pick(values, typed);
  if (equal(changes, known)) return memory;
  return { ...memory, changes, before: pick({ ...begin, ...memory.before }, typed) };
}

export const startSave = <Values, Sent>(memory: Memory<Values, Sent>): Memory<Values, Sent> => ({
  ...memory,
  state: 'sending',
});

/** Right before it leaves: what this try sends, whatever was typed since it began. */
export const send = <Values, Sent>(
  memory: Memory<Values, Sent>,
  changes: Partial<Values>,
  sent?: Sent,
): Memory<Values, Sent> => ({
  ...memory,
  tries: [...memory.tries, changes],
  sent: sent ?? memory.sent,
});

/** The user has agreed to replace what the record holds now: of what they have changed, and of nothing else. */
export const agree = <Values extends object, Sent>(
  memory: Memory<Values, Sent>,
  newest: Partial<Values>,
): Memory<Values, Sent> => ({
  ...memory,
  before: { ...memory.before, ...pick(newest, Object.keys(memory.changes)) },
});

export const fail = <Values, Sent>(
  memory: Memory<Values, Sent>,
  { tries, sent }: Pick<Memory<Values, Sent>, 'tries' | 'sent'>,
  isRefused: boolean,
): Memory<Values, Sent> => ({ ...memory, state: 'failed', ...(isRefused && { tries, sent }) });

/** With nothing typed there is nothing to come back to, whatever was sent before. */
export const leave = <Values, Sent>(memory: Memory<Values, Sent>): Memory<Values, Sent> =>
  memory.state === 'sending' || hasChanges(memory) ? memory : NOTHING;

/**
 * A sheet closes without a question. What was typed is found again, without what the form had chosen for that
 * moment. What may have arrived shows in the calendar: who closes that means something new the next time.
 */
export function leaveSheet<Values extends object, Sent>(
  memory: Memory<Values, Sent>,
): Memory<Values, Sent> {
  const { state, changes, before, tries } = memory;
  if (state === 'sending') return memory;
  if (tries.length > 0 || !hasChanges(memory)) return NOTHING;
  return { ...memory, state: 'typed', changes: pick(changes, Object.keys(before)) };
}
