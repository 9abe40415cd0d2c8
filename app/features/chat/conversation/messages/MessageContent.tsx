/*
 * Draws what a message consists of and decides what touching it does. A picture opens in a viewer
 * over the conversation, another file opens as a web page, and a text is copied by a long press.
 */
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { showToast, TOAST_DURATION } from '@/core/logger';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { copyText } from '@/platform/clipboard';

import { openWebPage } from '../openWebPage';
import { type ChatMessage, THUMBNAIL_SIZE } from '../session/chatMessage';
import { Bubble } from './Bubble';
import { FileLine } from './FileLine';
import { PictureViewer } from './PictureViewer';

/**
 * The toast waits for the copying, so a failed copy isn't announced as done.
 */
async function copyTextWithToast(text: string) {
  await copyText(text);
  showToast({
    message: loc.t('text_copied_generic'),
    type: 'success',
    toastDuration: TOAST_DURATION.SHORT,
  });
}

/** The text, the picture or the file. */
export function MessageContent({ message }: { message: ChatMessage }) {
  const { content, isOwn, file } = message;
  // Has to come before the check for a file, since a picture is a file as well. One on its way
  // gets its local uri as thumbnail in toMessage and so shows here at once.
  if (file?.thumbnailUrl) {
    // The list reuses its rows: an open picture must not become another one.
    return <Picture key={file.url} {...file} thumbnailUrl={file.thumbnailUrl} />;
  }
  if (file) {
    return (
      <Bubble isOwn={isOwn} onPress={() => openWebPage(file.url)}>
        <FileLine name={file.name} type={file.type} />
      </Bubble>
    );
  }
  return (
    <Bubble isOwn={isOwn} onLongPress={() => copyTextWithToast(content)}>
      <QvText>{content}</QvText>
    </Bubble>
  );
}

interface PictureProps {
  url: string;
  thumbnailUrl: string;
  name: string;
}

function Picture({ url, thumbnailUrl, name }: PictureProps) {
  // The viewer is mounted only while this is true. It belongs to one picture, so each can be
  // opened by itself.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable onPress={() => setIsOpen(true)} accessibilityLabel={name}>
        <Image source={{ uri: thumbnailUrl }} style={styles.picture} />
      </Touchable>
      {isOpen && <PictureViewer url={url} name={name} onClose={() => setIsOpen(false)} />}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: 16 },
});
