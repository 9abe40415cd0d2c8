import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { StyleSheet, View, type ViewStyle } from 'react-native';

type StackProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  NativeStackNavigationOptions,
  EventMapBase,
  unknown
> &
  StackRouterOptions;

/**
 * The library's own view for browsers brings headers and transitions that no screen shows, at the
 * cost of a slower start. Covered screens stay as they are.
 */
function StackNavigator(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);

  return render(
    <View style={styles.stack}>
      {state.routes.map((route, position) => (
        <View key={route.key} style={[styles.screen, position < state.index && styles.covered]}>
          {descriptors[route.key]?.render()}
        </View>
      ))}
    </View>,
  );
}

export const createStackNavigator = createNavigatorFactory(
  StackNavigator,
) as unknown as typeof createNativeStackNavigator;

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
  // Keeps its layout: to build that anew would hold up each opening and each return.
  covered: { contentVisibility: 'hidden' } as ViewStyle,
});
