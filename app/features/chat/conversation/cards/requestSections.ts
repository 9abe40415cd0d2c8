export interface RequestSection {
  id: string | null;
  content: string;
}

const LABEL_END = ':\n';

/** Line breaks that the platform has written out, and lists that it has joined. */
const unfold = (text: string) => text.replaceAll('\\n', '\n').replaceAll(',-', '\n-');

/** A request's text: blocks between empty lines, each with its label before a colon and a line's end. */
export const parseNonBookingRequestContent = (text: string): RequestSection[] =>
  text.split('\n\n').map((block) => {
    if (!block.includes(LABEL_END)) return { id: null, content: unfold(block) };
    const [label = '', ...contents] = block.split(LABEL_END);
    return { id: label.replaceAll(':', '') || null, content: unfold(contents.join(',')) };
  });
