import { act, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { useContext, useEffect } from 'react';

import { ModalWindow } from '@/design-system/ModalWindow';
import { QvText } from '@/design-system/QvText';

import { BottomSheets } from './BottomSheets';
import { SHEETS_IDS, type SheetId } from './ids';
import { addFrame, dropOpenSheets, openSheetsAtom, removeSheet, startClosing } from './openSheets';
import { registerSheets } from './registry';
import { SheetKeyContext } from './SheetLayer';
import { hideBottomSheet, showBottomSheet } from './show';

const { BLOCK, HOLIDAY, REMINDER } = SHEETS_IDS;
const SLIDE = 200;

/** Takes its time to slide out, like the real frame. */
function Sheet({ sheetId, payload }: { sheetId: SheetId; payload?: object }) {
  const key = useContext(SheetKeyContext) ?? 0;
  // addFrame returns its own cleanup, which the effect hands on: the frame and the closing mark go
  // when the sheet unmounts.
  useEffect(
    () =>
      addFrame(key, () => {
        // Marks the key before the wait, so that openSheet holds back new sheets; one put on top
        // now would be cut off together with this one.
        startClosing(key);
        setTimeout(() => removeSheet(key), SLIDE);
      }),
    [key],
  );
  return (
    <QvText>
      {sheetId} {(payload as { id?: number } | undefined)?.id}
    </QvText>
  );
}

/**
 * The async variant also lets promises settle, so pass(0) is enough for a loaded sheet to open.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const openIds = () =>
  getDefaultStore()
    .get(openSheetsAtom)
    .map(({ sheetId }) => sheetId);
const shown = () => screen.queryAllByText(/./).map(({ children }) => children.join(''));

beforeEach(() => {
  jest.useFakeTimers();
  registerSheets({ [BLOCK]: async () => Sheet, [HOLIDAY]: async () => Sheet });
  render(<BottomSheets />);
});

afterEach(async () => {
  act(dropOpenSheets);
  jest.useRealTimers();
});

test('a sheet opens after its delay, with its payload, and takes a new one while open', async () => {
  showBottomSheet({ sheetId: BLOCK, payload: { id: 1 }, delay: 1300 });
  await pass(1299);
  expect(shown()).toEqual([]);
  await pass(1);
  expect(shown()).toEqual(['BLOCK 1']);

  showBottomSheet({ sheetId: BLOCK, payload: { id: 2 } });
  await pass(0);
  expect(shown()).toEqual(['BLOCK 2']);
});

test('on an iPhone a sheet waits until the modal window above it has gone', async () => {
  const { rerender } = render(<ModalWindow visible />);
  showBottomSheet({ sheetId: BLOCK, payload: { id: 1 } });
  await pass(1000);
  rerender(<ModalWindow visible={false} />);
  await pass(500);
  // Reads the store, because screen now stands for the second render, which has no BottomSheets in
  // it.
  expect(openIds()).toEqual([]);
  await pass(100);
  expect(openIds()).toEqual([BLOCK]);
});

test('hiding ends when the sheet is gone, and at once when none is open', async () => {
  const ended = jest.fn();
  showBottomSheet({ sheetId: BLOCK });
  await pass(0);
  hideBottomSheet(BLOCK).then(ended);
  await pass(SLIDE - 1);
  expect(ended).not.toHaveBeenCalled();
  await pass(1);
  expect(ended).toHaveBeenCalledTimes(1);
  await hideBottomSheet(BLOCK);
});

test('a sheet shown while another slides out outlives it', async () => {
  showBottomSheet({ sheetId: BLOCK, payload: { id: 1 } });
  await pass(0);
  hideBottomSheet(BLOCK);
  showBottomSheet({ sheetId: HOLIDAY, payload: { id: 2 } as never });
  // HOLIDAY is added only after BLOCK has left the list at 200 ms, so removing BLOCK can't take it
  // along.
  await pass(SLIDE);
  expect(shown()).toEqual(['HOLIDAY 2']);
});

test('a sheet that is closed and opened again at once is a new one, which no late end of the old one touches', async () => {
  showBottomSheet({ sheetId: BLOCK, payload: { id: 1 } });
  await pass(0);
  const [old] = getDefaultStore().get(openSheetsAtom);
  const hidden = jest.fn();
  hideBottomSheet(BLOCK).then(hidden);
  showBottomSheet({ sheetId: BLOCK, payload: { id: 2 } });
  await pass(SLIDE);
  expect(hidden).toHaveBeenCalled();
  // The old key is no longer in the list, so removeSheet returns the list unchanged; the reopened
  // sheet has a higher key.
  act(() => removeSheet(old?.key ?? 0));
  expect(shown()).toEqual(['BLOCK 2']);
  hideBottomSheet(BLOCK);
  await pass(SLIDE);
  expect(shown()).toEqual([]);
});

test('dropped sheets are gone, one that closes or has yet to open too, and the next one opens', async () => {
  showBottomSheet({ sheetId: BLOCK });
  showBottomSheet({ sheetId: HOLIDAY });
  await pass(0);
  hideBottomSheet(HOLIDAY);
  showBottomSheet({ sheetId: HOLIDAY, delay: 100 });
  // Raises the session count, so the HOLIDAY due at 100 ms finds that its session is over and
  // stays away.
  act(dropOpenSheets);
  await pass(100);
  expect(shown()).toEqual([]);
  showBottomSheet({ sheetId: BLOCK, payload: { id: 1 } });
  await pass(0);
  expect(shown()).toEqual(['BLOCK 1']);
});

test('an id without a component shows nothing; one that fails to load can be tried again', async () => {
  showBottomSheet({ sheetId: SHEETS_IDS.APPOINTMENT });
  // A failed load isn't remembered in the registry, so the second request calls the loader again
  // and gets the component.
  registerSheets({
    [REMINDER]: jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(Sheet),
  });
  jest.spyOn(console, 'error').mockImplementation();
  showBottomSheet({ sheetId: REMINDER });
  await pass(0);
  expect(shown()).toEqual([]);
  showBottomSheet({ sheetId: REMINDER, payload: { id: 3 } });
  await pass(0);
  expect(shown()).toEqual(['REMINDER 3']);
});
