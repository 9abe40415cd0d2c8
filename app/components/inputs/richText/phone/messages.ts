/*
 * Both directions travel as JSON strings: `type` tells the messages from the page apart, while
 * those to it are known by which property they have.
 */
import type { Tool, ToolValues } from '../editor/tools';

export type MessageFromPage =
  | { type: 'ready' }
  | { type: 'change'; html: string }
  | { type: 'tools'; values: ToolValues }
  | { type: 'height'; height: number }
  | { type: 'caret'; top: number; bottom: number }
  | { type: 'focus' | 'blur' };

export type MessageToPage =
  { tool: Tool; value?: string } | { content: string } | { call: 'focus' | 'reveal' };
