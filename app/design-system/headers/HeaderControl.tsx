/*
 * Turns the given handlers into at most one icon button. With both handlers the cross wins, so
 * `QvHeader` renders it twice, each time with one of them.
 */
import { loc } from '@/core/localisation';

import { QvIcon } from '../QvIcon';

interface HeaderControlProps {
  onClose?: () => void;
  onGoBack?: () => void;
  /**
   * Unless given, right for the cross and left for the arrow.
   */
  offset?: 'left' | 'right';
}

/** The cross, else the back arrow, else nothing. */
export function HeaderControl({ onClose, onGoBack, offset }: HeaderControlProps) {
  if (onClose) {
    return (
      <QvIcon
        name="action-close"
        onPress={onClose}
        offset={offset ?? 'right'}
        testID="header-close-button"
        accessibilityLabel={loc.t('close')}
      />
    );
  }
  if (!onGoBack) return null;
  return (
    <QvIcon
      name="arrow-arrow-left"
      onPress={onGoBack}
      offset={offset ?? 'left'}
      testID="header-back-button"
      accessibilityLabel={loc.t('go_back_nav_generic')}
    />
  );
}
