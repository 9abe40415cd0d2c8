/*
 * Fills the three places of QvHeader: a HeaderControl on the left, a HeaderTitle in the middle and
 * the caller's content on the right. Both callbacks go to the HeaderControl, not to QvHeader.
 */
import type { ReactNode } from 'react';

import type { Alignment } from '../alignment';
import { HeaderControl } from './HeaderControl';
import { HeaderTitle } from './HeaderTitle';
import { QvHeader } from './QvHeader';

interface QvScreenHeaderProps {
  title?: string;
  subtitle?: string;
  align?: Alignment;
  ContentRight?: ReactNode;
  /** The cross stands on the left and takes the place of the back arrow. */
  onClose?: () => void;
  onGoBack?: () => void;
  /**
   * Changes the height alone: the bar is 'md' even without a subtitle.
   */
  isModal?: boolean;
  safeArea?: boolean;
  testId?: string;
}

/** For pushed screens and forms. */
export function QvScreenHeader({
  title,
  subtitle,
  align = 'center',
  ContentRight = null,
  onClose,
  onGoBack,
  isModal = false,
  safeArea = false,
  testId = 'qvScreenHeader-testId',
}: QvScreenHeaderProps) {
  // A title alone gives 'smnew'; a subtitle needs the taller 'md' for its second line, and an
  // empty one counts as none.
  return (
    <QvHeader
      size={subtitle || isModal ? 'md' : 'smnew'}
      align={align}
      safeArea={safeArea}
      safeAreaBackground="blue"
      testId={testId}
      renderLeft={<HeaderControl onClose={onClose} onGoBack={onGoBack} offset="left" />}
      renderContent={<HeaderTitle title={title} subtitle={subtitle} align={align} />}
      renderRight={ContentRight}
    />
  );
}
