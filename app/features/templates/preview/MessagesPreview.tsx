/*
 * Shows a message's text above a white card that pictures what comes with it for the patient. The
 * text is either an editable field of the enclosing form or fixed italics, while the remaining
 * props go on to the card, which finds its layout by type in `previewCards`. A title or subtitle
 * from the caller wins over the card's translated standard one.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { FormTextField } from '@/components/inputs/formFields';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useQuery } from '@/store';
import { GET_PROFILE } from '@/store/user/queries';

import { previewCards } from './previewCards';

interface MessagesPreviewProps {
  /**
   * Key into `previewCards`; with an unlisted or missing one the text stands without a card.
   */
  type?: string;
  /**
   * Ignored once `name` is given, since the form then holds the text.
   */
  text?: string;
  /** Of the enclosing form's field in which the text is written here. */
  name?: string;
  /** What is about to be sent, rather than a sample. */
  isReal?: boolean;
  /** Of the visit, in place of the standard texts. */
  title?: string | null;
  subtitle?: string;
}

/** A message as the patient will see it. Its buttons are a picture. */
export function MessagesPreview({ text, name, ...card }: MessagesPreviewProps) {
  // The hook follows rotation and resizing, so the field keeps at least a sixth of the window: 140
  // on a height of 840.
  const { height } = useWindowDimensions();
  return (
    <View style={styles.panel} testID="message-preview">
      {name ? (
        <FormTextField
          name={name}
          multiline
          accessibilityLabel={loc.t('messages_settings_page_quick_reminders_custom_message_title')}
          placeholder={loc.t('messages_settings_page_quick_reminders_custom_message_placeholder')}
          style={{ minHeight: height / 6 }}
          testID="template-text"
        />
      ) : (
        <QvText style={styles.message}>{text}</QvText>
      )}
      <Card {...card} />
    </View>
  );
}

function Card({
  type = '',
  isReal = false,
  title,
  subtitle,
}: Omit<MessagesPreviewProps, 'text' | 'name'>) {
  // Read before the early return below, because hooks must run in the same order on every render.
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const card = previewCards[type];
  if (!card) return null;
  // Missing parts are dropped before joining, so a first name alone gives "Ana" without a trailing
  // space, and an unloaded profile gives an empty name.
  const doctorName = [profile?.firstName, profile?.lastName].filter(Boolean).join(' ');
  const standardSubtitle = card.subtitle
    ? loc.t(card.subtitle)
    : loc.t('chat_visit_state_pre_checkin_patient_view_request', { doctorName });

  // `pointerEvents="none"` keeps touches from the whole card, so its buttons need no handlers.
  // Both overrides use `||`, so an empty string falls back to the standard text just as null does.
  // A card without its own title shows neither heading nor divider, even if the caller passes a
  // title.
  return (
    <View style={styles.card} pointerEvents="none">
      {card.title && (
        <>
          <QvText type={textTypes.body.medium}>{title || loc.t(card.title)}</QvText>
          <QvText style={card.isSubtitleStruck && styles.struck}>
            {subtitle || standardSubtitle}
          </QvText>
          <QvDivider />
        </>
      )}
      {card.widget(isReal)}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16, borderRadius: 8, backgroundColor: palette.gray100 },
  message: { fontStyle: 'italic' },
  card: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: palette.white },
  struck: { textDecorationLine: 'line-through' },
});
