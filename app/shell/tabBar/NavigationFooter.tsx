import { getLocalCountry } from '@/core/markets';
import { createTabNavigator } from '@/platform/tabNavigator';
import { tabScreens } from '../screens/tabs';
import { FooterBar } from './FooterBar';
import { onOpenScreen } from './onOpenScreen';
import { TabPage } from './TabPage';
import { useMenuItems } from './useMenuItems';

const Tab = createTabNavigator();

/** The first screen of a signed-in user: the tabs and their bar. */
export function NavigationFooter() {
  const { items, isLoading } = useMenuItems();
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
          component={tabScreens[item.section]}
          listeners={{
            tabPress: () => {
              onOpenScreen({ item, countryCode: getLocalCountry().id });
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
}
