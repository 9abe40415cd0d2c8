/*
 * Joins the PIN's state, the shake, the circles and the keys into one pad. A digit from the pad or
 * from a keyboard goes through onDigit into usePinCode, which calls onFulfill once the PIN is
 * complete. A wrong PIN comes back as pinError, which usePinCode turns into hasError, and that
 * starts the shake here.
 */
import { StyleSheet, View } from 'react-native';

import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';

import { BiometricIcon } from './BiometricIcon';
import { InputDigit } from './InputDigit';
import { PinCodeGroup } from './PinCodeGroup';
import { useDigitKeys } from './useDigitKeys';
import { type PinEntry, usePinCode } from './usePinCode';
import { useShake } from './useShake';

/** At most, in px: what stands above it keeps to the same column. */
export const PAD_WIDTH = 480;

interface PinCodeProps extends PinEntry {
  onPressBiometric?: () => void;
  /**
   * Decides alone whether the biometric button is shown; onPressBiometric without it shows
   * nothing.
   */
  isBiometricEnabled?: boolean;
  /**
   * Work of the caller's own: it dims the pad and blocks digits and the biometric button.
   */
  isLoading?: boolean;
}

export function PinCode({
  onFulfill,
  pinError,
  onPressBiometric,
  isBiometricEnabled = false,
  isLoading = false,
}: PinCodeProps) {
  const pin = usePinCode({ onFulfill, pinError });
  const { isShaking, shake, animatedStyle } = useShake();
  const { pinCode, hasError, setHasError, enablePin, setEnablePin } = pin;
  const isDisabled = !enablePin || isLoading;

  // hasError has to fall again here: if it stayed true, the next wrong PIN would change nothing
  // and the row would not shake. Lowering it may bring this callback round once more, which the
  // first line ends.
  useOnChange(hasError, () => {
    if (!hasError) return;
    shake();
    setHasError(false);
    setEnablePin(true);
  });

  // The check is needed beside the disabled keys, since keyboard digits do not pass through them,
  // and usePinCode knows nothing of isLoading.
  const onDigit = (digit: string) => {
    if (!isDisabled) pin.handleAddPinCode(digit);
  };
  useDigitKeys({ onDigit, onDelete: pin.handleDeletePinCode });

  // The circles are red only while the row shakes and is empty, so the first digit of a new try
  // takes the red away.
  return (
    <View style={[styles.pad, isDisabled && styles.disabled]}>
      <PinCodeGroup
        pinCode={pinCode}
        error={isShaking && pinCode === ''}
        animatedStyle={animatedStyle}
      />
      <InputDigit
        onPressDigit={onDigit}
        isDisabled={isDisabled}
        bottomLeft={
          isBiometricEnabled && (
            <Touchable
              onPress={onPressBiometric}
              disabled={isLoading}
              hitSlop={12}
              accessibilityLabel={loc.t(
                'app_for_doctors_settings_security_biometrics_access_title',
              )}
              testID="pin-biometric"
            >
              <BiometricIcon />
            </Touchable>
          )
        }
        bottomRight={
          pinCode !== '' && (
            <Touchable onPress={pin.handleDeletePinCode} hitSlop={12}>
              <QvText color="blue">{loc.t('delete_generic')}</QvText>
            </Touchable>
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { flex: 1, width: '100%', maxWidth: PAD_WIDTH, alignSelf: 'center' },
  disabled: { opacity: 0.5 },
});
