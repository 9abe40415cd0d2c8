/*
 * Floats a round plus button over the calendar and opens or closes the menu of things to add. It
 * also joins that button to the guide for the first visit: useTooltips says which step is visible,
 * and a press on the button moves the guide from the button to the menu's appointment entry.
 * Closing either tooltip ends the guide.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomTooltip } from '@/components/tooltip/CustomTooltip';
import { Circle } from '@/components/views/Circle';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Touchable } from '@/design-system/Touchable';

import { AddMenu } from './AddMenu';
import { BUTTON_SIZE } from './buttonSize';
import { TOOLTIPS, useTooltips } from './useTooltips';

const MARGIN = 16;
/** Lets the menu open first. */
const NEXT_TOOLTIP_DELAY = 600;

/** Floats over the calendar and offers what can be added to it. */
export function AddButton() {
  const [isOpen, setIsOpen] = useState(false);
  const { isGuided, visibleTooltip, nextTooltip, hideTooltip } = useTooltips();
  const finishOnboarding = () => hideTooltip({ finishOnboarding: true });

  // The guide begins at the button.
  const [wasGuided, setWasGuided] = useState(isGuided);
  // Adjusts the state during render, so no frame shows the old menu under a guide that has just
  // begun. Storing isGuided first makes the test false on the next pass; without that the render
  // would repeat endlessly. The end of a guide leaves the menu as it is.
  if (wasGuided !== isGuided) {
    setWasGuided(isGuided);
    if (isGuided) setIsOpen(false);
  }

  function toggle() {
    setIsOpen(!isOpen);
    if (!isGuided) return;
    hideTooltip();
    // Counts on from the step of this render, even though hideTooltip has just asked for NONE:
    // from ON_BUTTON, 1, it shows 1 + 1 = 2, ON_APPOINTMENT, after 600 ms.
    nextTooltip(NEXT_TOOLTIP_DELAY);
  }

  return (
    <View style={styles.area}>
      <View style={styles.button}>
        <CustomTooltip
          isVisible={visibleTooltip === TOOLTIPS.ON_BUTTON}
          title={loc.t('doctor_app_start_guide_action_add_visit_tooltip_tap_plus')}
          placement="left"
          onClose={finishOnboarding}
        >
          <Touchable
            onPress={toggle}
            accessibilityLabel={loc.t('add_generic')}
            aria-expanded={isOpen}
            testID="add-button"
            style={styles.touchable}
          >
            <Circle size={BUTTON_SIZE} color={palette.blue}>
              <QvIcon name={QvIcons.ActionPlus} size="lg" color="white" />
            </Circle>
          </Touchable>
        </CustomTooltip>
      </View>
      {isOpen && (
        <AddMenu
          close={() => setIsOpen(false)}
          isAppointmentPointedAt={visibleTooltip === TOOLTIPS.ON_APPOINTMENT}
          onCloseTooltip={finishOnboarding}
          style={styles.menu}
        />
      )}
    </View>
  );
}

/**
 * The area covers the calendar but lets touches through wherever it has no child. The menu's
 * bottom padding is 16 + 56 + 16 = 88 px, which ends the entries one margin above the button.
 */
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'box-none' },
  menu: { paddingRight: MARGIN, paddingBottom: MARGIN + BUTTON_SIZE + MARGIN },
  // Above the menu that it opens: the keyboard then goes on to the menu's entries.
  button: { position: 'absolute', right: MARGIN, bottom: MARGIN, zIndex: 1 },
  touchable: { borderRadius: BUTTON_SIZE / 2 },
});
