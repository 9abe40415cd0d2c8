/*
 * Builds the header of the settings: the name of the profile, or a loading header while there is
 * none, and an icon that leads to the choice of another doctor. Two queries decide whether the
 * icon appears, one for the hosts and one for the doctors of a clinic. A tap first passes through
 * askBeforeLeavingAll, then waits for unsent changes, and only then resets the navigation.
 */
import { useState } from 'react';

import { HeaderLoading } from '@/components/loading/HeaderLoading';
import { QvSpinner, QvSpinnerColors, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { isClinicUserTypeCode } from '@/core/session/userTypes';
import { untilSent } from '@/core/unsaved';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { resetScreen } from '@/navigation';
import { askBeforeLeavingAll } from '@/navigation/leaving';
import { CLINIC_SELECT_DOCTOR_SCREEN, SELECT_DOCTOR_SCREEN } from '@/navigation/screens/shell';
import { useQuery } from '@/store';
import { GET_CLINIC_DOCTORS } from '@/store/clinicDoctors/queries';
import { GET_HOSTS } from '@/store/hosts/queries';
import type { UserProfile } from '@/store/user/types';

/** Who is signed in, and the way to another doctor for who works for several. */
export function SettingsHeader({ profile }: { profile: UserProfile | undefined }) {
  const { data, error } = useQuery(GET_HOSTS);
  const hosts = data?.hosts ?? [];
  const isInClinic = isClinicUserTypeCode(profile?.userTypeId);
  // For a user outside a clinic the query is skipped and the fallback gives an empty list, so the
  // hosts alone decide.
  const doctors = useQuery(GET_CLINIC_DOCTORS, { skip: !isInClinic }).data?.doctors ?? [];
  // The screen of the choice asks again: without the way there, a failure would pass for no choice.
  const canHaveHosts = hosts.length > 1 || (Boolean(error) && !data);
  // One host and one clinic doctor give no icon, two of either do. A failed host query with no
  // data at hand gives it as well.
  const hasChoice = canHaveHosts || doctors.length > 1;
  const [isLeaving, setIsLeaving] = useState(false);

  async function chooseAnother() {
    setIsLeaving(true);
    // What fails after the change could no longer be mended.
    const canLeave = await untilSent();
    // The spinner goes before the answer is looked at: if leaving isn't possible, the user stays
    // here and the icon is back for another try.
    setIsLeaving(false);
    // Who has both kinds of choice is sent to the hosts, as canHaveHosts is tested first.
    if (canLeave) resetScreen(canHaveHosts ? SELECT_DOCTOR_SCREEN : CLINIC_SELECT_DOCTOR_SCREEN);
  }

  return (
    <QvHeader
      align="left"
      safeArea
      renderLeft={null}
      renderContent={profile ? <ScreenTitle>{profile.name}</ScreenTitle> : <HeaderLoading />}
      renderRight={
        hasChoice &&
        (isLeaving ? (
          <QvSpinner full={false} size={QvSpinnerSizes.sm} color={QvSpinnerColors.gray} />
        ) : (
          <QvIcon
            name={QvIcons.HumanUser}
            size="md"
            offset="right"
            accessibilityLabel={loc.t('change_user')}
            onPress={() => askBeforeLeavingAll(chooseAnother)}
            testID="change-host"
          />
        ))
      }
    />
  );
}
