import {
  BaseNavigationContainer,
  LinkingContext,
  type NavigationContainer as NativeContainer,
} from '@react-navigation/native';
import type { ComponentProps } from 'react';

type NavigationContainerProps = ComponentProps<typeof NativeContainer>;

const noLinks = { options: undefined };

/** Without the library's own addresses and page titles for screens, which the app doesn't use. */
export function NavigationContainer({
  linking,
  documentTitle,
  fallback,
  direction,
  ...rest
}: NavigationContainerProps) {
  return (
    <LinkingContext value={noLinks}>
      <BaseNavigationContainer {...rest} />
    </LinkingContext>
  );
}
