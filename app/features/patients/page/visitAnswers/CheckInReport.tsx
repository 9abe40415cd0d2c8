/*
 * Draws the form a patient filled in before a visit, fetched by its check-in id. The report comes
 * first: its patient id feeds a second query for the name, which the header title and the line
 * about who told this both use. The filled fields are grouped by location id, and every group
 * becomes a block of name and value pairs. Pulling to refresh asks for the report again through
 * the same fetched object that decides what FetchedView shows.
 */
import { StyleSheet, View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { Background } from '@/components/views/Background';
import { format, getDateFormat, getRelativeDate, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { groupBy } from '@/core/utils/collections';
import { getPatientFullName } from '@/core/utils/texts';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvSpacer } from '@/design-system/QvSpacer';
import { Roboto } from '@/design-system/ScaledText';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_CHECKIN_REPORT } from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import { GET_CHECKIN_REPORT, GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { CheckInField } from '@/store/patients/types';

/** What a patient has filled in before a visit. */
export function CheckInReport({ checkinId = 0 }: ScreenParams[typeof SCREEN_KEY_CHECKIN_REPORT]) {
  // Without a check-in id the query still runs, with id 0.
  const fetched = useFetched(GET_CHECKIN_REPORT, {
    variables: { id: checkinId },
    // Unwraps the answer, so that fetched.data and the report handed to the render function are
    // the report itself.
    select: ({ checkInReport }) => checkInReport,
  });
  // A default parameter replaces undefined but not null, so a null patient id is turned into
  // undefined here and becomes 0 in the hook.
  const patientName = usePatientName(fetched.data?.patientId ?? undefined);
  return (
    <Background>
      <QvHeader
        size="md"
        align="left"
        safeArea
        onGoBack={popScreen}
        renderContent={
          <ScreenTitle>
            {loc.t('revidorida_mobile_patient_check_in_report', { patientName })}
          </ScreenTitle>
        }
      />
      <FetchedView fetched={fetched}>
        {(report) => (
          <StretchedScrollView
            testID="patient-check-in-report"
            onRefresh={fetched.refresh}
            loading={fetched.isRefreshing}
          >
            <ResponsiveContainer>
              {patientName !== '' && report.startDateTime && (
                <Origin patientName={patientName} moment={report.startDateTime} />
              )}
              {/* The form's sections in their order. */}
              {Object.entries(groupBy(report.filledFields ?? [], getSection)).map(
                ([id, fields]) => (
                  <Section key={id} fields={fields} />
                ),
              )}
            </ResponsiveContainer>
          </StretchedScrollView>
        )}
      </FetchedView>
    </Background>
  );
}

/**
 * The id becomes an object key, and Object.entries lists integer-like keys in ascending order:
 * fields with ids 12, 3 and 7 give sections 3, 7, 12, whatever order they arrive in.
 */
const getSection = ({ saasLocationId }: CheckInField) => saasLocationId;

/**
 * Gives an empty string until the patient is there, which the report takes as the sign to leave
 * out the origin line.
 */
function usePatientName(id = 0) {
  // While the report loads the id is 0, and the query is skipped rather than sent for a patient
  // that isn't known yet.
  const { data } = useQuery(GET_PATIENT_SINGLE, { variables: { id }, skip: !id });
  return data?.patient ? getPatientFullName(data.patient) : '';
}

/** Who told this, and when. */
const Origin = ({ patientName, moment }: { patientName: string; moment: string }) => (
  <Roboto size="sm" color="gray600" style={styles.origin}>
    {loc.t(
      'revidorida_mobile_information_about_the_visit_added_more_personal_information_date_hour',
      {
        patientName,
        Date: getRelativeDate(moment),
        Hour: format(moment, HOUR_24_MINUTE_FORMAT),
      },
    )}
  </Roboto>
);

/**
 * Dividers go above every field but the first, so three fields get two. The field name is the
 * React key, so names have to differ within a section.
 */
const Section = ({ fields }: { fields: readonly CheckInField[] }) => (
  <>
    {fields.map((field, position) => (
      <View key={field.fieldName}>
        {position > 0 && <QvDivider />}
        <ListItem>
          <ListItemTitle numberOfLines={undefined}>{field.fieldName}</ListItemTitle>
          <ListItemSubtitle numberOfLines={undefined}>{getFieldValue(field)}</ListItemSubtitle>
        </ListItem>
      </View>
    ))}
    <QvSpacer size={4} />
  </>
);

/**
 * The text of the answer as the row shows it; the field's own name plays no part in how it is
 * formatted.
 */
function getFieldValue({ legacyField, fieldValue, fieldText }: CheckInField) {
  // An empty date of birth skips the formatter and falls through to the line below.
  if (legacyField === 'DateOfBirth' && fieldValue) return getDateFormat(fieldValue);
  // Value "Yes" with text "since May" reads "Yes - since May"; without a text the value stands
  // alone.
  return fieldText ? `${fieldValue} - ${fieldText}` : fieldValue;
}

const styles = StyleSheet.create({ origin: { paddingHorizontal: 24, paddingBottom: 16 } });
