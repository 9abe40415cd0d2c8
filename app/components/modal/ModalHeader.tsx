import { QvHeader, type QvHeaderProps } from '@/design-system/headers/QvHeader';

import { isCompact } from './isCompact';
import { useModalContext } from './ModalContext';

/** A full page has the status bar above its header, a card hasn't. */
export function ModalHeader(props: Omit<QvHeaderProps, 'safeArea'>) {
  const { responsive } = useModalContext();
  return <QvHeader {...props} safeArea={!isCompact(responsive)} />;
}
