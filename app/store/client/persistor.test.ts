/*
 * Checks what the persistor restores from the device's copy and when it writes one. A store in
 * memory stands for the device and records its writes, and the cache is a real one. Time is faked,
 * so the quiet time passes only when a test moves it.
 */
import { gql } from '../document';
import { createCache } from './cache';
import { createPersistor } from './persistor';

jest.useFakeTimers();

function openStore(initial?: string) {
  const texts = new Map(initial === undefined ? [] : [['apollo-cache-persist', initial]]);
  // `Map.set` returns the map, so this gives true, as a write that succeeded.
  const set = jest.fn((key: string, text: string) => Boolean(texts.set(key, text)));
  return {
    getKeys: () => [...texts.keys()],
    getText: (key: string) => texts.get(key),
    set,
    clearAll: () => texts.clear(),
  };
}

const root = (fields: object) => ({ ROOT_QUERY: { __typename: 'Query', ...fields } });

function restoreOver(defaults: object, stored?: string) {
  const cache = createCache();
  // The defaults are in the cache before the restoring, in the same order as at a real start.
  cache.restore(root(defaults));
  const persistor = createPersistor(cache, openStore(stored));
  try {
    persistor.restore();
  } catch {
    // The start goes on with what the cache has.
  }
  return cache.extract();
}

// In each case `readSnapshot` gives undefined, so `restore` returns before it touches the cache.
// One bad record, such as the null patient, is enough to refuse the whole copy, even though its
// root is fine.
test.each([
  ['nothing', undefined],
  ['half a text', '{"ROOT_QUERY":{"countryCo'],
  ['another kind of data', '[1]'],
  ['a record that is none', '{"ROOT_QUERY":{"countryCode":"pl"},"Patient:1":null}'],
  ['no root', '{"Patient:1":{"id":1}}'],
])('a start with %s stored keeps the defaults', (_, stored) => {
  expect(restoreOver({ countryCode: 'es' }, stored)).toEqual(root({ countryCode: 'es' }));
});

test('the stored values win, and a field that they lack keeps its default', () => {
  const stored = JSON.stringify({ ...root({ countryCode: 'pl' }), 'Patient:1': { id: 1 } });
  expect(restoreOver({ countryCode: 'es', doctorId: '' }, stored)).toEqual({
    ...root({ countryCode: 'pl', doctorId: '' }),
    'Patient:1': { id: 1 },
  });
});

test('a burst of changes is one write, and leaving the app writes at once', () => {
  const cache = createCache();
  const store = openStore();
  const persistor = createPersistor(cache, store);
  for (const id of [1, 2, 3]) {
    cache.writeQuery({ query: gql`query { doctorId }`, data: { doctorId: id } });
    // Each change starts the 1500 ms anew. After three rounds 600 ms have gone by, but only 200
    // since the last change.
    jest.advanceTimersByTime(200);
  }
  expect(store.set).not.toHaveBeenCalled();
  persistor.flush();
  // The first flush has cleared the timer, so this one writes nothing, and no timer is left to run
  // below.
  persistor.flush();
  jest.runAllTimers();
  expect(store.set).toHaveBeenCalledTimes(1);
  expect(store.getText('apollo-cache-persist')).toContain('"doctorId":3');
});

test('answers beyond measure are left out; what the user chose is kept', () => {
  const cache = createCache();
  const store = openStore();
  // Five million characters are more than the four million that a snapshot may have, so the
  // answers go. `dismissedIds` stays, because a list of plain texts doesn't count as an answer.
  const patients = { ids: [1], notes: 'x'.repeat(5_000_000) };
  cache.restore(root({ countryCode: 'pl', dismissedIds: ['7'], getPatientsList: patients }));
  createPersistor(cache, store).write();
  expect(JSON.parse(store.getText('apollo-cache-persist') ?? '')).toEqual(
    root({ countryCode: 'pl', dismissedIds: ['7'] }),
  );
});
