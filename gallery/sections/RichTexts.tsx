/*
 * Shows the editor of formatted texts and the view that renders HTML. What the editor reports on a
 * change goes into state and from there into the view below it, so both can be compared while
 * typing. The second sample feeds the view fixed strings, among them plain text with a bare "<",
 * an entity and a line break.
 */
import { useState } from 'react';
import { TextHtml } from '@/components/inputs/html/TextHtml';
import { RichEditor } from '@/components/inputs/richText/RichEditor';
import { RichTextTools } from '@/components/inputs/richText/tools/RichTextTools';
import { palette } from '@/design-system/palette';

import { Sample } from '../Sample';

const note =
  '<div>Pain in the <b>left knee</b> since <i>Monday</i>, worse at night.</div><div><br></div>' +
  '<ul><li>Ibuprofen 400 mg</li><li>Ice, <u>three</u> times a day</li></ul>' +
  '<p style="text-align: center; color: red">Next visit in <span style="font-size: 20px">two</span> weeks</p>';

/**
 * Holds the elements that the note lacks: a heading, nested lists, a quotation with a link, a rule
 * and a table.
 */
const others =
  '<h2>Findings</h2><ol><li>First<ul><li>Below the first</li></ul></li><li>Second</li></ol>' +
  '<blockquote>Quoted from the <a href="https://example.com">report</a></blockquote><hr>' +
  '<table><tr><th>Day</th><th>Blood pressure</th></tr><tr><td>Monday</td><td>120/80</td></tr></table>';

export function RichTexts() {
  // Starts as the editor's own content, so the view below matches it before the first change.
  const [html, setHtml] = useState(note);
  return (
    <>
      <Sample title="Editor, and below what it holds">
        <RichEditor label="Anamnesis" content={note} onChange={setHtml} testID="anamnesis" />
        <RichEditor placeholder="Start typing" testID="empty-editor" />
        <RichTextTools />
        <TextHtml content={html} />
      </Sample>
      <Sample title="HTML text">
        <TextHtml content={'Plain text: temperature < 38 &amp; falling\nin two lines'} />
        <TextHtml content={others} color={palette.gray900} />
        <TextHtml content="<p>Struck through</p><div>but not this</div>" withLineThrough />
        <TextHtml content={'Harmless: <img src=x onerror="alert(1)"><script>alert(2)</script>'} />
      </Sample>
    </>
  );
}
