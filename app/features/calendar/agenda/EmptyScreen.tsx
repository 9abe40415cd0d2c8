/*
 * Fills the agenda's place when it has no rows. getEmptyTexts picks translation keys from the kind
 * of view and the user's type, and EmptyScreen draws whichever of them are present. The body and
 * the button are optional, so a missing key removes its element instead of leaving a gap. The
 * button opens the schedules screen.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { loc, type TranslationKey } from '@/core/localisation';
import { isDoctorOrMedicalCenterUserTypeCode } from '@/core/session/userTypes';
import { Alignment } from '@/design-system/alignment';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_SCHEDULES } from '@/navigation/screens/schedules';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { EmptyIllustration } from './EmptyIllustration';

interface EmptyTexts {
  heading: TranslationKey;
  body?: TranslationKey;
  /** Leads to the working hours; only some users may set them. */
  button?: TranslationKey;
}

/**
 * The order of the checks matters: the view of all events comes first, so there even a doctor gets
 * the bare "no results" heading and no button. The user's type counts only in the other view.
 */
function getEmptyTexts(
  isAllEventsView: boolean,
  userTypeId: number | string | null | undefined,
): EmptyTexts {
  if (isAllEventsView) return { heading: 'mobile_no_results' };
  // A user type that is null or undefined is passed on as it is; whatever this check turns down
  // gets the general texts, which have no button.
  if (isDoctorOrMedicalCenterUserTypeCode(userTypeId)) {
    return {
      heading: 'doctor_app_calendar_empty_state_ind_clinic_admin_header',
      body: 'doctor_app_calendar_empty_state_ind_clinic_admin_body',
      button: 'doctor_app_calendar_empty_state_ind_clinic_admin_cta',
    };
  }
  return {
    heading: 'doctor_app_calendar_empty_state_general_header',
    body: 'doctor_app_calendar_empty_state_general_body',
  };
}

/** In px; in a lower window the texts and the button need the illustration's room. */
const ROOM_FOR_ILLUSTRATION = 700;

/** Without any row: nothing is booked, or there are no working hours yet. */
export function EmptyScreen({ isAllEventsView }: { isAllEventsView: boolean }) {
  // Follows the window, so turning the device or resizing a split screen adds or removes the
  // illustration at once: it is drawn at a height of 700 and left out at 699.
  const { height } = useWindowDimensions();
  const { profile } = useGetDoctor();
  // The keys are chosen anew with each drawing, so the texts follow when the profile's user type
  // changes.
  const { heading, body, button } = getEmptyTexts(isAllEventsView, profile.userTypeId);
  return (
    <View style={styles.page} testID="agenda-empty">
      {height >= ROOM_FOR_ILLUSTRATION && <EmptyIllustration />}
      <View style={styles.texts}>
        <QvText type={textTypes.heading.h3SemiBold} align={Alignment.Center}>
          {loc.t(heading)}
        </QvText>
        {body && (
          <QvText color="gray600" align={Alignment.Center}>
            {loc.t(body)}
          </QvText>
        )}
      </View>
      {button && (
        <QvButton variant="primary" onPress={() => openScreenWithPush(SCREEN_KEY_SCHEDULES)}>
          {loc.t(button)}
        </QvButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    // The add button floats over the corner.
    paddingBottom: 88,
    backgroundColor: palette.white,
  },
  texts: { gap: 8, maxWidth: 400 },
});
