interface WindowFocusProps {
  isVisible: boolean;
}

/** Within a modal window: on phones the system itself gives the focus back. */
export const WindowFocus = (_: WindowFocusProps) => null;
