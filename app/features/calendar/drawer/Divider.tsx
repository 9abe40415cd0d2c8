/*
 * Draws a line with a spacer of size 2 on either side.
 */
import { QvDivider } from '@/design-system/QvDivider';
import { QvSpacer } from '@/design-system/QvSpacer';

export function Divider() {
  return (
    <>
      <QvSpacer size={2} />
      <QvDivider />
      <QvSpacer size={2} />
    </>
  );
}
