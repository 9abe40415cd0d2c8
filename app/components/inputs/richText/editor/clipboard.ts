import { DOMParser, DOMSerializer, Fragment, type Mark, Slice } from 'prosemirror-model';
import type { EditorProps } from 'prosemirror-view';

import { cleanRecord } from './cleaning';
import { cleanForeign, TAB } from './foreign';
import { hasLargePicture, shrinkPictures } from './pictures';
import { readBlocks } from './reading';
import { nodes as blocks, schema } from './schema';
import { writeBlocks } from './writing';

/** What the library knows its own texts by. */
const MARK = 'data-pm-slice';

/** What is cut in one place is pasted in another as a record holds it, not as it is drawn. */
class RecordSerializer extends DOMSerializer {
  serializeFragment(content: Fragment, options?: { document?: Document }) {
    const template = (options?.document ?? document).createElement('template');
    template.innerHTML = writeBlocks(content);
    return template.content;
  }
}

class RecordParser extends DOMParser {
  parseSlice(place: globalThis.Node) {
    (place as Element).querySelector(`[${MARK}]`)?.removeAttribute(MARK);
    return Slice.maxOpen(Fragment.from(readBlocks(place as Element)));
  }
}

/** Each line is a paragraph, empty ones too. */
const readPlainText = (text: string, marks: readonly Mark[]) =>
  text.split(/\r\n?|\n/).map((line) => {
    const words = line.replaceAll('\t', TAB);
    return blocks.paragraph.create(null, words ? schema.text(words, marks) : null);
  });

const { nodes, marks } = DOMSerializer.fromSchema(schema);

export const clipboard: Partial<EditorProps> = {
  clipboardSerializer: new RecordSerializer(nodes, marks),
  clipboardParser: new RecordParser(schema, []),
  clipboardTextParser: (text, $place) =>
    Slice.maxOpen(Fragment.from(readPlainText(text, $place.marks()))),
  handlePaste(view, _, slice) {
    if (!hasLargePicture(slice.content)) return false;
    void shrinkPictures(slice.content).then((content) => {
      if (view.isDestroyed) return;
      const smaller = new Slice(content, slice.openStart, slice.openEnd);
      view.dispatch(view.state.tr.replaceSelection(smaller).scrollIntoView());
    });
    return true;
  },
  // A browser would open a file in the app's place.
  handleDrop: ({ dragging }, { dataTransfer }) => !dragging && Boolean(dataTransfer?.files.length),
  transformPastedHTML: (html) =>
    html.includes(MARK) ? cleanRecord(html).innerHTML : cleanForeign(html),
};
