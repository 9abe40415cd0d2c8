/*
 * Lays out one story as a full page: logo, title, picture and subtitle in a column, with a button
 * below it if the story asks for one. What to show is already decided in the story; this code adds
 * only the opening logo and the confetti, both chosen by the story's name. Button presses go to
 * the handlers in callsToAction.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { useInsets } from '@/design-system/safeArea';
import { textTypes } from '@/design-system/typography';

import type { WrappedStory } from '../getQvStories';
import { COLUMN_WIDTH, HEADER_HEIGHT, MARGIN } from '../layout';
import { Celebration } from './Celebration';
import { finishReview, openUpgradePlans } from './callsToAction';
import { Logo } from './Logo';
import { TitleSection } from './TitleSection';

/** From top to bottom; the picture takes what the texts leave. */
export function StoryPage({ story }: { story: WrappedStory }) {
  const { name, darkMode, subtitle, ImageSVG } = story;
  // The insets become padding, not margin, so the background still fills the screen behind the
  // system's bars. With a top inset of 47 on iOS, the content begins at 47 + 68 = 115.
  const { top, bottom } = useInsets();
  return (
    <View
      testID={`story-${name}`}
      style={[
        styles.page,
        { backgroundColor: story.backgroundColor },
        { paddingTop: top + HEADER_HEIGHT, paddingBottom: bottom + 24 },
      ]}
    >
      <View style={styles.column}>
        <Logo isOpening={name === 'presentation'} darkMode={darkMode} />
        <TitleSection {...story} />
        <QvSpacer size={2} />
        <View style={styles.picture} aria-hidden>
          <ImageSVG />
        </View>
        {subtitle && (
          <QvText
            type={textTypes.heading.h2Regular}
            align="center"
            color={darkMode ? 'white' : 'gray900'}
            style={styles.subtitle}
          >
            {subtitle}
          </QvText>
        )}
      </View>
      {name === 'thanks' && <Celebration />}
      {story.showFinishReviewButton && (
        <QvButton onPress={finishReview} style={styles.button} testID="year-review-finish">
          {loc.t('doctor_app_wrapped_2023_end_cta')}
        </QvButton>
      )}
      {story.showPlansButton && (
        <QvButton onPress={openUpgradePlans} style={styles.button}>
          {loc.t('doctor_app_wrapped_2023_discover_plans_cta')}
        </QvButton>
      )}
    </View>
  );
}

/**
 * The negative margin of the picture cancels the page's padding: on a screen 390 wide the column
 * is 342 and the picture 390 again. Beyond the column's limit of 640 the picture stops at 688.
 */
const styles = StyleSheet.create({
  // A finger that rests on a text stops the story; it doesn't select words.
  page: { flex: 1, alignItems: 'center', paddingHorizontal: MARGIN, userSelect: 'none' },
  column: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH },
  // The drawings reach from edge to edge.
  picture: { flex: 1, minHeight: 100, marginHorizontal: -MARGIN },
  subtitle: { marginTop: 16 },
  button: { width: '100%', maxWidth: COLUMN_WIDTH, marginTop: 16 },
});
