import { DOMParser, DOMSerializer, Fragment, Slice } from 'prosemirror-model';
import type { EditorProps } from 'prosemirror-view';

import { cleanForeign, cleanRecord } from './cleaning';
import { readBlocks } from './reading';
import { schema } from './schema';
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

const { nodes, marks } = DOMSerializer.fromSchema(schema);

export const clipboard: Partial<EditorProps> = {
  clipboardSerializer: new RecordSerializer(nodes, marks),
  clipboardParser: new RecordParser(schema, []),
  // A browser would open a file in the app's place.
  handleDrop: ({ dragging }, { dataTransfer }) => !dragging && Boolean(dataTransfer?.files.length),
  transformPastedHTML: (html) =>
    html.includes(MARK) ? cleanRecord(html).innerHTML : cleanForeign(html),
};
