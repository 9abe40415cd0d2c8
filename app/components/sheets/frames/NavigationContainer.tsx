import { type ComponentType, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useOnChange } from '@/core/effects';
import { useNativeDriver } from '@/design-system/animationDriver';

const FADE = 160;
const PAUSE = 10;

type Params = object;

/** Moves to another view of the same container. */
export type SwitchView = (name: string, params?: Params) => void;

export interface SheetView {
  name: string;
  // Each view knows its own parameters.
  // biome-ignore lint/suspicious/noExplicitAny: no parameter type fits them all
  component: ComponentType<any>;
  initialParams?: Params;
}

interface NavigationContainerProps {
  views: readonly SheetView[];
  /** The first view when none is named. */
  initialView?: string | null;
  /** For every view; what a view was switched to with comes before them. */
  globalParams?: Params;
  [further: string]: unknown;
}

/** Lets a sheet move between its own views, one fading into the next. */
export function NavigationContainer({
  views,
  initialView,
  globalParams,
  ...rest
}: NavigationContainerProps) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [current, setCurrent] = useState<{ name?: string; params?: Params }>({
    name: initialView || views[0]?.name,
  });

  useOnChange(current, () => {
    const timer = setTimeout(() => fade(opacity, 1).start(), PAUSE);
    return () => clearTimeout(timer);
  });

  // The switch also takes place when another fade cuts this one short.
  const switchView: SwitchView = (name, params) =>
    fade(opacity, 0).start(() => setCurrent({ name, params }));

  const view = views.find(({ name }) => name === current.name);
  return (
    <Animated.View style={[styles.fill, { opacity }]}>
      {view && (
        <view.component
          {...rest}
          {...globalParams}
          {...view.initialParams}
          {...current.params}
          switchView={switchView}
        />
      )}
    </Animated.View>
  );
}

const fade = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver });

const styles = StyleSheet.create({ fill: { flex: 1 } });
