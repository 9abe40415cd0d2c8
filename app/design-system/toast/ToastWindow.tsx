import { createContext, type ReactNode, useContext, useEffect, useId, useState } from 'react';

interface Windows {
  toast?: ReactNode;
  /** From the lowest to the one on top. */
  open: readonly string[];
  change: (change: (open: readonly string[]) => readonly string[]) => void;
}

const WindowsContext = createContext<Windows>({ open: [], change: () => {} });

/** Draws the toast over its children, unless a window of the platform covers them. */
export function ToastWindows({ toast, children }: { toast: ReactNode; children?: ReactNode }) {
  const [open, change] = useState<readonly string[]>([]);
  return (
    <WindowsContext value={{ toast, open, change }}>
      {children}
      {open.length === 0 && toast}
    </WindowsContext>
  );
}

/** Stands in a modal window, last and over its whole area, so that toasts aren't hidden behind. */
export function ToastWindow() {
  const { toast, open, change } = useContext(WindowsContext);
  const id = useId();

  useEffect(() => {
    change((others) => [...others, id]);
    return () => change((all) => all.filter((each) => each !== id));
  }, [id, change]);

  return open.at(-1) === id ? toast : null;
}
