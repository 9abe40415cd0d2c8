import type { ComponentType } from 'react';

/** The outermost wrapper of a tab's screen; hands everything on. */
export function withInteractionWrapper() {
  return <Props extends object>(Screen: ComponentType<Props>): ComponentType<Props> => Screen;
}
