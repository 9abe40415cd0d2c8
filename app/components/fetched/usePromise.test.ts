import { act, renderHook } from '@testing-library/react-native';

import { usePromise } from './usePromise';

test('the newest question counts, whichever answer comes last; a failure keeps what is there', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  let resolve: (answer: string) => void = () => undefined;
  const late = new Promise<string>((answer) => {
    resolve = answer;
  });
  const load = jest.fn(async (id: number) => (id === 1 ? late : 'second'));
  const { result, rerender } = await renderHook(
    ({ id }: { id: number }) => usePromise(() => load(id), { id }),
    { initialProps: { id: 1 } },
  );
  await rerender({ id: 2 });
  await rerender({ id: 2 });
  await act(async () => resolve('first'));
  expect(result.current).toMatchObject({ data: 'second', loading: false });
  expect(load).toHaveBeenCalledTimes(2);

  load.mockRejectedValueOnce(new Error('lost'));
  await act(() => result.current.refetch());
  expect(result.current).toMatchObject({ data: 'second', error: new Error('lost') });
});
