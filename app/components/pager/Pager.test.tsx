/*
 * Drives a Pager of nine pages with made-up layout and scroll events, since nothing scrolls by
 * itself here. The cases compare the pages reported as selected, and those still drawn at the end,
 * with what each movement should leave.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';

import { Pager, type PagerHandle } from './Pager';

const WIDTH = 400;
const pager = createRef<PagerHandle>();
const onPageSelected = jest.fn();
const onPageScroll = jest.fn();
const scroller = () => screen.UNSAFE_getByType(ScrollView);

function scrollTo(...pages: number[]) {
  for (const page of pages) {
    fireEvent.scroll(scroller(), {
      nativeEvent: { contentOffset: { x: page * WIDTH }, layoutMeasurement: { width: WIDTH } },
    });
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(
    <Pager
      ref={pager}
      count={9}
      initialPage={2}
      onPageSelected={onPageSelected}
      onPageScroll={onPageScroll}
      renderPage={(position) => <Text>{`page ${position}`}</Text>}
    />,
  );
  // The order matters: the layout sets the width, and the content size then marks the pages as
  // placed in it. Until both have happened the pager ignores scroll events.
  fireEvent(scroller(), 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  fireEvent(scroller(), 'contentSizeChange', 9 * WIDTH, 300);
});

// In the stopped turn, `setPage(6)` reports 6 at once, and resting on 4 is reported only when the
// timer runs out. The leading 2 is the initial page.
test.each([
  ['a swipe', () => scrollTo(2.3, 2.8, 3, 3), [2, 3]],
  ['a swipe that falls back', () => scrollTo(2.3, 2.7, 2.2, 2), [2]],
  ['a turn over several pages', () => [pager.current?.setPage(6), scrollTo(3, 4, 5.5, 6)], [2, 6]],
  ['a turn stopped half way', () => [pager.current?.setPage(6), scrollTo(3, 4)], [2, 6, 4]],
  [
    'a jump beyond the end',
    () => [pager.current?.setPageWithoutAnimation(20), scrollTo(8)],
    [2, 8],
  ],
])('%s tells each selected page once', (_, move, selected) => {
  act(() => void move());
  act(() => void jest.runAllTimers());
  expect(onPageSelected.mock.calls.flat()).toEqual(selected);
  const last = selected.at(-1) ?? 0;
  // After the jump to 8 this leaves 7 and 8, as there is no page 9.
  const near = [last - 1, last, last + 1].filter((page) => page < 9);
  const drawn = screen.getAllByText(/page/, { includeHiddenElements: true });
  expect(drawn.map(({ props }) => props.children)).toEqual(near.map((page) => `page ${page}`));
});

test('the way to the next page ends exactly on it', () => {
  // At a width of 400, 2.999 is 0.4 points short of page 3, less than the one point that counts as
  // rest.
  scrollTo(2.25, 2.999);
  expect(onPageScroll.mock.calls.flat()).toEqual([
    { position: 2, offset: 0.25 },
    { position: 3, offset: 0 },
  ]);
});
