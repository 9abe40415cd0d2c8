import { QvText } from '@/design-system/QvText';

/** Says what a list is for, on top of it. */
export const Introduction = ({ children }: { children: string }) => (
  <QvText color="gray600" style={{ paddingHorizontal: 16, paddingVertical: 8 }}>
    {children}
  </QvText>
);
