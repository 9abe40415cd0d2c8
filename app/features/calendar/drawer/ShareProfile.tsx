/*
 * Offers a row that shares the link to a doctor's public profile. The profile query yields the
 * doctor's id, the id yields the URL, and the row stays disabled until the URL is there.
 */
import { StyleSheet } from 'react-native';

import { shareLink } from '@/core/links/shareLink';
import { loc } from '@/core/localisation';
import { isSecretaryUserTypeCode } from '@/core/session/userTypes';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { useQuery } from '@/store';
import { GET_PROFILE_URL } from '@/store/clinicDoctors/queries';
import { GET_PROFILE } from '@/store/user/queries';

import { rowStyle } from './rowStyle';

/** The public profile of the doctor, or of the doctor that a secretary works for. */
function useGetShareProfileUrl(): string {
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  // For a secretary with hostId 12 and id 7 this gives 12. The || also skips a hostId of 0, so the
  // secretary's own 7 is used when no host is set.
  const id = isSecretaryUserTypeCode(profile?.userTypeId)
    ? profile?.hostId || profile?.id
    : profile?.id;
  // Waits for an id: while it is missing skip is true, so the 0 in the variables is not asked for.
  const { data } = useQuery(GET_PROFILE_URL, {
    skip: !id,
    variables: {
      id: id ?? 0,
      utmSource: 'app',
      utmMedium: 'copy_link',
      utmCampaign: 'doctor_share_profile',
    },
  });
  return data?.getDoctorUrl?.doctorUrl ?? '';
}

export function ShareProfile() {
  const url = useGetShareProfileUrl();
  return (
    <Touchable
      onPress={() => shareLink(url)}
      disabled={!url}
      hasInnerRing
      testID="share-profile"
      style={styles.row}
    >
      <QvIcon name={QvIcons.ActionCalendarShare} size="md" />
      <QvText color="gray600" numberOfLines={2} style={styles.text}>
        {loc.t('share_profile_modal_header')}
      </QvText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: rowStyle,
  text: { flex: 1 },
});
