/*
 * Draws the choice of a doctor for the screens that offer one; they supply the rows, the busy flag
 * and the handler. While a choice is carried out, a spinner takes the place of everything else.
 * Otherwise `FetchedView` gets the fetched rows with the views for failure and for an empty list,
 * and rows that have arrived are drawn as a list. A press hands the whole row back to the caller,
 * which does the actual change.
 */
import { type FetchedStates, FetchedView } from '@/components/fetched/FetchedView';
import type { Fetched } from '@/components/fetched/fetched';
import { List } from '@/components/list/List';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import { PlainPage } from '@/components/views/PlainPage';
import { hideBootSplash } from '@/core/bootSplashState';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { WorkSans } from '@/design-system/ScaledText';
import { logoutAndResetStore } from '@/store/logout';

import type { DoctorRow } from './handleHosts';

/**
 * `failed` is the view for a failed fetch; the caller brings it, as the screens differ in what
 * they show then.
 */
interface ChooseDoctorProps extends Pick<FetchedStates, 'failed'> {
  doctors: Fetched<readonly DoctorRow[]>;
  /** A choice is being carried out. */
  isBusy: boolean;
  onSelectDoctor: (doctor: DoctorRow) => void;
}

export function ChooseDoctor({ doctors, isBusy, failed, onSelectDoctor }: ChooseDoctorProps) {
  // This may be the first screen after a launch, so it takes the splash away itself. It does so on
  // mount, before the rows are there, or the spinner and the error view would stay hidden behind
  // it.
  useOnMount(hideBootSplash);

  // With the list gone, no second doctor can be pressed while the first choice is under way. The
  // hook above must stay before this return, as hooks have to run in every render.
  if (isBusy) return <QvSpinner />;
  return (
    <FetchedView fetched={doctors} failed={failed} empty={<NoDoctors />}>
      {(rows) => <Doctors rows={rows} onSelectDoctor={onSelectDoctor} />}
    </FetchedView>
  );
}

/**
 * With no doctor to choose there is no way onward, so the page offers the logout.
 */
const NoDoctors = () => (
  <PlainPage
    message={loc.t('qr_section_mobile_error_no_clinics_allowed')}
    buttonText={loc.t('Salir_menu')}
    onPress={() => logoutAndResetStore()}
  />
);

interface DoctorsProps {
  rows: readonly DoctorRow[];
  onSelectDoctor: (doctor: DoctorRow) => void;
}

/**
 * The id serves as the key and in the test's name for the row, so it must be unique in the list.
 * The username below the name tells doctors of the same name apart.
 */
function Doctors({ rows, onSelectDoctor }: DoctorsProps) {
  return (
    <Background testID="choose-doctor">
      <QvHeader
        renderLeft={<WorkSans size="xl">{loc.t('mobile_secretary_impersonate_doctor')}</WorkSans>}
      />
      <List
        data={rows}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={QvDivider}
        renderItem={({ item }) => (
          <ListItem
            size="md"
            onPress={() => onSelectDoctor(item)}
            accessibilityLabel={item.name}
            testID={`doctor-${item.id}`}
            renderLeft={<QvIcon name={QvIcons.HumanUserFilled} />}
            renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
          >
            <ListItemTitle>{item.name}</ListItemTitle>
            <ListItemSubtitle>{item.username}</ListItemSubtitle>
          </ListItem>
        )}
      />
    </Background>
  );
}
