import type { Page } from 'playwright-core';

import { buildPage } from '../app/components/inputs/richText/phone/buildPage';
import { openDevice } from './support/app';

jest.mock(
  'editor-script',
  () => jest.requireActual('../scripts/lib/editorScript.cjs').buildEditorScript(),
  { virtual: true },
);

interface Message {
  type: string;
  html?: string;
  values?: object;
}

declare global {
  var posted: Message[];
}

let page: Page;
let dialogs = 0;

/** Opens the page that phones show in a web view, which hears what it posts. */
async function open(content: string) {
  const start = { content, placeholder: 'Type here', label: 'Anamnesis' };
  await page.goto('about:blank');
  await page.setContent(buildPage(start));
}

const readLast = (type: string) =>
  page.evaluate((wanted) => posted.filter((message) => message.type === wanted).at(-1), type);

const press = (tool: string, value?: string) =>
  page.evaluate(
    (data) => window.dispatchEvent(new MessageEvent('message', { data })),
    JSON.stringify({ tool, value }),
  );

/** At the end of the text that is given. */
async function type(after: string, text: string) {
  await page.getByText(after, { exact: true }).click();
  await page.keyboard.press('End');
  await page.keyboard.type(text);
}

beforeEach(async () => {
  page = await (await openDevice()).newPage();
  await page.addInitScript(() => {
    globalThis.posted = [];
    const postMessage = (text: string) => posted.push(JSON.parse(text));
    Object.assign(window, { ReactNativeWebView: { postMessage } });
  });
  dialogs = 0;
  page.on('dialog', (dialog) => {
    dialogs += 1;
    return dialog.dismiss();
  });
});

const fromWordProcessor =
  '<p class="MsoNormal" style="margin: 0cm 0cm 8pt; mso-ansi-language: ES"><b style="mso-bidi-font-weight: normal">' +
  '<span lang="ES" style="font-size: 14pt; color: rgb(192, 0, 0)">Report</span></b><o:p></o:p></p>';

test('a letter typed leaves all else that a record holds as it was', async () => {
  for (const html of [
    '<h2 id="a">a</h2><p><strong>b</strong> <i>c</i> <u>d</u> <s>e</s> <code>f</code> <sub>g</sub><br>h</p>',
    '<p><mark style="background-color: #ffec80">a</mark> <span style="color: #b42516">b</span> ' +
      '<a href="https://a.b/c?d&amp;e" target="_blank" rel="noopener">c</a> <u><strong>d</strong></u></p>',
    '<ol start="3"><li>a</li><li><p>b</p><ul><li>c</li></ul></li></ol><blockquote><p>d</p></blockquote>',
    '<ul data-type="taskList"><li data-checked="true" data-type="taskItem"><label><input type="checkbox" ' +
      'checked="checked"><span></span></label><div><p>a</p></div></li></ul>',
    '<p><input type="checkbox" checked=""> a</p><pre>  b\n c</pre><hr><div><br></div><div>d</div>',
    '<table class="t" border="1"><colgroup><col width="40"></colgroup><thead><tr><th colspan="2">a</th></tr></thead>' +
      '<tbody><tr><td style="width: 20%">b</td><td></td></tr></tbody></table>',
    '<figure><img src="https://localhost:1/scan.png" alt="Scan" width="40" data-id="7"><figcaption>a</figcaption>' +
      '</figure><img src="cid:part1"><video src="https://localhost:1/a.mp4" controls=""></video>',
    fromWordProcessor,
    'a <b>b</b><br>c<div>d</div>e',
  ]) {
    await open(`${html}<p>end</p>`);
    await type('end', '!');
    expect((await readLast('change'))?.html).toBe(`${html}<p>end!</p>`);
  }
});

test('a letter typed among formats, in a task and in a table changes nothing around it', async () => {
  for (const [html, expected] of [
    [
      fromWordProcessor,
      /^<p class="MsoNormal" style="margin: 0cm 0cm 8pt; mso-.*lang="ES" .*>Report<.*<o:p><\/o:p>!<\/p>$/,
    ],
    [
      '<ul data-type="taskList"><li data-checked="true"><label><input type="checkbox"></label><div>Report</div></li></ul>',
      /<li data-checked="true"><label><input type="checkbox" checked="checked">.*<div>Report!<\/div><\/li><\/ul>$/,
    ],
    [
      '<table><tbody><tr><td>Report</td><td></td></tr></tbody></table>',
      /^<table><tbody><tr><td>Report!<\/td><td><\/td><\/tr><\/tbody><\/table>$/,
    ],
  ] as const) {
    await open(html);
    await type('Report', '!');
    expect((await readLast('change'))?.html).toMatch(expected);
  }
});

test('nothing in a text runs, and what is broken is read as a browser reads it', async () => {
  for (const [html, expected] of [
    ['<script>alert(1)</script><p onclick="alert(1)">a</p>', '<p>a</p>'],
    ['<img src="x" onerror="alert(1)">', '<img src="x">'],
    ['<a href=" java&#115;cript:alert(1)">a</a>', '<a>a</a>'],
    ['<p style="color: red; background: url(//x)">a</p>', '<p style="color: red">a</p>'],
    [
      '<style>* { display: none }</style><iframe srcdoc="<script>alert(1)</script>"></iframe>a',
      'a',
    ],
    ['<p>a <b>b</p><p>c</p></b>', '<p>a <b>b</b></p><p><b>c</b></p>'],
  ]) {
    await open(`${html}<p>end</p>`);
    await type('end', '!');
    expect((await readLast('change'))?.html).toBe(`${expected}<p>end!</p>`);
  }
  expect(dialogs).toBe(0);
});

test('the tools change the text, tell what holds, and can be taken back', async () => {
  await open('<p>one</p><p>two</p>');
  await page.getByText('one').dblclick();
  await press('bold');
  await press('highlight', '#ffec80');
  await page.getByText('two').click();
  await press('tasks');
  await page.getByRole('checkbox', { name: 'two' }).click();
  const tasks =
    '<ul data-type="taskList"><li data-type="taskItem" data-checked="true"><label><input type="checkbox" ' +
    'checked="checked"><span></span></label><div><p>two</p></div></li></ul>';
  const first = '<p><mark style="background-color: #ffec80"><strong>one</strong></mark></p>';
  expect((await readLast('change'))?.html).toBe(first + tasks);
  expect((await readLast('tools'))?.values).toMatchObject({ tasks: true, bold: false, undo: true });
  for (let step = 0; step < 5; step++) await press('undo');
  expect((await readLast('change'))?.html).toBe('<p>one</p><p>two</p>');
});
