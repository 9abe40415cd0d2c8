import type { KeyboardEvent } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';

import { keepDoubleClicksTogether } from './doubleClicks';
import { installFocusRing } from './focusRing';
import type { TouchableProps } from './touchableProps';

installFocusRing();
keepDoubleClicksTogether();

/** What every control of the kit is pressed through: dims at once and tells its role. */
export function Touchable({
  accessibilityRole = 'button',
  role,
  activeOpacity = 0.5,
  hasInnerRing = false,
  ref,
  ...rest
}: TouchableProps) {
  const isButton = (role ?? accessibilityRole) === 'button';
  const isLink = (role ?? accessibilityRole) === 'link';

  // A row that is pressed may hold further buttons, which a <button> element must not.
  function setHost(host: View | null) {
    if (isButton) (host as unknown as HTMLElement | null)?.setAttribute('role', 'button');
    if (typeof ref === 'function') return ref(host);
    if (ref) ref.current = host;
  }

  // The toolkit leaves the space bar to buttons, and Enter on a link to the browser, which only
  // follows links that have an address.
  function pressWithKey(event: KeyboardEvent) {
    const isMissed = event.key === ' ' ? !isButton : event.key === 'Enter' && isLink;
    if (!isMissed || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!rest.disabled && !event.repeat) rest.onPress?.(event as never);
  }

  const webProps = {
    onKeyDownCapture: pressWithKey,
    ...(hasInnerRing && { dataSet: { innerRing: true } }),
  };
  return (
    <TouchableOpacity
      {...({ ...rest, ...webProps } as TouchableOpacityProps)}
      {...(!isButton && { role, accessibilityRole })}
      activeOpacity={activeOpacity}
      delayPressIn={0}
      ref={setHost}
    />
  );
}
