import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { QvIcon } from '@/design-system/QvIcon';
import type { QvIconName } from '@/design-system/QvIcons';

interface RowActionProps {
  icon: QvIconName;
  label: string;
  isBusy: boolean;
  /** Without it there is nothing to press. */
  onPress?: () => void;
  testID?: string;
}

/** The icon at the right end of a card; a spinner stands in its place while the action runs. */
export function RowAction({ icon, label, isBusy, onPress, testID }: RowActionProps) {
  if (isBusy) {
    return <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />;
  }
  if (!onPress) return null;
  return <QvIcon name={icon} onPress={onPress} accessibilityLabel={label} testID={testID} />;
}
