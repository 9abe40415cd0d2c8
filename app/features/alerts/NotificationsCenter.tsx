/*
 * Shows one switch for push messages of the account and, when this device doesn't allow them, a
 * banner that leads to its settings. The two come from different sources: the switch is filled
 * from the fetched notification settings and saves through a mutation, while the banner asks the
 * device itself. Neither reads the other's state, so the switch can be on while the banner says
 * that nothing will show.
 */
import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { Background } from '@/components/views/Background';
import { useOnMount } from '@/core/effects';
import { isFirstNotificationsCenterVisitAtom } from '@/core/firstVisits';
import { loc } from '@/core/localisation';
import { Switch } from '@/design-system/choices/Switch';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { onAppStateChange } from '@/platform/appState';
import { openAppSettings } from '@/platform/links';
import { useMutation } from '@/store';
import { UPDATE_NOTIFICATION_SETTINGS } from '@/store/notifications/mutations';
import { hasPushNotificationPermissions } from '@/store/notifications/permission';
import { GET_NOTIFICATION_SETTINGS } from '@/store/notifications/queries';
import type { NotificationSettings } from '@/store/notifications/types';

/** Whether the account sends messages to phones, and whether this device shows them. */
export function NotificationsCenter() {
  // The setter alone is taken, so this screen doesn't render again when the flag changes.
  const setIsFirstVisit = useSetAtom(isFirstNotificationsCenterVisitAtom);
  useOnMount(() => {
    setIsFirstVisit(false);
    trackEvent('dappNotificationsCenter', 'open');
  });
  // The same object feeds the whole screen: FetchedView hands its settings to the children, and
  // its refresh and isRefreshing drive the pull to refresh.
  const fetched = useFetched(GET_NOTIFICATION_SETTINGS, {
    // A null answer becomes undefined, so there is one value for "no settings" and PushSwitch is
    // typed without null.
    select: ({ notificationSettings }) => notificationSettings ?? undefined,
  });

  return (
    <Background>
      <QvScreenHeader
        align="left"
        onGoBack={popScreen}
        title={loc.t('app_for_doctors_notifications_section_title')}
      />
      <FetchedView fetched={fetched}>
        {(settings) => (
          <StretchedScrollView loading={fetched.isRefreshing} onRefresh={fetched.refresh}>
            <ResponsiveContainer noPadding>
              <DeviceBanner />
              <PushSwitch settings={settings} />
            </ResponsiveContainer>
          </StretchedScrollView>
        )}
      </FetchedView>
    </Background>
  );
}

/** Changes in the device's settings show as soon as the user is back from there. */
function useIsAllowedOnDevice() {
  // Starts as true so that the banner doesn't flash up before the device has answered the first
  // check.
  const [isAllowed, setIsAllowed] = useState(true);
  useEffect(() => {
    // The answer goes straight into the state. A failed check is swallowed and leaves the last
    // known answer, which is true if none came before.
    const check = () => hasPushNotificationPermissions().then(setIsAllowed, () => undefined);
    check();
    // What onAppStateChange returns is handed to React as the effect's cleanup, which runs when
    // the banner's component unmounts.
    return onAppStateChange((state) => {
      // The permission can change while the user is in the device's settings, so it is asked for
      // again on the return to 'active'. Other states ask nothing.
      if (state === 'active') check();
    });
  }, []);
  return isAllowed;
}

function DeviceBanner() {
  // The hook sits in the condition but runs on every render, before the early return, so the order
  // of hooks stays the same whether or not the banner shows.
  if (useIsAllowedOnDevice()) return null;

  function goToSettings() {
    trackEvent('dappNotificationsCenter', 'goToSettings');
    // Nothing waits for the settings to open, so a failure is caught here or it would be an
    // unhandled rejection.
    openAppSettings().catch(() => undefined);
  }
  return (
    <>
      <View style={styles.banner}>
        <QvText type={textTypes.body.smallRegular}>
          {loc.t('app_for_doctors_notifications_push_warning_activate_device_descr')}
        </QvText>
        <QvLink onPress={goToSettings}>
          {loc.t('app_for_doctors_notifications_push_warning_activate_device_cta')}
        </QvLink>
      </View>
      <QvDivider />
    </>
  );
}

function PushSwitch({ settings }: { settings: NotificationSettings }) {
  const { action: updateSettings } = useMutation(UPDATE_NOTIFICATION_SETTINGS);
  // The callback gets the newly chosen value, while settings.notifyByPush is the one last fetched.
  const push = useInstantSetting(settings.notifyByPush, async (notifyByPush) => {
    // The fetched settings are sent along with the changed field, and notifyByPush comes last so
    // that it wins over the old value in the spread.
    await updateSettings({ variables: { id: settings.id, input: { ...settings, notifyByPush } } });
    // Runs after the awaited save, so a save that rejects is not counted, and the rejection passes
    // on to useInstantSetting.
    trackEvent('dappNotificationsCenter', notifyByPush ? 'enablePush' : 'disablePush');
  });

  return (
    <>
      <View style={styles.row}>
        <View style={styles.texts}>
          <QvText>{loc.t('app_for_doctors_notifications_push_title')}</QvText>
          <QvText type={textTypes.body.xSmallRegular} color="gray600">
            {loc.t('app_for_doctors_notifications_push_descr')}
          </QvText>
        </View>
        <Switch
          value={push.value}
          onValueChange={push.choose}
          accessibilityLabel={loc.t('app_for_doctors_notifications_push_title')}
        />
      </View>
      <QvDivider />
    </>
  );
}

const styles = StyleSheet.create({
  banner: { padding: 16, backgroundColor: palette.blueLight, alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', padding: 16, backgroundColor: palette.white },
  texts: { flex: 1, marginRight: 16 },
});
