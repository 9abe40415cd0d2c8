/*
 * Hands a medium QvHeader the caller's left content, a HeaderTitle for the middle and the close
 * callback, which the header takes itself.
 */
import type { ReactNode } from 'react';

import type { Alignment } from '../alignment';
import { HeaderTitle } from './HeaderTitle';
import { QvHeader } from './QvHeader';

interface QvModalHeaderProps {
  title?: string;
  subtitle?: string;
  /**
   * When not given, it is 'center' beside a ContentLeft and 'left' without one; that default reads
   * ContentLeft, which must therefore stay ahead of it in the parameter list.
   */
  align?: Alignment;
  ContentLeft?: ReactNode;
  onClose?: () => void;
  testId?: string;
}

/** For full-page modals: the close control stands on the right. */
export function QvModalHeader({
  title,
  subtitle,
  ContentLeft = null,
  align = ContentLeft ? 'center' : 'left',
  onClose,
  testId = 'qvModalheader-testId',
}: QvModalHeaderProps) {
  return (
    <QvHeader
      size="md"
      align={align}
      testId={testId}
      onClose={onClose}
      renderLeft={ContentLeft}
      renderContent={<HeaderTitle title={title} subtitle={subtitle} align={align} />}
    />
  );
}
