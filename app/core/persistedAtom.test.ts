/*
 * Puts raw text into the device's storage, builds a setting over the same key and checks what
 * `load` settles on. Each test writes 'view' first, so none depends on what another left there.
 */
import { getDefaultStore } from 'jotai';

import { keyValue } from '@/platform/keyValue';

import { persistedAtom } from './persistedAtom';

const store = getDefaultStore();

test.each([
  ['a stored value replaces the initial one', '"week"', 'week'],
  ['an unreadable one counts as never stored', '{week', 'agenda'],
  ['so does one of another kind', 'null', 'agenda'],
])('%s', async (_, stored, value) => {
  await keyValue.setItem('view', stored);
  expect(await persistedAtom('view', 'agenda').load()).toBe(value);
});

test('what is written before the device has answered wins and is kept', async () => {
  await keyValue.setItem('view', '"week"');
  const setting = persistedAtom('view', 'agenda');
  // Nothing was awaited since `persistedAtom` began its read, so this write comes first and the
  // stored 'week' is ignored when it arrives.
  store.set(setting.atom, 'day');
  expect(await setting.load()).toBe('day');
  // A second setting over the same key reads the storage afresh, which shows that 'day' was kept.
  expect(await persistedAtom('view', 'agenda').load()).toBe('day');
});
