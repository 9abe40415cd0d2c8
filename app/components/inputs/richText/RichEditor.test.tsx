import { act, render, screen } from '@testing-library/react-native';

import { RichEditor } from './RichEditor';

jest.mock('@/platform/htmlPage', () => ({ HtmlPage: jest.requireActual('react-native').View }));

test('what the editor starts with and what it hands back are both clean', async () => {
  const onChange = jest.fn();
  const hostile = '<p onclick="alert(1)">a<img src=x onerror=alert(1)></p>';
  render(<RichEditor content={hostile} placeholder={'"><script>'} onChange={onChange} />);
  const page = (await screen.findByTestId('rich-editor')).props;
  expect(page.html).toContain('><p>a</p></template>');
  expect(page.html).toContain('data-placeholder="&quot;>&lt;script>"');

  const send = (message: object) => act(() => page.onMessage(JSON.stringify(message)));
  send({ type: 'change', html: hostile });
  expect(onChange).toHaveBeenCalledWith('<p>a</p>');
  send({ type: 'height', height: 90 });
  expect(screen.getByTestId('rich-editor')).toHaveStyle({ height: 90 });
});
