import { QvDivider, QvSpacer } from '@/design-system';

export function Divider() {
  return (
    <>
      <QvSpacer size={2} />
      <QvDivider />
      <QvSpacer size={2} />
    </>
  );
}
