/*
 * Loads the HTML of the phone editor into a browser page, acts on it as a user would, and compares
 * the HTML that it posts back. A stub of the web view's bridge, put in place before each test,
 * gathers the messages in `posted` inside the page, where readLast finds the newest of one type.
 * The tests share `page` and `dialogs`, which are renewed before each test. A text has to be
 * opened before anything is typed, pasted or pressed, and each opening starts with no messages.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Page } from 'playwright-core';

import { buildPage } from '../app/components/inputs/richText/phone/buildPage';
import { openDevice } from './support/app';

// Whatever imports 'editor-script' gets a script built on the spot. `virtual` lets Jest mock a
// name that it can't resolve, and requireActual stands inside the factory because Jest lifts this
// call above the imports.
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

/**
 * `posted` lives in the browser page, not in the test process: only callbacks that are handed to
 * evaluate or addInitScript can use it.
 */
declare global {
  var posted: Message[];
}

let page: Page;
let dialogs = 0;

/** Opens the page that phones show in a web view, which hears what it posts. */
async function open(content: string, edited?: string) {
  const start = { content, edited, placeholder: 'Type here', label: 'Anamnesis' };
  // setContent alone keeps the window and its globals. The navigation makes a new one, so the init
  // script runs again and messages of the case before can't be mistaken for new ones.
  await page.goto('about:blank');
  await page.setContent(buildPage(start));
}

/**
 * The filter runs in the page, so the type travels as an argument, not by closure. It gives
 * undefined while nothing of that type has been posted.
 */
const readLast = (type: string) =>
  page.evaluate((wanted) => posted.filter((message) => message.type === wanted).at(-1), type);

/**
 * Takes the way by which a web view hands over messages: a string of JSON. Without a value the key
 * is left out, so press('bold') sends {"tool":"bold"}.
 */
const press = (tool: string, value?: string) =>
  page.evaluate(
    (data) => window.dispatchEvent(new MessageEvent('message', { data })),
    JSON.stringify({ tool, value }),
  );

/** At the end of the text that is given. */
async function type(after: string, text: string) {
  // The click may land anywhere in the word; End then brings the caret behind it, so type('end',
  // '!') makes "end!".
  await page.getByText(after, { exact: true }).click();
  await page.keyboard.press('End');
  await page.keyboard.type(text);
}

beforeEach(async () => {
  page = await (await openDevice()).newPage();
  // Runs at each navigation, before the page's own scripts, so that the bridge is there when the
  // editor starts.
  await page.addInitScript(() => {
    globalThis.posted = [];
    const postMessage = (text: string) => posted.push(JSON.parse(text));
    Object.assign(window, { ReactNativeWebView: { postMessage } });
  });
  dialogs = 0;
  page.on('dialog', (dialog) => {
    dialogs += 1;
    // With a listener for dialogs, Playwright leaves them to it: one that isn't dismissed would
    // block the page.
    return dialog.dismiss();
  });
});

/**
 * Browsers drop the mso- properties when a style is rebuilt from what they understood, so this
 * markup survives only if it is kept as written.
 */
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
    // The caret gets a paragraph of its own behind the sample. A difference in the part before it,
    // even in the order of attributes or an entity, therefore comes from reading and writing the
    // text, not from the typing.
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
    // Here the letter goes into the sample itself. The task's box comes without `checked` but has
    // to leave with it, because its item says data-checked="true".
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
    // In the last case the `b` crosses a paragraph's end; HTML parsing closes it there and opens
    // it again in the next one, hence two `b` elements in the result.
    await open(`${html}<p>end</p>`);
    await type('end', '!');
    expect((await readLast('change'))?.html).toBe(`${expected}<p>end!</p>`);
  }
  // Clean HTML alone wouldn't show that nothing ran on the way. The count covers all the cases,
  // since it is reset per test and not per opening.
  expect(dialogs).toBe(0);
});

test('the tools change the text, tell what holds, and can be taken back', async () => {
  await open('<p>one</p><p>two</p>');
  // A double click selects the word, so both formats cover "one". The single click on "two" drops
  // that selection, and the list takes in only the second paragraph.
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
  // `bold` is false although "one" is bold: the values tell about the place of the caret, which is
  // in the task.
  expect((await readLast('tools'))?.values).toMatchObject({ tasks: true, bold: false, undo: true });
  // Four changes were made: bold, highlight, list and tick. One press more must not lead beyond
  // the text that was opened.
  for (let step = 0; step < 5; step++) await press('undo');
  expect((await readLast('change'))?.html).toBe('<p>one</p><p>two</p>');
});

/** As if it came from another program. */
const paste = (format: 'text/html' | 'text/plain', data: string) =>
  page.getByRole('textbox').evaluate(
    (text, { type, content }) => {
      // An event made by a script has no default action: the browser inserts nothing, so what
      // appears is the work of the editor's own handler.
      const clipboardData = new DataTransfer();
      clipboardData.setData(type, content);
      text.dispatchEvent(new ClipboardEvent('paste', { clipboardData, cancelable: true }));
    },
    { type: format, content: data },
  );

const readFixture = (name: string) => readFileSync(join(__dirname, 'fixtures', name), 'utf8');

test('a text pasted from another program keeps its words, lists and columns as they were', async () => {
  for (const [format, data, expected] of [
    [
      'text/html',
      readFixture('pastedFromDocs.txt'),
      '<p>Patient with <strong>fever</strong>, 12 × 10<sup>9</sup>/L</p><ul><li><p>Ibuprofen</p></li></ul><br><p>Rest&nbsp;&nbsp;&nbsp; 3 days</p>',
    ],
    [
      'text/html',
      readFixture('pastedFromWord.txt'),
      '<p><b>Plan</b></p><ul><li>Ibuprofen 600 mg<ul><li>with food</li></ul></li><li>Rest</li></ul>' +
        '<p>Then:</p><ol start="2"><li>Blood test</li><li>Visit</li></ol>',
    ],
    [
      'text/plain',
      'Sodium\t140\r\n\r\nPotassium\t4.1',
      '<p>Sodium&nbsp;&nbsp;&nbsp; 140</p><p><br></p><p>Potassium&nbsp;&nbsp;&nbsp; 4.1</p>',
    ],
  ] as const) {
    await open('');
    await page.getByRole('textbox').click();
    await paste(format, data);
    // Line breaks and runs of blanks in the markup count as one blank. Hard blanks are written as
    // `&nbsp;` and so remain: a tab must become three of them and a plain blank.
    expect((await readLast('change'))?.html?.replace(/\s+/g, ' ')).toBe(expected);
  }
});

test('who takes a change back gets the text exactly as it was; a last blank is still there later', async () => {
  for (const [content, edited] of [[''], ['x'], ['<p>a</p><p>x</p>'], ['x', '<p>xy</p>']]) {
    await open(content as string, edited);
    await page.getByRole('textbox').click();
    await page.keyboard.press('Control+End');
    // With `edited` the page opens on a text that already has its "y", so only Backspace is left
    // to do. 'x' has to come back as 'x', not as '<p>x</p>'.
    if (!edited) await page.keyboard.type('y');
    expect((await readLast('change'))?.html).not.toBe(content);
    await page.keyboard.press('Backspace');
    expect((await readLast('change'))?.html).toBe(content);
  }

  await open('');
  await page.getByRole('textbox').click();
  await page.keyboard.type('Patient feels ');
  // HTML shows no blank at the end of a paragraph, so a plain one would be lost on reopening and
  // the words would run together as "feelsbetter".
  await open((await readLast('change'))?.html ?? '');
  await page.getByRole('textbox').click();
  await page.keyboard.press('End');
  await page.keyboard.type('better');
  expect((await readLast('change'))?.html).toBe('<p>Patient feels better</p>');
});

test('a pasted photo becomes small enough to be kept', async () => {
  await open('<p>Scan:</p>');
  await page.getByText('Scan:').click();
  await page.keyboard.press('End');
  const photo = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    canvas.width = 2400;
    canvas.height = 1200;
    const paper = canvas.getContext('2d') as CanvasRenderingContext2D;
    const noise = paper.createImageData(2400, 1200);
    // Each fourth byte is the opacity and stays at 255. The others are random, which PNG can
    // hardly compress; a plain picture of this size would be far too small for the test.
    noise.data.forEach((_, index) => {
      noise.data[index] = index % 4 === 3 ? 255 : 128 + 40 * Math.random();
    });
    paper.putImageData(noise, 0, 0);
    return canvas.toDataURL();
  });
  expect(photo.length).toBeGreaterThan(5_000_000);
  await paste('text/html', `<img src="${photo}">`);
  const picture = page.getByRole('textbox').locator('img[src]');
  await picture.waitFor();
  // The width falls from 2400 to 1600. The limit below counts characters of the whole posted HTML,
  // with the picture inside it as text.
  expect(await picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1600);
  expect((await readLast('change'))?.html?.length).toBeLessThan(1_000_000);
});
