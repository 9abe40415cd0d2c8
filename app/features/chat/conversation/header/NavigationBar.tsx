/*
 * Draws the bar at the top of a conversation: a back button that pops the screen, the title on a
 * single line, cut if it is longer, and on the right whatever children are passed, or nothing.
 */
import type { ReactNode } from 'react';

import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';

interface NavigationBarProps {
  title: string;
  children?: ReactNode;
}

export function NavigationBar({ title, children }: NavigationBarProps) {
  return (
    <QvHeader
      size="smnew"
      safeArea
      testId="navigation-bar-view"
      onGoBack={popScreen}
      renderContent={
        <QvText
          type={textTypes.heading.h3SemiBold}
          numberOfLines={1}
          accessibilityRole="header"
          testID="navigation-bar-title"
        >
          {title}
        </QvText>
      }
      renderRight={children}
    />
  );
}
