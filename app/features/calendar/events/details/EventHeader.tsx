/*
 * Draws the top bar of an event sheet: an optional back arrow, the title, and the actions at the
 * end. The callbacks that are passed decide which actions appear, and a spinner takes their place
 * during loading. One callback serves both the arrow and the system's way back.
 */
import { StyleSheet, View } from 'react-native';

import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { WorkSans } from '@/design-system/ScaledText';
import { useSystemBack } from '@/design-system/useSystemBack';

export interface EventHeaderProps {
  title?: string;
  /** Shows a spinner in place of the actions. */
  isLoading?: boolean;
  /**
   * Applies to save, edit and delete. The back arrow is disabled by isLoading instead.
   */
  isDisabled?: boolean;
  onGoBack?: () => void;
  onPressSave?: () => void;
  onPressEdit?: () => void;
  onPressDelete?: () => void;
}

export function EventHeader({ title = '', onGoBack, ...actions }: EventHeaderProps) {
  // A hook can't be called conditionally, so it runs without onGoBack too, and the first argument
  // tells it whether there is a way back.
  useSystemBack(Boolean(onGoBack), () => onGoBack?.());
  return (
    <View style={styles.header}>
      {onGoBack && (
        <QvIcon
          name={QvIcons.ArrowArrowLeft}
          color="gray600"
          offset="left"
          isDisabled={actions.isLoading}
          onPress={onGoBack}
          accessibilityLabel={loc.t('go_back_nav_generic')}
        />
      )}
      <WorkSans
        size="xl"
        color="black"
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.title}
      >
        {title}
      </WorkSans>
      <Actions {...actions} />
    </View>
  );
}

function Actions({
  isLoading = false,
  isDisabled = false,
  onPressSave,
  onPressEdit,
  onPressDelete,
}: EventHeaderProps) {
  // With the actions gone, a second save can't be pressed while the first is under way.
  if (isLoading) {
    return <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />;
  }
  // Saving wins over editing if both are passed: a form brings onPressSave, the details
  // onPressEdit. Deletion depends on neither.
  return (
    <>
      {onPressSave && (
        <QvLink emphasis="medium" disabled={isDisabled} onPress={onPressSave} testID="event-save">
          {loc.t('save_generic')}
        </QvLink>
      )}
      {!onPressSave && onPressEdit && (
        <QvIcon
          name={QvIcons.ActionPen}
          isDisabled={isDisabled}
          onPress={onPressEdit}
          accessibilityLabel={loc.t('edit_generic')}
          testID="event-edit"
        />
      )}
      {onPressDelete && (
        <QvIcon
          name={QvIcons.ActionBin}
          offset="right"
          isDisabled={isDisabled}
          onPress={onPressDelete}
          accessibilityLabel={loc.t('delete_generic')}
          testID="event-delete"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: palette.white,
  },
  title: { flex: 1, marginRight: 8 },
});
