import type { Tool } from '../editor/tools';

/** Each tool's key in the tables of texts. */
export const toolNames = {
  bold: 'rich_text_bold',
  italic: 'rich_text_italic',
  underline: 'rich_text_underline',
  strike: 'rich_text_strike',
  code: 'rich_text_code',
  heading: 'rich_text_heading',
  bullets: 'rich_text_bullets',
  numbers: 'rich_text_numbers',
  tasks: 'rich_text_tasks',
  quote: 'rich_text_quote',
  link: 'rich_text_link',
  image: 'rich_text_image',
  color: 'rich_text_color',
  highlight: 'rich_text_highlight',
  undo: 'undo_generic',
  redo: 'rich_text_redo',
} as const satisfies Record<Tool, string>;
