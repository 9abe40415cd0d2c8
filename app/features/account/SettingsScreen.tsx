/*
 * Loads the profile once for the whole tab and hands it to the header and to the list below. The
 * header takes it even while it is undefined, whereas the list is rendered by FetchedView with a
 * profile at hand. From the profile come the access rights, from these the rows, and each row
 * carries its own press handler. Logging out swaps the list for a spinner until the store has been
 * reset.
 */
import { useAtom } from 'jotai';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { askToLogOut } from '@/auth/session/askToLogOut';
import { FailedPart } from '@/components/fetched/FailedPart';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { useReadableWidth } from '@/components/layout/useReadableWidth';
import { QvSpinner } from '@/components/QvSpinner';
import { isDeveloperOptionActived } from '@/components/version/developerOptions';
import { VersionComponent } from '@/components/version/VersionComponent';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvBadge } from '@/design-system/QvBadge';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { logoutAndResetStore } from '@/store/logout';
import { GET_PROFILE } from '@/store/user/queries';
import type { UserProfile } from '@/store/user/types';

import { SettingsBanner } from './banners/SettingsBanner';
import { SettingsHeader } from './SettingsHeader';
import { getSettingsRows, type SettingsRow } from './settingsRows';
import { RatePrompt } from './shared/RatePrompt';
import { useSettingsAccess } from './useSettingsAccess';

/** The account tab: everything that is set once, and the way out. */
export function SettingsScreen() {
  // A null profile is turned into undefined, which SettingsHeader shows as loading.
  const fetched = useFetched(GET_PROFILE, { select: ({ getProfile }) => getProfile ?? undefined });
  return (
    <Background>
      <SettingsHeader profile={fetched.data} />
      <FetchedView fetched={fetched}>{(profile) => <Settings profile={profile} />}</FetchedView>
    </Background>
  );
}

/**
 * The rows depend on access alone; the logout handler is passed in from here because it drives the
 * spinner of this component. A row's testID is also its React key and decides about the caret, so
 * it has to be unique, and renaming 'logout' would give that row a caret.
 */
function Settings({ profile }: { profile: UserProfile }) {
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  // Held in an atom and not in local state, so other components that read the atom see the same
  // value and it outlives this screen.
  const [hasDeveloperOptions, setHasDeveloperOptions] = useAtom(isDeveloperOptionActived);
  const access = useSettingsAccess(profile);
  const maxWidth = useReadableWidth();

  // Runs as the callback of askToLogOut, not directly on the press. The spinner is set before the
  // reset and taken away once the reset has resolved.
  async function logout() {
    setIsLoggingOut(true);
    trackEvent('dappAuth', 'logout');
    await logoutAndResetStore();
    setIsLoggingOut(false);
  }

  // Stands below the hooks, which have to run in the same order on each render. With the list
  // gone, no row can be pressed during the reset.
  if (isLoggingOut) return <QvSpinner />;
  return (
    <>
      <ScrollView
        contentContainerStyle={[styles.content, { maxWidth }]}
        accessibilityLabel="settings-screen"
        testID="settings-screen"
      >
        <SettingsBanner />
        {getSettingsRows(access, () => askToLogOut(logout)).map((row) => (
          <Row key={row.testID} {...row} hasCaret={row.testID !== 'logout'} />
        ))}
      </ScrollView>
      <RatePrompt />
      <VersionComponent
        showDeveloperOptions={hasDeveloperOptions}
        setShowDeveloperOptions={setHasDeveloperOptions}
      />
    </>
  );
}

/**
 * A row whose data failed keeps its place in the list, but loses caret and press handler, and
 * FailedPart takes the place of the title. The fields of failed are spread into FailedPart as its
 * props, so their shapes have to match.
 */
const Row = ({
  testID,
  icon,
  title,
  isNew,
  failed,
  hasCaret,
  onPress,
}: SettingsRow & { hasCaret: boolean }) => (
  <>
    <ListItem
      renderLeft={<QvIcon name={icon} />}
      renderRight={hasCaret && !failed && <QvIcon name={QvIcons.CaretCaretRight} />}
      onPress={failed ? undefined : onPress}
      testID={testID}
    >
      <View style={styles.row}>
        <View style={styles.title}>
          {failed ? (
            <FailedPart name={title} {...failed} />
          ) : (
            <ListItemTitle>{title}</ListItemTitle>
          )}
        </View>
        {isNew && (
          <QvBadge color="blue" emphasis="low">
            {loc.t('new')}
          </QvBadge>
        )}
      </View>
    </ListItem>
    <QvDivider />
  </>
);

/**
 * The auto margins centre the content once maxWidth is narrower than the screen. The flex on the
 * title takes up the free width, which pushes the badge to the right end of the row.
 */
const styles = StyleSheet.create({
  content: { width: '100%', marginHorizontal: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
});
