/*
 * Checks what `useSavedForm` remembers, locks, sends and gives back, mostly through a small note
 * form in a real native stack. `send` stays pending until a test calls `answer`, so a test can
 * leave, reopen or type while a save is under way. Alerts are mocked, and `press` plays the user's
 * choice by calling a button's handler. Two tests work without the screens: one on the form memory
 * alone, one on how `withOthers` merges a record.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { forgetDoctor } from '@/core/forgetting';
import { RefusedError } from '@/core/logger';
import { hasUnsavedTexts } from '@/core/unsavedTexts';
import { Form } from '@/design-system/forms/Form';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { navigationRef, openScreenWithPush, popScreen } from '@/navigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { showAlert } from '@/platform/alert';

import type { Attempt } from './attempt';
import { type as typeText } from './formLife';
import { formAbout, openMemory } from './formMemory';
import { withOthers } from './othersChange';
import { SaveLink } from './SaveLink';
import { useSavedForm } from './useSavedForm';

jest.mock('@/analytics', () => ({ trackOpenScreen: jest.fn(), trackEvent: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const FORM = 'MOBILE_QUICK_ASSISTANCE_MODAL';
const note = formAbout<{ text: string }>('note');
/**
 * Belongs to the latest `send`: called with an error it rejects that save, without one it resolves
 * it.
 */
let answer: (failure?: Error) => void;
const send = jest.fn(
  (_values: object, { noteSent }: Attempt<{ text: string }>) =>
    new Promise<void>((resolve, reject) => {
      noteSent();
      answer = (failure) => (failure ? reject(failure) : resolve());
    }),
);

/**
 * The token is what the note is about, so Ana's and Eva's forms have separate memories although
 * they share one screen.
 */
function NoteForm({ route }: { route: { params: { token: string } } }) {
  const { token } = route.params;
  const close = useCloseScreen();
  const { form } = useSavedForm({
    about: note(token),
    place: { screenId: FORM, params: { token } },
    start: { text: '' },
    send,
    onSaved: () => close(),
  });
  return (
    <Form form={form}>
      <FormInputField name="text" testID={`text-${token}`} />
      <SaveLink testID={`save-${token}`} />
    </Form>
  );
}

const Stack = createNativeStackNavigator();
const step = (go: () => void) =>
  act(async () => {
    go();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
const open = (token: string) => step(() => openScreenWithPush(FORM, { token }));
const type = (token: string, text: string) =>
  step(() => fireEvent.changeText(screen.getByTestId(`text-${token}`), text));
/**
 * Presses twice within one step, so the tests that count calls of `send` also show that the second
 * press is dropped.
 */
const save = (token: string) =>
  step(() => {
    const link = screen.getByTestId(`save-${token}`);
    fireEvent.press(link);
    fireEvent.press(link);
  });
/**
 * Takes the buttons from the third argument of the latest alert, counted from 0. Without an alert
 * or such a button it does nothing.
 */
const press = (button: number) =>
  step(() => (jest.mocked(showAlert).mock.lastCall?.[2] ?? [])[button]?.onPress?.());

// Clearing the mocks empties their calls but keeps the implementation of `send`, so
// `mock.calls[0]` is the first save of the running test.
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.clearAllMocks();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="calendarScreen">{() => null}</Stack.Screen>
        <Stack.Screen name={FORM} component={NoteForm as never} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

// Text that is typed and removed again equals the start value '', so leaving asks nothing. With
// 'Typed' in the field the form stays until the second button gives the text up.
test('a form asks before a text is lost, and only then', async () => {
  await open('Ana');
  await type('Ana', 'Typed');
  await type('Ana', '');
  await step(popScreen);
  expect(showAlert).not.toHaveBeenCalled();

  await open('Ana');
  await type('Ana', 'Typed');
  await step(popScreen);
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('Typed');
  await press(1);
  await open('Ana');
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('');
});

// The form that started the save is gone when the answer comes. The one opened later shows
// 'Typed', ignores further typing, has no save link, and is closed by the answer to the first
// form's save.
test('a save is found by whoever opens the form again, locks it, and closes it there', async () => {
  await open('Ana');
  await type('Ana', 'Typed');
  await save('Ana');
  await step(popScreen);
  await open('Eva');
  expect(screen.getByTestId('text-Eva')).toHaveDisplayValue('');
  await step(popScreen);

  await open('Ana');
  await type('Ana', 'Typed since');
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('Typed');
  expect(screen.queryByTestId('save-Ana')).toBeNull();
  await step(() => answer());
  expect(screen.queryByTestId('text-Ana')).toBeNull();
  expect(send).toHaveBeenCalledTimes(1);
  await open('Ana');
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('');
});

// The columns are what is stored, what gets added, and how many questions are asked. With 'Nuts'
// stored, as the form began, 'Typed' is written and a second pass adds 'Typed to the end'. With
// 'Milk' stored, the first pass stops at the question before writing, so after the answer just the
// last words are added.
test.each([
  ['alone', ['Nuts'], ['Typed', 'Typed to the end'], 0],
  ['after a question about what a colleague has written', ['Milk'], ['Typed to the end'], 1],
])(
  'the last words of a long text arrive though the save is under way, %s',
  async (_, stored, saved, questions) => {
    const record = [...stored];
    const { result } = await renderHook(() =>
      useSavedForm({
        about: formAbout<{ text: string }>(`long ${questions}`, { isKept: true })(),
        place: { screenId: FORM, params: { token: '' } },
        start: { text: 'Nuts' },
        async send(_values, attempt) {
          // Changes the field in the middle of the first pass, as an editor does that hands over
          // its text late.
          if (attempt.changes.text === 'Typed') {
            result.current.form.setValue('text', 'Typed to the end');
          }
          const ours = withOthers(attempt, { text: record.at(-1) ?? '' });
          // Comes after the merge, which may throw to ask the user: an attempt that has written
          // nothing is then not noted as sent.
          attempt.noteSent();
          record.push(ours.text ?? '');
        },
        onSaved: () => undefined,
      }),
    );
    await act(() => result.current.save({ text: 'Typed' }));
    expect(showAlert).toHaveBeenCalledTimes(questions);
    if (questions) await press(1);
    expect(record).toEqual([...stored, ...saved]);
  },
);

// 'Typed' differs from the start value '' and counts as unsaved once flushed; going back to '' has
// to remove it again, or the emptied text would still be reported.
test('a long text that was emptied is no longer kept, whether the app ends or not', async () => {
  const memory = openMemory(formAbout<{ text: string }>('emptied', { isKept: true })());
  for (const text of ['Typed', '']) {
    memory.take((known) => typeText(known, { text }, { begin: { text: '' }, isNew: false }));
    memory.flush();
    expect(hasUnsavedTexts()).toBe(text !== '');
  }
});

test('a failed save brings back a form that was left, but never to another doctor', async () => {
  await open('Ana');
  await type('Ana', 'Typed');
  await save('Ana');
  await step(popScreen);
  await step(() => answer(new Error('Refused')));
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('Typed');

  await save('Ana');
  await step(popScreen);
  await step(forgetDoctor);
  // Even a note that arrives after the change of doctor must leave nothing behind, as the empty
  // field at the end shows.
  send.mock.lastCall?.[1].noteSent('for the first doctor');
  await step(() => answer(new Error('Refused')));
  expect(screen.queryByTestId('text-Ana')).toBeNull();
  await open('Ana');
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('');
});

// The fake clock also advances by itself, since `step` waits for a timer of 20 ms that would
// otherwise never fire.
test('a save without an answer gives the form back, which neither a late answer empties nor the next try forgets', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  await open('Ana');
  await type('Ana', 'Typed');
  await save('Ana');
  send.mock.calls[0]?.[1].noteSent('first');
  // After a minute without an answer the attempt is over: its `noteSent` throws and the form takes
  // text again.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(() => send.mock.calls[0]?.[1].noteSent('too late')).toThrow();
  await type('Ana', 'Typed since');
  // Resolves the first save, which has been given up by now, so it may neither close the form nor
  // clear 'Typed since'.
  await step(() => answer());
  expect(screen.getByTestId('text-Ana')).toHaveDisplayValue('Typed since');
  await save('Ana');
  // The new attempt still knows what the first one noted, so `send` can take into account that it
  // may have arrived.
  expect(send.mock.calls[1]).toMatchObject([{ text: 'Typed since' }, { sent: 'first' }]);
  await step(() => answer());
  expect(screen.queryByTestId('text-Ana')).toBeNull();
  jest.useRealTimers();
});

// After a network failure 'Typed' may be on the server, so going back to '' is still a change that
// has to be sent, and leaving asks. A refusal leaves no such doubt: '' equals the start value
// again and nothing is asked.
test.each([
  ['had no answer', new Error('Network request failed'), 1],
  ['was refused', new RefusedError('Refused', '', 400), 0],
])('a text that is put back after a save that %s', async (_, failure, questions) => {
  await open('Ana');
  await type('Ana', 'Typed');
  await save('Ana');
  await step(() => answer(failure));
  await type('Ana', '');
  await step(popScreen);
  expect(showAlert).toHaveBeenCalledTimes(questions);
  if (questions === 0) return;
  await save('Ana');
  // The earlier text travels along in `tries`, beside the change back to ''.
  expect(send.mock.lastCall?.[1]).toMatchObject({
    changes: { text: '' },
    tries: [{ text: 'Typed' }],
  });
  await step(() => answer());
});

interface Notes {
  notes: string;
  city: string;
}

// The columns are our changes, the newest record, and what may be sent. A change goes through when
// the server still holds the value from before, one of our tries, or the same choice: 'Bonn' may
// replace 'Ulm', which we had tried. It asks when someone else's value is there, as with 'Bonn'
// against 'Rome'. A field put back to its old value gives way instead: '' against 'Rome' sends
// nothing.
test.each<[string, Partial<Notes>, Notes, Partial<Notes> | 'asks']>([
  ['nobody else wrote', { notes: 'Milk' }, { notes: 'Nuts', city: '' }, { notes: 'Milk' }],
  ['another field was written', { notes: '' }, { notes: 'Nuts', city: 'Rome' }, { notes: '' }],
  ['both wrote a text', { notes: 'Milk' }, { notes: 'Latex', city: '' }, 'asks'],
  ['a text was emptied elsewhere', { notes: 'Milk' }, { notes: '', city: '' }, 'asks'],
  ['both chose the same', { city: 'Rome' }, { notes: '', city: 'Rome' }, { city: 'Rome' }],
  ['both chose', { city: 'Bonn' }, { notes: '', city: 'Rome' }, 'asks'],
  ['a text was put back and another is there', { city: '' }, { notes: 'Nuts', city: 'Rome' }, {}],
  [
    'a text was put back and a try is there',
    { city: '' },
    { notes: '', city: 'Ulm' },
    { city: '' },
  ],
  ['an earlier try had arrived', { city: 'Bonn' }, { notes: '', city: 'Ulm' }, { city: 'Bonn' }],
])('a whole record is saved where %s', (_, changes, newest, expected) => {
  const attempt = {
    changes,
    before: { notes: 'Nuts', city: '' },
    tries: [{ city: 'Ulm' }, { city: 'Bonn' }],
    accept: jest.fn(),
  };
  const merge = () => withOthers<Notes>(attempt, newest);
  if (expected === 'asks') expect(merge).toThrow();
  else expect(merge()).toEqual(expected);
});
