import { createContext, type ReactNode, useContext } from 'react';

interface ModalState {
  responsive?: boolean;
}

const ModalContext = createContext<ModalState>({ responsive: true });

export const useModalContext = () => useContext(ModalContext);

/** Tells a header inside which kind of modal it stands in. */
export function ModalContextProvider({
  responsive,
  children,
}: ModalState & { children?: ReactNode }) {
  return <ModalContext value={{ responsive }}>{children}</ModalContext>;
}
