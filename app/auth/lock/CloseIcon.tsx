import { QvIcon, QvIcons } from '@/design-system';

/** The cross on the right of a header. */
export function CloseIcon({ onPress }: { onPress: () => void }) {
  return (
    <QvIcon
      name={QvIcons.ActionClose}
      onPress={onPress}
      offset="right"
      testID="header-close-button"
      accessibilityLabel="header-close-button"
    />
  );
}
