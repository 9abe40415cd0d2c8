/*
 * Provides the common frame of the chat cards, with variants for loading and failure and a thin
 * rule to part their contents. Both variants are built on the same well, so a card keeps its width
 * and side of the conversation when it changes from one state to another.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvSpinner } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';

import { MessageTemplate } from '../messages/MessageTemplate';

interface MessageWellProps {
  isOwn: boolean;
  children?: ReactNode;
}

/** The card below a message of the platform. */
export function MessageWell({ isOwn, children }: MessageWellProps) {
  // The template places the card by isOwn; the well inside draws border and shadow.
  return (
    <MessageTemplate isOwn={isOwn}>
      <View style={styles.well}>{children}</View>
    </MessageTemplate>
  );
}

export const WidgetLoading = ({ isOwn }: { isOwn: boolean }) => (
  <MessageWell isOwn={isOwn}>
    <QvSpinner />
  </MessageWell>
);

interface WidgetErrorProps {
  isOwn: boolean;
  /** None where the message itself is broken. */
  onRefresh?: () => void;
}

/**
 * The button appears only if the caller passes a handler, so a card that can't recover shows the
 * text alone.
 */
export function WidgetError({ isOwn, onRefresh }: WidgetErrorProps) {
  return (
    <MessageWell isOwn={isOwn}>
      <QvText>{loc.t('chat_visit_state_loading_message_error')}</QvText>
      {onRefresh && (
        <QvButton variant="primary" onPress={onRefresh} style={styles.refresh}>
          {loc.t('chat_visit_state_loading_message_error_cta_refresh')}
        </QvButton>
      )}
    </MessageWell>
  );
}

export const StyledHr = () => <View style={styles.rule} />;

/**
 * The well is 280 wide but shrinks with a narrower parent through maxWidth. Shadow offset and
 * radius serve iOS, elevation serves Android.
 */
const styles = StyleSheet.create({
  well: {
    width: 280,
    maxWidth: '100%',
    padding: 16,
    marginVertical: 4,
    borderRadius: 16,
    borderWidth: 0.5,
    borderColor: palette.gray300,
    backgroundColor: palette.white,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.075,
    shadowRadius: 7.49,
    elevation: 2,
  },
  refresh: { marginTop: 16 },
  rule: { marginVertical: 16, borderBottomWidth: 0.5, borderBottomColor: palette.gray300 },
});
