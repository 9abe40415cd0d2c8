/*
 * Lays the visited tabs over one another and shows only the focused one, with the given bar
 * beneath. The library's router holds the navigation state; the component adds the list of visited
 * keys, which decides what gets built.
 */
import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** As small as the stack's side for browsers. A tab is built on its first visit and then stays. */
function TabNavigator({ tabBar, ...options }: BottomTabNavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, options);
  const focusedKey = state.routes[state.index]?.key ?? '';
  const [visited, setVisited] = useState([focusedKey]);
  // Set while rendering, so React renders again before it goes on to the children. The check ends
  // this after one pass: with `[a]` visited and `b` in focus, the list becomes `[a, b]`.
  if (!visited.includes(focusedKey)) setVisited([...visited, focusedKey]);

  return render(
    <View style={styles.fill}>
      <View style={styles.fill}>
        {state.routes
          .filter(({ key }) => visited.includes(key))
          .map(({ key }) => (
            <View key={key} style={[StyleSheet.absoluteFill, key !== focusedKey && styles.hidden]}>
              {descriptors[key]?.render()}
            </View>
          ))}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets } as never)}
    </View>,
  );
}

/**
 * The cast lends it the library's type, so callers declare tabs alike on each platform.
 */
export const createTabNavigator = createNavigatorFactory(
  TabNavigator,
) as unknown as typeof createBottomTabNavigator;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { display: 'none' },
});
