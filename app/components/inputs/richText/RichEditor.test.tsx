/*
 * Tests the editor and its tools with the page replaced by a mock that hands its props to a View.
 * The tests play the page's part: they call onMessage with JSON strings and onEnd, then look at
 * the page's new props, at onChange, or at what mockPost was sent. One follows a page that ends
 * and is built anew, the other the messages in both directions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { View } from 'react-native';

import type { HtmlPageProps } from '@/platform/htmlPage.types';

import { RichEditor } from './RichEditor';
import { RichTextTools } from './tools/RichTextTools';

const mockPost = jest.fn();

function MockHtmlPage({ ref, ...props }: HtmlPageProps) {
  // Stands in for the page's own handle, so that whatever is posted to the page lands in mockPost.
  useImperativeHandle(ref, () => ({ postMessage: mockPost }));
  return <View {...props} />;
}

jest.mock('editor-script', () => '', { virtual: true });
// Jest moves these calls above the imports and lets a factory use outer names only if they begin
// with "mock", in either case.
jest.mock('@/platform/htmlPage', () => ({ HtmlPage: MockHtmlPage }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a page that the system has ended comes back with the last letter typed', async () => {
  const onChange = jest.fn();
  render(<RichEditor content="first" onChange={onChange} testID="text" />);
  const { props } = await screen.findByTestId('text');
  const change = { type: 'change', html: '<p>first and las</p>' };
  act(() => props.onMessage(JSON.stringify(change)));
  act(() => props.onEnd());
  const { html } = screen.getByTestId('text').props;
  expect(html).toContain('"edited":"\\u003cp>first and las');
  expect(html).toContain('"content":"first"');
  // What is told once more of the old page doesn't end the new one.
  act(() => props.onEnd());
  // These props still belong to the old page. The same html string shows that no further page was
  // made.
  expect(screen.getByTestId('text').props.html).toBe(html);
});

test('on phones the text and its tools reach each other through messages', async () => {
  const onChange = jest.fn();
  render(
    <>
      <RichEditor content="</script><p>a</p>" onChange={onChange} />
      <RichTextTools />
    </>,
  );
  const page = (await screen.findByTestId('rich-editor')).props;
  expect(page.html).toContain('"content":"\\u003c/script>\\u003cp>a');
  const send = (message: object) => act(() => page.onMessage(JSON.stringify(message)));
  send({ type: 'change', html: '<p>b</p>' });
  expect(onChange).toHaveBeenCalledWith('<p>b</p>');
  send({ type: 'height', height: 90 });
  expect(screen.getByTestId('rich-editor')).toHaveStyle({ height: 90 });

  // Without a focus message there are no tools to find.
  expect(screen.queryByTestId('tool-bold')).toBeNull();
  send({ type: 'focus' });
  send({ type: 'tools', values: { bold: true } });
  expect(await screen.findByTestId('tool-bold')).toBeSelected();
  // The values sent name only bold, so undo counts as unavailable.
  expect(screen.getByTestId('tool-undo')).toBeDisabled();
  fireEvent.press(screen.getByTestId('tool-bold'));
  expect(mockPost).toHaveBeenLastCalledWith('{"tool":"bold"}');

  // A text about to be linked loses the focus to the address.
  fireEvent.press(screen.getByTestId('tool-link'));
  // The address takes the focus before the page reports its blur, and the tools must outlast that
  // blur for the address to be used.
  fireEvent(screen.getByTestId('tool-address'), 'focus');
  send({ type: 'blur' });
  fireEvent.changeText(screen.getByTestId('tool-address'), 'example.com/a');
  fireEvent.press(screen.getByTestId('use-address'));
  expect(mockPost).toHaveBeenLastCalledWith('{"tool":"link","value":"https://example.com/a"}');
});
