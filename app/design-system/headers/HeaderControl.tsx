import { QvIcon } from '../QvIcon';

interface HeaderControlProps {
  onClose?: () => void;
  onGoBack?: () => void;
  offset?: 'left' | 'right';
  accessibilityLabel?: string;
}

/** The cross, else the back arrow, else nothing. */
export function HeaderControl({
  onClose,
  onGoBack,
  offset,
  accessibilityLabel,
}: HeaderControlProps) {
  if (onClose) {
    return (
      <QvIcon
        name="action-close"
        onPress={onClose}
        offset={offset ?? 'right'}
        testID="header-close-button"
        accessibilityLabel={accessibilityLabel ?? 'header-close-button'}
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
      accessibilityLabel={accessibilityLabel ?? 'header-back-button'}
    />
  );
}
