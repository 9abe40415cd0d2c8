/*
 * Builds the tab navigator from two sources: useMenuItems decides which tabs exist and in what
 * order, and the table in tabs says what each one shows. FooterBar replaces the bar, and TabPage
 * wraps each page.
 */
import type { ComponentType } from 'react';

import { getLocalCountry } from '@/core/markets';
import { createTabNavigator } from '@/platform/tabNavigator';

import { declareScreens } from '../screens/table';
import { tabs } from '../screens/tabs';
import { FooterBar } from './FooterBar';
import type { TabKey } from './menuItems';
import { onOpenScreen } from './onOpenScreen';
import { TabPage } from './TabPage';
import { useMenuItems } from './useMenuItems';

const Tab = createTabNavigator();

/**
 * Made once, outside the component: declareScreens creates new component functions on each call,
 * and a new one at each drawing would remount the screens and lose their state.
 */
const tabComponents = Object.fromEntries(
  declareScreens(tabs).map(({ name, component }) => [name, component]),
) as Record<TabKey, ComponentType>;

/** The first screen of a signed-in user: the tabs and their bar. */
export function NavigationFooter() {
  const { items, isLoading } = useMenuItems();
  // No bar is drawn while the accesses load, so tabs don't come and go before the user's eyes.
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <TabPage>{children}</TabPage>}
      tabBar={(props) => (isLoading ? null : <FooterBar {...props} items={items} />)}
    >
      {items.map((item) => (
        <Tab.Screen
          key={item.section}
          name={item.section}
          component={tabComponents[item.section]}
          listeners={{
            // Nobody waits for the report, so it doesn't hold up the switch that FooterBar makes
            // after this event.
            tabPress: () => {
              onOpenScreen({ item, countryCode: getLocalCountry().id });
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
