/*
 * Draws the row above the camera preview, with cancel on the left and, once there is a picture,
 * save on the right.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { popScreen } from '@/navigation';

interface TopBarProps {
  hasImages: boolean;
  isBusy: boolean;
  handleSaveAction: () => void;
}

/**
 * Cancel stays enabled during an upload. The save handler allows for that: when it finishes, it
 * closes the screen only if the current one still has its token.
 */
export const TopBar = ({ hasImages, isBusy, handleSaveAction }: TopBarProps) => (
  <View style={styles.bar}>
    <TextAction onPress={popScreen}>
      {loc.t('income_split_clinics_modal_new_exception_cta_cancel')}
    </TextAction>
    {hasImages && (
      <TextAction onPress={handleSaveAction} disabled={isBusy}>
        {loc.t('guardar')}
      </TextAction>
    )}
  </View>
);

/**
 * `disabled` may be left out, as cancel does; the action then takes presses and is drawn at full
 * opacity.
 */
interface TextActionProps {
  children: string;
  onPress: () => void;
  disabled?: boolean;
}

const TextAction = ({ children, onPress, disabled }: TextActionProps) => (
  <Touchable
    onPress={onPress}
    disabled={disabled}
    style={[styles.action, disabled && styles.disabled]}
  >
    <QvText color="white">{children}</QvText>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 4 },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  disabled: { opacity: 0.5 },
});
