/*
 * Fetches the alerts, lists those whose type has a text here and marks them as read up to the
 * newest. The answer is split in two: newest, taken before filtering, drives the marking, and
 * shown feeds the list. Paging happens on the device, where pages says how much of shown is on
 * view, and list presents that in the form FetchedList takes. One alert is deleted from its own
 * row, all of them from the bin in the header after a question.
 */
import { useState } from 'react';

import { FetchedList } from '@/components/fetched/FetchedList';
import type { FetchedRows } from '@/components/fetched/fetched';
import { useFetched } from '@/components/fetched/useFetched';
import { Background } from '@/components/views/Background';
import { Empty } from '@/components/views/Empty';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { isClinicUserTypeCode } from '@/core/session/userTypes';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { WorkSans } from '@/design-system/ScaledText';
import { showAlert } from '@/platform/alert';
import { useMutation, useQuery } from '@/store';
import { DELETE_ALERT, DELETE_ALERTS, READ_ALERTS } from '@/store/alerts/mutations';
import { GET_ALERTS } from '@/store/alerts/queries';
import type { Alert } from '@/store/alerts/types';
import { GET_PROFILE } from '@/store/user/queries';

import { AlertRow, type ShownAlert } from './AlertRow';
import { isAlertType } from './alertTexts';

/** All alerts come in one answer; as many more show each time the list's end is reached. */
const PAGE_SIZE = 10;

/**
 * A type guard, so filtering with it yields ShownAlert[] and the rows can look things up by type.
 */
const isShown = (alert: Alert): alert is ShownAlert => isAlertType(alert.type);

/** What has happened in the practice without the user, the newest first. */
export function AlertsScreen() {
  // The first alert is taken as the newest, so this relies on the order of the answer; nothing is
  // sorted here. An answer that holds only unknown types counts as empty, though it still has a
  // newest one to mark as read.
  const fetched = useFetched(GET_ALERTS, {
    select: ({ alerts }) => alerts && { newest: alerts[0], shown: alerts.filter(isShown) },
    isEmpty: ({ shown }) => shown.length === 0,
  });
  const [pages, setPages] = useState(1);
  const alerts = fetched.data?.shown ?? [];
  // With 25 alerts the first page shows 10 and the second 20, both with 'more'; the third asks for
  // 30, gets 25 and says 'none'. Exactly 10 alerts give 'none' at once. Before the first answer
  // data stays undefined instead of an empty list, so that loading isn't taken for having no
  // alerts.
  const list = {
    ...fetched,
    data: fetched.data && alerts.slice(0, pages * PAGE_SIZE),
    nextPage: alerts.length > pages * PAGE_SIZE ? 'more' : 'none',
    // Makes the slice longer without a request, as all alerts are already here.
    loadNextPage: () => setPages(pages + 1),
  } as FetchedRows<ShownAlert>;
  const { action: readAlerts } = useMutation(READ_ALERTS);
  const { action: deleteAlert } = useMutation(DELETE_ALERT);
  const { action: deleteAlerts } = useMutation(DELETE_ALERTS);
  const profile = useQuery(GET_PROFILE).data?.getProfile;

  // Whoever has seen the newest one has seen them all, with those that can't be shown.
  const newestId = fetched.data?.newest?.id;
  // Depends on the id, so reading the same newest alert again sends nothing. An empty list has no
  // id and is passed over. A failure is dropped in silence, since the user didn't ask for this and
  // has nothing to repeat.
  useOnChange(newestId, () => {
    if (newestId) readAlerts({ variables: { input: { id: newestId } } }).catch(() => undefined);
  });

  // Opens the question and deletes nothing itself; that waits for the second button.
  const askToDeleteAll = () =>
    showAlert('', loc.t('notifications_alert_erase_all_notifications_little_bell'), [
      { text: loc.t('no'), style: 'cancel' },
      {
        text: loc.t('si'),
        style: 'destructive',
        // Goes out without ids, so it isn't limited to the alerts on view. The catch tells the
        // user of a failure, which would otherwise be an unhandled rejection.
        onPress: () => deleteAlerts().catch(tellNetworkFailure),
      },
    ]);

  return (
    <Background>
      <QvHeader
        align="left"
        safeArea
        renderLeft={null}
        renderContent={
          <WorkSans size="xl" accessibilityRole="header">
            {loc.t('notifications_title_for_mobile')}
          </WorkSans>
        }
        renderRight={
          <QvIcon
            name={QvIcons.ActionBin}
            size="md"
            offset="right"
            isDisabled={list.status !== 'ready'}
            accessibilityLabel={loc.t('delete_generic')}
            onPress={askToDeleteAll}
            testID="delete-alerts"
          />
        }
      />
      <FetchedList
        list={list}
        empty={
          <Empty
            iconName={QvIcons.ActionAlarm}
            message={loc.t('notifications_no_new_notifications_little_bell')}
          />
        }
        renderRow={(alert) => (
          <AlertRow
            key={alert.id}
            alert={alert}
            showsDoctor={isClinicUserTypeCode(profile?.userTypeId)}
            onDelete={() => deleteAlert({ variables: { id: alert.id } })}
          />
        )}
      />
    </Background>
  );
}
