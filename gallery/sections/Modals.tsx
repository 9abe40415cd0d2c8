/*
 * Shows the app's modal as a card and as a full page, an error page within a modal, and an action
 * sheet. Each sample keeps its own open state, except the action sheet, which is opened through a
 * ref.
 */
import { useRef, useState } from 'react';
import { ErrorPage } from '@/components/errorPage/ErrorPage';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { Modal } from '@/components/modal/Modal';
import { ModalHeader } from '@/components/modal/ModalHeader';
import { useModalState } from '@/components/modal/useModalState';
import { emitToast as toast } from '@/core/toastChannel';
import { QvInputField } from '@/design-system/fields/QvInputField';
import { HeaderTitle } from '@/design-system/headers/HeaderTitle';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

import { Sample } from '../Sample';

/**
 * The text is kept here rather than in ModalSample, so it is lost as soon as the modal unmounts
 * its children.
 */
function Content() {
  const [text, setText] = useState('');
  return <QvInputField label="Empty at each opening" value={text} onChangeText={setText} />;
}

/**
 * "Open again" sets the state to true while the modal is already open, and the toast is sent from
 * inside it, to show where it lands.
 */
function ModalSample({ responsive }: { responsive: boolean }) {
  const [visible, setModal] = useModalState();
  const close = () => setModal(false);
  return (
    <>
      <QvButton onPress={() => setModal(true)}>{responsive ? 'Card' : 'Full page'}</QvButton>
      <Modal responsive={responsive} visible={visible} onRequestClose={close}>
        <ModalHeader onClose={close} align="left" renderContent={<HeaderTitle title="A modal" />} />
        <Content />
        <QvButton onPress={() => setModal(true)}>Open again</QvButton>
        <QvButton onPress={() => toast({ message: 'Above the modal' })}>Toast</QvButton>
      </Modal>
    </>
  );
}

function Choices() {
  // The ref is null until the sheet has mounted, hence the optional call in onPress.
  const sheet = useRef<ActionSheetHandle>(null);
  const [chosen, setChosen] = useState('nothing yet');
  // Position 2, "Delete", is the only destructive option.
  const options = ['Rename', 'Share with the patient', 'Delete'].map((title, position) => ({
    title,
    destructive: position === 2,
    // The title comes from this option, the index from the sheet's call; an index of 1 here would
    // read "Share with the patient (1)".
    action: (index: number) => setChosen(`${title} (${index})`),
  }));
  return (
    <>
      <QvButton onPress={() => sheet.current?.show()}>Choices</QvButton>
      <QvText>Chosen: {chosen}</QvText>
      <ActionSheet ref={sheet} title="Radiography.pdf" options={options} />
    </>
  );
}

/**
 * Reloading has nothing to fetch here, so it just closes the page.
 */
function Failure() {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <QvButton onPress={() => setVisible(true)}>Error page</QvButton>
      <Modal visible={visible} onRequestClose={close}>
        <ErrorPage onClickReload={close} />
      </Modal>
    </>
  );
}

export function Modals() {
  return (
    <Sample title="Modals and choices" isRow>
      <ModalSample responsive />
      <ModalSample responsive={false} />
      <Failure />
      <Choices />
    </Sample>
  );
}
