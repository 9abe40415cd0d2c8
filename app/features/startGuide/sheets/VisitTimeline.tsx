import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

/** What the patient hears of a visit, and when. */
export function VisitTimeline() {
  const steps = [
    [
      loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_visit_details'),
      loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_now'),
    ],
    [
      loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_visit_reminder'),
      loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_48_24h_before'),
    ],
    [loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_visit')],
    [
      loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_share_opinion'),
      loc.t('doctor_app_start_guide_action_add_visit_confirmation_timeline_24h_after'),
    ],
  ];
  return (
    <View style={styles.steps}>
      <View style={styles.line} />
      {steps.map(([title, time]) => (
        <View key={title} style={styles.step}>
          <View style={[styles.dot, !time && styles.visit]} />
          <QvText style={styles.text}>
            {title}{' '}
            <QvText type={textTypes.body.smallRegular} color="gray600">
              {time}
            </QvText>
          </QvText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { alignSelf: 'center', gap: 12 },
  line: {
    position: 'absolute',
    left: 7,
    top: 12,
    bottom: 12,
    width: 2,
    backgroundColor: palette.turquoise,
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: palette.turquoise },
  visit: { borderWidth: 4, borderColor: palette.turquoise, backgroundColor: palette.white },
  text: { flexShrink: 1 },
});
