/*
 * Opens a whole screen layout in a modal, in a scrolling and a fixed form. The title of the sample
 * also shows the current breakpoint and number of columns, both read from hooks.
 */
import { useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { useNumberOfColumns, useScreenSizeBreakpoint } from '@/design-system/layout/gridColumns';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

import { Sample } from '../Sample';

const lines = Array.from({ length: 40 }, (_, position) => `Line ${position + 1}`);

function Screen({ hasScroll, close }: { hasScroll: boolean; close: () => void }) {
  return (
    <QvLayout
      safeArea
      hasScroll={hasScroll}
      backgroundColor={palette.gray100}
      HeaderComponent={<QvScreenHeader title="A screen" onClose={close} />}
      FooterComponent={hasScroll && <QvButton style={styles.footer}>Save</QvButton>}
    >
      <QvInputField label="At the top" />
      {lines.slice(hasScroll ? 0 : 37).map((line) => (
        <QvText key={line}>{line}</QvText>
      ))}
      <QvInputField label="At the end" />
    </QvLayout>
  );
}

export function Layouts() {
  // One state both opens the modal and picks its form, so the two can't be open together;
  // undefined means closed.
  const [shown, setShown] = useState<'scroll' | 'fixed'>();
  const close = () => setShown(undefined);
  const grid = `${useScreenSizeBreakpoint()}, ${useNumberOfColumns()} columns`;
  return (
    <Sample title={`Screens (${grid})`} isRow>
      <QvButton onPress={() => setShown('scroll')}>Scrolling</QvButton>
      <QvButton onPress={() => setShown('fixed')}>Fixed</QvButton>
      <Modal visible={shown !== undefined} onRequestClose={close}>
        <Screen hasScroll={shown === 'scroll'} close={close} />
      </Modal>
    </Sample>
  );
}

const styles = StyleSheet.create({ footer: { margin: 16 } });
