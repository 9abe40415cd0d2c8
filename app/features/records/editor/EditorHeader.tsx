/*
 * Draws the bar above the episode editor: the way back, a title with a line beneath it, and the
 * save link. The patient is queried only for the name in that second line. Whether saving is
 * possible is decided outside: a given `onMissing` disables the link and is handed over to answer
 * the press instead of `onSave`.
 */
import { StyleSheet, View } from 'react-native';

import { HeaderSaveLink } from '@/components/saving/HeaderSaveLink';
import { getLongDateFormat } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { HeaderControl } from '@/design-system/headers/HeaderControl';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvBadge } from '@/design-system/QvBadge';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { useQuery } from '@/store';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Episode } from '@/store/records/types';

interface EditorHeaderProps {
  patientId: number;
  /** None of a new episode. */
  record?: Episode;
  isSaving: boolean;
  onSave: () => void;
  /** While the episode can't be saved: says what is missing. */
  onMissing?: () => void;
}

/** Whose episode it is; of a draft, when it was last written. */
export function EditorHeader({
  patientId,
  record,
  isSaving,
  onSave,
  onMissing,
}: EditorHeaderProps) {
  // Until the patient has arrived the name is an empty string, so the header is drawn at once and
  // its second line fills in later.
  const { data } = useQuery(GET_PATIENT_SINGLE, { variables: { id: patientId } });
  // A new episode has no record; both values are then undefined, which gives no badge and the
  // patient's name.
  const { isDraft, lastSavedDraft } = record ?? {};
  const name = data?.patient ? getPatientFullName(data.patient) : '';
  // A draft with a `lastSavedDraft` shows that date instead of the name. A draft without one shows
  // the name, still beside the badge, which depends on `isDraft` alone.
  const subtitle = isDraft && lastSavedDraft ? getLongDateFormat(lastSavedDraft) : name;
  return (
    <QvHeader
      align="left"
      size="md"
      safeArea
      renderLeft={<HeaderControl onGoBack={popScreen} offset="left" />}
      renderContent={
        <View style={styles.fill}>
          <QvText
            type={textTypes.body.medium}
            numberOfLines={1}
            ellipsizeMode="middle"
            accessibilityRole="header"
          >
            {loc.t(record ? 'ehr_mobile_visits_tab_episode_tag' : 'ehr_create_new_episode')}
          </QvText>
          <View style={styles.row}>
            {isDraft && <QvBadge>{loc.t('ehr_draft_title')}</QvBadge>}
            <QvText
              type={textTypes.body.smallRegular}
              color="gray600"
              numberOfLines={1}
              style={styles.fill}
            >
              {subtitle}
            </QvText>
          </View>
        </View>
      }
      renderRight={
        <HeaderSaveLink
          isSaving={isSaving}
          disabled={Boolean(onMissing)}
          onPress={onSave}
          onPressDisabled={onMissing}
          testID="save-episode"
        />
      }
    />
  );
}

/**
 * `fill` gives the texts the width that is left, within which they are cut to one line.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
