import {
  BaseNavigationContainer,
  LinkingContext,
  type NavigationContainer as NativeContainer,
} from '@react-navigation/native';
import type { ComponentProps } from 'react';

const noLinks = { options: undefined };

/** Leaves out the library's own addresses and page titles for screens, which the app doesn't use. */
const Container = ({
  linking,
  documentTitle,
  fallback,
  direction,
  ...rest
}: ComponentProps<typeof NativeContainer>) => (
  <LinkingContext value={noLinks}>
    <BaseNavigationContainer {...rest} />
  </LinkingContext>
);

export const NavigationContainer = Container as typeof NativeContainer;
