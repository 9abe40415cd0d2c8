/*
 * Fades in a column of entries over a pale backdrop and closes after a choice or a press beside
 * them. Which entries exist, and what they do, comes from useAddButtonLogic; this component lays
 * them out and controls the closing. A choice first blocks the menu and removes it only after a
 * short delay, while the backdrop and the system's back action close it at once.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

import { loc } from '@/core/localisation';
import { useNativeDriver } from '@/design-system/animationDriver';
import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { QvIcons } from '@/design-system/QvIcons';
import { useSystemBack } from '@/design-system/useSystemBack';

import { ActionButtonItem } from './ActionButtonItem';
import { useAddButtonLogic } from './useAddButtonLogic';

const FADE = 150;
/** In ms: the menu outlives the second press of a double one, which would reach the calendar below. */
const DOUBLE_PRESS = 300;
/** In px; a lower window, as in a browser that enlarges its page, needs the gaps for the entries. */
const ROOM_FOR_GAPS = 450;

interface AddMenuProps {
  close: () => void;
  /** By the guide's tooltip. */
  isAppointmentPointedAt: boolean;
  /**
   * Given to the appointment entry alone, the only one the guide points at.
   */
  onCloseTooltip: () => void;
  style: StyleProp<ViewStyle>;
}

export function AddMenu({ close, isAppointmentPointedAt, onCloseTooltip, style }: AddMenuProps) {
  // Turns true with the first choice and is not reset: the menu then takes presses itself but
  // passes none to its entries, so a double press cannot open two forms.
  const [isChosen, setIsChosen] = useState(false);
  // closeMenu can be handed over before its definition below, because function declarations are
  // hoisted.
  const logic = useAddButtonLogic({ closeMenu });
  // The initialiser function runs once, so the same animated value lasts through all renders and
  // the fade does not start over.
  const [opacity] = useState(() => new Animated.Value(0));
  // A window 449 px high gets gaps of 2, one of 450 px gets 16.
  const gap = useWindowDimensions().height < ROOM_FOR_GAPS ? 2 : 16;

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: FADE, useNativeDriver }).start();
  }, [opacity]);

  useSystemBack(true, close);

  // The logic calls this after it has opened a form or a sheet. Blocking comes at once, removal
  // 300 ms later; closing directly would let the second press fall through to the calendar.
  function closeMenu() {
    setIsChosen(true);
    setTimeout(close, DOUBLE_PRESS);
  }

  return (
    <Animated.View
      style={[styles.menu, style, { gap, opacity }]}
      pointerEvents={isChosen ? 'box-only' : 'auto'}
      testID="add-menu"
    >
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.backdrop} />
      <ActionButtonItem
        label={loc.t('reminders_set_reminder')}
        backgroundColor={palette.yellow}
        iconName={QvIcons.ActionAlarmClock}
        onPress={logic.onPressReminder}
        testID="add-reminder"
      />
      {logic.hasSchedules && (
        <ActionButtonItem
          label={loc.t('bloquear')}
          backgroundColor={palette.gray600}
          iconName={QvIcons.ActionLock}
          onPress={logic.onPressBlock}
          testID="add-block"
        />
      )}
      {logic.isVideoConsultationEnabled && (
        <ActionButtonItem
          label={loc.t('create_appointment_online_consultation_checkbox_cta_mark')}
          backgroundColor={palette.purple}
          iconName={QvIcons.MediaVideoConsultation}
          onPress={logic.onPressVideoConsultation}
        />
      )}
      {logic.isPhysicalScheduleEnabled && (
        <ActionButtonItem
          label={loc.t('new_appointment')}
          backgroundColor={palette.blueDark}
          iconName={QvIcons.ActionCalendar}
          onPress={logic.onPressAppointment}
          tooltipIsVisible={isAppointmentPointedAt}
          tooltipTitle={loc.t('doctor_app_start_guide_action_add_visit_tooltip_tap_visit')}
          tooltipOnclose={onCloseTooltip}
          testID="add-appointment"
        />
      )}
    </Animated.View>
  );
}

/**
 * Entries gather at the bottom right, by the button, and the style from the parent adds the
 * padding that keeps them clear of it. The backdrop comes first among the children, so the entries
 * lie above it.
 */
const styles = StyleSheet.create({
  menu: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: getColorWithOpacity('white', 0.92) },
});
