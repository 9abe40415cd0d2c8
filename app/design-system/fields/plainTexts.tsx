/*
 * Offers a label and a value as plain single lines of text, without the animation or the frame of
 * `QvInputField`.
 */
import type { ReactNode } from 'react';

import { Roboto } from '../ScaledText';

interface QvInputFieldStaticLabelProps {
  children?: ReactNode;
  isFocused?: boolean;
  hasError?: boolean;
}

/** For fields that their callers compose themselves. */
export function QvInputFieldStaticLabel(props: QvInputFieldStaticLabelProps) {
  // An error wins over focus here, the other way round than in the frame.
  const idleColor = props.isFocused ? 'blue' : 'gray600';
  return (
    <Roboto size="sm" numberOfLines={1} color={props.hasError ? 'red' : idleColor}>
      {props.children}
    </Roboto>
  );
}

export function QvInputFieldValue({ children }: { children?: ReactNode }) {
  return <Roboto numberOfLines={1}>{children}</Roboto>;
}
