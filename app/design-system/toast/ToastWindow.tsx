import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react';

/** Above a sheet or list of choices, which stands at the lower edge, toasts are out of the way. */
export type DrawToast = (isAboveSheet?: boolean) => ReactNode;

interface Windows {
  drawToast: DrawToast;
  /** From the lowest to the one on top. */
  open: readonly string[];
  change: (change: (open: readonly string[]) => readonly string[]) => void;
}

const WindowsContext = createContext<Windows>({
  drawToast: () => null,
  open: [],
  change: () => {},
});

/** Draws the toast over its children, unless a window of the platform covers them. */
export function ToastWindows({
  drawToast,
  children,
}: {
  drawToast: DrawToast;
  children?: ReactNode;
}) {
  const [open, change] = useState<readonly string[]>([]);
  return (
    <WindowsContext value={{ drawToast, open, change }}>
      {children}
      {open.length === 0 && drawToast()}
    </WindowsContext>
  );
}

/** Stands in a modal window, last and over its whole area, so that toasts aren't hidden behind. */
export function ToastWindow({ isSheet }: { isSheet?: boolean }) {
  const { drawToast, open, change } = useContext(WindowsContext);
  const id = useId();

  useEffect(() => {
    change((others) => [...others, id]);
    return () => change((all) => all.filter((each) => each !== id));
  }, [id, change]);

  return open.at(-1) === id ? drawToast(isSheet) : null;
}
