/** What the tools above the keyboard can do with the text. */
export type Tool =
  | 'bold'
  | 'italic'
  | 'underline'
  | 'strike'
  | 'code'
  | 'heading'
  | 'bullets'
  | 'numbers'
  | 'tasks'
  | 'quote'
  | 'link'
  | 'image'
  | 'color'
  | 'highlight'
  | 'undo'
  | 'redo';

/** What holds where the caret is: true, or the heading's level, the colour or the address. */
export type ToolValues = Partial<Record<Tool, string | boolean>>;
