/*
 * Fills the place of an episode list that has nothing to show. Which callback is given decides
 * both the wording and the action, so the parent states the reason for the emptiness by passing
 * onClearFilter or leaving it out.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { Roboto } from '@/design-system/ScaledText';

interface NoEpisodesProps {
  /** Given while a filter hides what there may be. */
  onClearFilter?: () => void;
  /** Given to whom may write one. */
  onCreate?: () => void;
}

export function NoEpisodes({ onClearFilter, onCreate }: NoEpisodesProps) {
  // An active filter takes precedence, because the patient may well have episodes that it hides.
  const texts = onClearFilter
    ? {
        title: loc.t('ehr_patient_page_filter_by_section_empty_state_title'),
        description: loc.t('ehr_patient_page_filter_by_section_empty_state_descr'),
        button: loc.t('ehr_patient_page_filter_by_section_empty_state_cta'),
      }
    : {
        title: loc.t('pms_empty_state_patient_without_history_title'),
        description: loc.t('pms_empty_state_patient_without_history_descr'),
        button: loc.t('ehr_create_new_episode'),
      };
  // Same precedence as the texts, so the label always fits the action. With neither callback the
  // button is left out, although its text has been chosen.
  const onPress = onClearFilter ?? onCreate;
  return (
    <View style={styles.block} testID="no-episodes">
      <QvIcon name={QvIcons.ActionViewAgenda} size="5xl" color="gray300" />
      <Roboto size="lg" weight="bold" align="center">
        {texts.title}
      </Roboto>
      <Roboto color="gray600" align="center">
        {texts.description}
      </Roboto>
      {onPress && (
        <QvButton onPress={onPress} testID="no-episodes-action">
          {texts.button}
        </QvButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, paddingHorizontal: 32, paddingVertical: 48 },
});
