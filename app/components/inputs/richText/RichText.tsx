import { View } from 'react-native';

import { lazyPart } from '../../loading/lazyScreen';
import type { EditorStart } from './editor/createEditor';

export interface RichTextProps extends EditorStart {
  /** Gets the HTML after each edit; of a text that is again as it was, exactly `content`. */
  onChange?: (html: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  testID?: string;
}

/** A formatted text to write in, without a frame. Another `content` takes the place of what stands there. */
export const RichText = lazyPart<RichTextProps>(
  async () => (await import('./RichTextArea')).RichTextArea,
  () => <View style={{ flex: 1 }} />,
);
