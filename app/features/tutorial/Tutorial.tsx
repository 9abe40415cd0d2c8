/*
 * Shows the given steps as pages, under a bar with a close button and a counter. The buttons ask
 * the pager to move through its handle, and the pager reports the page back through
 * onPageSelected. That report is what changes position, which feeds the counter and is handed to
 * onClose.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SafeAreaContainer } from '@/components/layout/SafeAreaContainer';
import { Pager, type PagerHandle } from '@/components/pager/Pager';
import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import type { GrowthScreens, TutorialStep } from '@/navigation/screens/growth';

/** Pages that explain something; who opens the screen says what. */
export function Tutorial({ steps, onClose }: GrowthScreens['tutorial']) {
  const pager = useRef<PagerHandle>(null);
  // Counts from 0, so the bar adds 1: on the first of three steps it reads 1 / 3, while onClose
  // would get 0.
  const [position, setPosition] = useState(0);

  function close() {
    onClose?.(position);
    popScreen();
  }
  // The order matters: the tutorial goes first, so a screen opened by the last step's onPress
  // lands on what was below. The other way round, popScreen would act on the newly opened screen.
  function finish() {
    close();
    steps.at(-1)?.onPress?.();
  }

  return (
    <SafeAreaContainer testID="tutorial">
      <View style={styles.bar}>
        <QvIcon
          name={QvIcons.ActionClose}
          color="gray600"
          accessibilityLabel={loc.t('close')}
          onPress={close}
          testID="close-tutorial"
        />
        <QvText color="gray600">{`${position + 1} / ${steps.length}`}</QvText>
        <View style={styles.balance} />
      </View>
      <Pager
        ref={pager}
        count={steps.length}
        onPageSelected={setPosition}
        renderPage={(page) => {
          const step = steps[page];
          // With three steps, page 2 is the last: its button bears the step's own text and runs
          // finish. Pages 0 and 1 move on by one instead.
          const isLast = page === steps.length - 1;
          if (!step) return null;
          // The buttons count from their own page, not from position, so their target is right
          // even if a page is rendered before it is shown. On the first page an empty view takes
          // the place of the back button and keeps the next button at the right edge.
          return (
            <Page step={step}>
              {page > 0 ? (
                <BackButton onPress={() => pager.current?.setPage(page - 1)} />
              ) : (
                <View />
              )}
              <QvButton
                variant="primary"
                iconRight={QvIcons.ArrowArrowRight}
                onPress={isLast ? finish : () => pager.current?.setPage(page + 1)}
              >
                {isLast ? step.buttonText : loc.t('doctor_app_calendar_tutorial_new_view_cta_next')}
              </QvButton>
            </Page>
          );
        }}
      />
    </SafeAreaContainer>
  );
}

/**
 * The buttons come in as children, which keeps the layout of a page free of the pager.
 */
function Page({ step, children }: { step: TutorialStep; children: React.ReactNode }) {
  const { ImageSVG, title, description } = step;
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <ImageSVG width="100%" height="100%" />
      </View>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.texts}>
        <QvText type={textTypes.heading.h3SemiBold} align="center">
          {title}
        </QvText>
        <QvText color="gray600" align="center">
          {description}
        </QvText>
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const BackButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.back}>
    <QvIcon name={QvIcons.ArrowArrowLeft} color="gray600" />
    <QvText color="gray600">{loc.t('go_back')}</QvText>
  </Touchable>
);

/**
 * The texts scroll within at most half of the page, so a long description can't push the buttons
 * away, and the picture takes the height that is left. The empty balance view stands opposite the
 * close icon to keep the counter near the middle.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  balance: { width: 24 },
  page: { flex: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16, gap: 24 },
  picture: { flex: 1 },
  scroller: { flexGrow: 0, flexShrink: 0, minHeight: 136, maxHeight: '50%' },
  texts: { gap: 16 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  back: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
