import { View } from 'react-native';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { HeaderLoading } from '@/components/loading/HeaderLoading';
import { Background } from '@/components/views/Background';
import { format, getDateFormat, getRelativeDate, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { groupBy } from '@/core/utils/collections';
import { getPatientFullName } from '@/core/utils/texts';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvSpacer } from '@/design-system/QvSpacer';
import { Roboto, WorkSans } from '@/design-system/ScaledText';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_CHECKIN_REPORT } from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import { GET_CHECKIN_REPORT, GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { CheckInField, CheckInReport as Report } from '@/store/patients/types';

/** What a patient has filled in before a visit. */
export function CheckInReport({ checkinId = 0 }: ScreenParams[typeof SCREEN_KEY_CHECKIN_REPORT]) {
  const fetched = useFetched(GET_CHECKIN_REPORT, {
    variables: { id: checkinId },
    select: ({ checkInReport }) => checkInReport,
  });
  return (
    <Background>
      <QvHeader
        size="md"
        align="left"
        safeArea
        onGoBack={popScreen}
        renderContent={<Heading report={fetched.data} />}
      />
      <FetchedView fetched={fetched}>
        {({ filledFields }) => (
          <StretchedScrollView
            testID="patient-check-in-report"
            onRefresh={fetched.refresh}
            loading={fetched.isRefreshing}
          >
            <ResponsiveContainer>
              {/* The form's sections in their order. */}
              {Object.entries(groupBy(filledFields ?? [], getSection)).map(([id, fields]) => (
                <Section key={id} fields={fields} />
              ))}
            </ResponsiveContainer>
          </StretchedScrollView>
        )}
      </FetchedView>
    </Background>
  );
}

const getSection = ({ saasLocationId }: CheckInField) => saasLocationId;

function Heading({ report }: { report?: Report }) {
  const id = report?.patientId ?? 0;
  const patient = useQuery(GET_PATIENT_SINGLE, { variables: { id }, skip: !id }).data?.patient;
  if (!report?.startDateTime || !patient) return <HeaderLoading />;
  const patientName = getPatientFullName(patient);
  return (
    <View style={{ flexShrink: 1 }}>
      <WorkSans size="lg" numberOfLines={1} accessibilityRole="header">
        {loc.t('revidorida_mobile_patient_check_in_report', { patientName })}
      </WorkSans>
      <Roboto size="xs" color="gray600" numberOfLines={2}>
        {loc.t(
          'revidorida_mobile_information_about_the_visit_added_more_personal_information_date_hour',
          {
            patientName,
            Date: getRelativeDate(report.startDateTime),
            Hour: format(report.startDateTime, HOUR_24_MINUTE_FORMAT),
          },
        )}
      </Roboto>
    </View>
  );
}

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

function getFieldValue({ legacyField, fieldValue, fieldText }: CheckInField) {
  if (legacyField === 'DateOfBirth' && fieldValue) return getDateFormat(fieldValue);
  return fieldText ? `${fieldValue} - ${fieldText}` : fieldValue;
}
