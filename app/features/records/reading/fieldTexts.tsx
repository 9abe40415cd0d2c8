import type { ReactNode } from 'react';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface TextProps {
  children?: ReactNode;
}

export const FieldLabel = ({ children }: TextProps) => (
  <QvText type={textTypes.body.medium}>{children}</QvText>
);

/** Names a part of a field. */
export const CaptionText = ({ children }: TextProps) => (
  <QvText type={textTypes.body.smallMedium}>{children}</QvText>
);

/** What can only be read. */
export const Code = ({ children }: TextProps) => <QvText color="gray600">{children}</QvText>;
