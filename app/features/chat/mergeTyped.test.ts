/*
 * Checks that mergeTyped carries an edit, from the text shown to the text typed, over to a text
 * that has changed meanwhile.
 */
import { mergeTyped } from './mergeTyped';

// Columns: name, shown, typed, text, expected. From Ne to Nex an x was added, so it lands behind
// Ne even where First now stands before it.
test.each([
  ['nothing came', 'Ne', 'Nex', 'Ne', 'Nex'],
  ['a message came back into an empty field', '', 'N', 'First', 'First\nN'],
  ['a message came back before a letter', 'Ne', 'Nex', 'First\nNe', 'First\nNex'],
  ['a message came back before all was erased', 'Ne', '', 'First\nNe', 'First\n'],
  [
    'a message came back before a word was corrected',
    'Teh end',
    'The end',
    'Hi\nTeh end',
    'Hi\nThe end',
  ],
  ['a template was added behind an erased letter', 'Nex', 'Ne', 'Nex\nThanks', 'Ne\nThanks'],
  ['the message has just been sent', 'First', 'First N', '', ' N'],
  ['another window has written on', 'Ne', 'New', 'Nex', 'Nexw'],
  ['the corrected message has just been sent', 'Teh', 'The', '', ''],
])('%s', (_, shown, typed, text, expected) => {
  expect(mergeTyped(shown, typed, text)).toBe(expected);
});
