/*
 * Draws the tab bar from the navigator's state and the items allowed to the account. While the
 * splash is up it renders Tabs with no badges; afterwards TabsWithBadges runs the queries and
 * hands the result to the same Tabs. A press goes out as a tabPress event first, and moves the
 * navigator only if no listener prevented it.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Footer } from '@/components/footer/Footer';
import { FooterTab } from '@/components/footer/FooterTab';
import { isBootSplashVisibleAtom } from '@/core/bootSplashState';
import { loc } from '@/core/localisation';
import { SCREEN_KEY_SETTINGS } from '@/navigation/screens/account';
import { useQuery } from '@/store';
import { GET_COLOR_SCHEMAS } from '@/store/colorSchemas/queries';

import { type Badges, useBadges } from './badges/useBadges';
import type { TabItem } from './menuItems';
import { AccountIcon, TabIcon } from './TabIcon';

interface FooterBarProps extends Pick<BottomTabBarProps, 'state' | 'navigation'> {
  items: TabItem[];
}

/** Below it, in px, a fifth of the window is less than some languages' longest label. */
const ROOM_FOR_EVEN_TABS = 375;

/** Takes the place of the navigator's own bar. Behind the splash nobody misses its badges. */
export const FooterBar = (props: FooterBarProps) =>
  useAtomValue(isBootSplashVisibleAtom) ? (
    <Tabs {...props} badges={{}} />
  ) : (
    <TabsWithBadges {...props} />
  );

/**
 * A component of its own because hooks can't be called conditionally: its queries start only once
 * FooterBar mounts it, after the splash.
 */
function TabsWithBadges(props: FooterBarProps) {
  // Until the answer comes the calendar draws with the colours of the last time.
  useQuery(GET_COLOR_SCHEMAS);
  return <Tabs {...props} badges={useBadges()} />;
}

/**
 * Routes come from the navigator and looks from items; the two are matched by name, not by
 * position.
 */
function Tabs({ state, navigation, items, badges }: FooterBarProps & { badges: Badges }) {
  const { width } = useWindowDimensions();

  // Pressing the tab that is already active takes the same path, event included.
  function open({ key, name }: { key: string; name: string }) {
    // The target is the route's key, so only that tab's listeners hear it, such as the one
    // NavigationFooter sets for reporting.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (event.defaultPrevented) return;
    // Targeting state.key has this tab navigator handle the action. With merge, a route keeps the
    // parameters it already has.
    navigation.dispatch({
      ...CommonActions.navigate(name, undefined, { merge: true }),
      target: state.key,
    });
  }

  return (
    <Footer testID="tab-bar">
      <View role="tablist" style={styles.tabs}>
        {state.routes.map((route, index) => {
          const item = items.find(({ section }) => section === route.name);
          // A route without an item gets no button, yet index still counts it, so the comparison
          // with state.index stays right.
          if (!item) return null;
          const Icon = item.section === SCREEN_KEY_SETTINGS ? AccountIcon : TabIcon;
          // At 360 px five even tabs would get 72 px each, so each takes the width its label
          // needs; from 375 px on they are equal.
          return (
            <View key={route.key} style={width < ROOM_FOR_EVEN_TABS ? styles.asNeeded : styles.tab}>
              <FooterTab
                tabBarIcon={({ focused }) => <Icon name={item.icon} focused={focused} />}
                label={loc.t(item.textKey)}
                isActive={index === state.index}
                onPress={() => open(route)}
                tabBarBadgeCounter={badges[item.section]?.counter}
                badgeText={badges[item.section]?.text}
                testID={`tab-${route.name}`}
              />
            </View>
          );
        })}
      </View>
    </Footer>
  );
}

const styles = StyleSheet.create({
  // The bar is lower and wider than a footer with buttons.
  tabs: { flexDirection: 'row', marginVertical: -8, marginHorizontal: -16 },
  tab: { flex: 1 },
  asNeeded: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
});
