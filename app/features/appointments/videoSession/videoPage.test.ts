import { getSignInScript, isDisconnected } from './videoPage';

test('the page is signed in by two cookies, which no token can turn into a script', () => {
  const cookies: string[] = [];
  const document = {
    set cookie(cookie: string) {
      cookies.push(cookie);
    },
  };
  const run = (accessToken: string) =>
    new Function('document', getSignInScript({ tokenType: 'Bearer', accessToken }))(document);
  run('abc.D-_1');
  run('"; alert(1); "');
  expect(cookies).toEqual([
    'vintaAuth=bearer%20abc.D-_1',
    'mkplAuth=bearer%20abc.D-_1',
    'vintaAuth=bearer%20%22;%20alert(1);%20%22',
    'mkplAuth=bearer%20%22;%20alert(1);%20%22',
  ]);
});

test.each([
  ['{"event":"disconnected"}', true],
  ['{"event":"connected"}', false],
  ['null', false],
  ['disconnected', false],
])('%s ends the call: %s', (message, expected) => {
  expect(isDisconnected(message)).toBe(expected);
});
