import { palette } from '@/design-system/palette';

import { markColor } from '../../html/allowed';

/** Of a field's text. */
const FONT_SIZE = 15;

/** How the text looks while it is written, much as it is read later. */
export const editorStyles = `
  .rich-text-place { display: flex; flex: 1; min-height: 0; }
  .rich-text {
    flex: 1; box-sizing: border-box; min-width: 0; min-height: 30px; padding: 0 11px 10px;
    font: ${FONT_SIZE}px/20px Roboto, system-ui, sans-serif; outline: none; overflow-wrap: anywhere; white-space: pre-wrap; word-break: break-word;
    font-variant-ligatures: none; color: ${palette.gray900};
  }
  .rich-text.labelled { padding-top: 7px; padding-bottom: 3px; }
  .rich-text.page {
    height: 100%; overflow-y: auto; padding: 16px; font-size: 16px; line-height: 24px;
  }
  .rich-text.page > * + * { margin-top: 8px; }
  .rich-text * { box-sizing: border-box; max-width: 100%; }
  .rich-text.empty::before {
    content: attr(data-placeholder); float: left; height: 0; color: ${palette.gray600};
    pointer-events: none;
  }
  .rich-text p, .rich-text pre { margin: 0; }
  .rich-text h1, .rich-text h2, .rich-text h3, .rich-text h4, .rich-text h5, .rich-text h6 {
    margin: 4px 0; font-size: 1em; line-height: 1.3;
  }
  .rich-text h1 { font-size: 24px; }
  .rich-text h2 { font-size: 20px; }
  .rich-text h3 { font-size: 18px; }
  .rich-text ul, .rich-text ol { margin: 0; padding-left: 24px; }
  .rich-text .task { display: flex; gap: 8px; margin-left: -24px; }
  .rich-text .task > div { flex: 1; min-width: 0; }
  .rich-text input { width: 18px; height: 18px; margin: 1px 0; accent-color: ${palette.blue}; }
  .rich-text blockquote {
    margin: 4px 0; padding-left: 12px; border-left: 2px solid ${palette.gray300};
  }
  .rich-text a { color: ${palette.blue}; }
  .rich-text mark { background-color: ${markColor}; color: inherit; }
  .rich-text code, .rich-text pre { font-family: ui-monospace, monospace; }
  .rich-text code { padding: 0 4px; border-radius: 4px; background: ${palette.gray200}; }
  .rich-text hr { border: 0; border-top: 1px solid ${palette.gray300}; margin: 8px 0; }
  /* One that can't be loaded keeps its place. */
  .rich-text img:not(.ProseMirror-separator) {
    min-width: 48px; min-height: 48px; vertical-align: bottom; background: ${palette.gray200};
  }
  .rich-text table { margin: 4px 0; border-collapse: collapse; }
  .rich-text td, .rich-text th {
    min-width: 32px; padding: 4px; border: 1px solid ${palette.gray300}; text-align: left;
    vertical-align: top;
  }
  .rich-text .ProseMirror-selectednode { outline: 2px solid ${palette.blue}; }
  .rich-text .ProseMirror-gapcursor { display: none; position: absolute; }
  .rich-text .ProseMirror-gapcursor::after {
    content: ''; display: block; position: absolute; top: -2px; width: 20px;
    border-top: 1px solid ${palette.gray900};
  }
  .rich-text.ProseMirror-focused .ProseMirror-gapcursor { display: block; }
`;
