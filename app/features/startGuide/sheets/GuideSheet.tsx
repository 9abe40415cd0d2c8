import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import { useSheetInsets } from '@/components/sheets/frames/sheetInsets';
import type { SheetId } from '@/components/sheets/ids';
import { hideBottomSheet } from '@/components/sheets/show';
import { QvButton } from '@/design-system/QvButton';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_ON_BOARDING } from '@/navigation/screens/growth';

interface DoneSheetProps {
  id: SheetId;
  picture: ReactNode;
  title: string;
  text: string;
  children?: ReactNode;
  backText: string;
  /** What else there is to do; without it, going back is all. */
  next?: { text: string; onPress: () => void };
  isNextLast?: boolean;
}

/** Says that a step is done, and leads back to the checklist or on. */
export function DoneSheet({
  id,
  picture,
  title,
  text,
  children,
  backText,
  next,
  isNextLast = false,
}: DoneSheetProps) {
  const insets = useSheetInsets();

  function goBackToGuide() {
    openScreenWithPush(SCREEN_KEY_ON_BOARDING);
    hideBottomSheet(id);
  }
  const nextButton = next && (
    <QvButton variant="primary" onPress={next.onPress}>
      {next.text}
    </QvButton>
  );
  return (
    <CustomActionSheet id={id} fixedCloseButton={false} contentStyle={insets}>
      <View style={styles.done} testID={`guide-sheet-${id}`}>
        <View style={styles.picture}>{picture}</View>
        <QvText type={textTypes.heading.h3SemiBold} align="center" accessibilityRole="header">
          {title}
        </QvText>
        <QvText align="center">{text}</QvText>
        {children}
        <View style={styles.buttons}>
          {!isNextLast && nextButton}
          <QvButton variant={next ? 'secondary' : 'primary'} onPress={goBackToGuide}>
            {backText}
          </QvButton>
          {isNextLast && nextButton}
        </View>
      </View>
    </CustomActionSheet>
  );
}

interface HintSheetProps {
  id: SheetId;
  title: string;
  texts: string[];
}

/** Tells what to fill in on the form below it. */
export const HintSheet = ({ id, title, texts }: HintSheetProps) => (
  <CustomActionSheet id={id} darkMode>
    <View style={styles.hint} testID={`guide-sheet-${id}`}>
      <QvText type={textTypes.heading.h3SemiBold} color="white" accessibilityRole="header">
        {title}
      </QvText>
      {texts.map((text) => (
        <QvText key={text} color="white">
          {text}
        </QvText>
      ))}
    </View>
  </CustomActionSheet>
);

const styles = StyleSheet.create({
  done: { padding: 24, gap: 12 },
  picture: { alignItems: 'center' },
  buttons: { gap: 12, marginTop: 12 },
  hint: { paddingHorizontal: 24, paddingBottom: 32, gap: 16 },
});
