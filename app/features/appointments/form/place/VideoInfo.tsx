/*
 * Shows a short message that opens a modal with the explanations listed in parts. The one state is
 * isOpen: pressing the message sets it, and both the modal's own close request and the header's
 * button clear it through close. The title is looked up once per render and serves the message and
 * the modal's header alike.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Modal } from '@/components/modal/Modal';
import { ModalHeader } from '@/components/modal/ModalHeader';
import { loc } from '@/core/localisation';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { InfoMessage } from '../InfoMessage';

/**
 * Only translation keys stand here; loc.t runs during render, so the texts don't depend on what
 * was loaded when the module was imported. The order is the order on screen, and each title must
 * be unique, since it is also the React key.
 */
const parts = [
  {
    title: 'app_create_appointment_online_consultation_title',
    text: 'app_create_appointment_online_consultation_first_tooltip_descr',
  },
  {
    title: 'payment_online_consultation_payment_link_title',
    text: 'payment_online_consultation_send_link_tooltip',
  },
] as const;

/** Explains how a video consultation is held and paid. */
export function VideoInfo() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const title = loc.t('app_create_appointment_online_consultation_first_tooltip_title');
  return (
    <>
      <InfoMessage text={title} onPress={() => setIsOpen(true)} testID="video-consultation-info" />
      <Modal visible={isOpen} onRequestClose={close}>
        <ModalHeader
          size="md"
          align="left"
          renderLeft={null}
          onClose={close}
          renderContent={<QvText type={textTypes.heading.h3SemiBold}>{title}</QvText>}
        />
        <ScrollView contentContainerStyle={styles.page}>
          {parts.map((part) => (
            <QvText key={part.title} type={null}>
              <QvText type={textTypes.body.medium}>{`${loc.t(part.title)}\n`}</QvText>
              <QvText color="gray600">{loc.t(part.text)}</QvText>
            </QvText>
          ))}
          <QvSpacer size={4} />
        </ScrollView>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: 24, padding: 16 } });
