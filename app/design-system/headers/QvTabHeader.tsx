/*
 * Puts the title in the left place of a medium QvHeader and gives no middle content, so there is
 * no alignment to choose. The safe area is always on.
 */
import type { ReactNode } from 'react';

import { QvText } from '../QvText';
import { textTypes } from '../typography';
import { QvHeader } from './QvHeader';

interface QvTabHeaderProps {
  title?: string;
  ContentRight?: ReactNode;
  testId?: string;
}

/** The large title at the top of a tab. */
export function QvTabHeader({
  title = '',
  ContentRight = null,
  testId = 'qvModalheader-testId',
}: QvTabHeaderProps) {
  // With flexShrink a long title gives way to ContentRight and is cut to one line.
  return (
    <QvHeader
      size="md"
      safeArea
      testId={testId}
      renderLeft={
        <QvText
          type={textTypes.heading.h1SemiBold}
          numberOfLines={1}
          accessibilityRole="header"
          style={{ flexShrink: 1 }}
        >
          {title}
        </QvText>
      }
      renderRight={ContentRight}
    />
  );
}
