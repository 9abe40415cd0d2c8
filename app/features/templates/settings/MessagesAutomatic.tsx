/*
 * Lists the messages the platform sends by itself and opens the editor for the one pressed. The
 * templates come from the same query as the other template screens and are narrowed to the
 * automatic ones on offer. Each row takes its icon and texts from `automaticMessages` where its
 * `viewName` is known there, and otherwise makes do with the template's own title.
 */
import { StyleSheet, View } from 'react-native';

import { FetchedList } from '@/components/fetched/FetchedList';
import { useFetched } from '@/components/fetched/useFetched';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush, popScreen } from '@/navigation';
import { MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW } from '@/navigation/screens/messages';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

import { GET_TEMPLATES, type TemplateRecord } from '../requests';
import { getEditorParams, getTitle, isAutomatic } from '../templates';
import { automaticMessages } from './automaticMessages';
import { Introduction } from './Introduction';

/** What the platform writes to patients by itself, in the doctor's name. */
export function MessagesAutomatic() {
  const hasCheckIn = useUnleashFeatureToggle(UNLEASH_REGISTRY.SendCheckInThroughChat);
  // Holds back one template alone, the confirmation with check-in, while the feature is off; all
  // others pass either way.
  const isOffered = ({ viewName }: TemplateRecord) =>
    hasCheckIn || viewName !== 'CREATED_BOOKING_WITH_CHECK_IN';
  const messages = useFetched(GET_TEMPLATES, {
    // A null list stays undefined rather than becoming an empty one, so "no answer" and "no
    // messages" remain distinct for the list.
    select: ({ getTemplates }) => getTemplates?.filter(isAutomatic).filter(isOffered),
  });
  return (
    <Background type="secondary">
      <QvScreenHeader
        align="left"
        safeArea
        title={loc.t('messages_settings_page_automatic_messages_title')}
        onGoBack={popScreen}
      />
      <FetchedList
        list={messages}
        renderRow={(template) => <MessagesAutomaticItem template={template} />}
        ListHeaderComponent={
          <Introduction>{loc.t('messages_settings_page_automatic_messages_descr')}</Introduction>
        }
      />
    </Background>
  );
}

/**
 * One row with its divider; the whole row opens the editor.
 */
function MessagesAutomaticItem({ template }: { template: TemplateRecord }) {
  // Undefined for a `viewName` not listed there, or for a template without one. Everything read
  // from it below must allow for that.
  const known = automaticMessages[template.viewName ?? ''];
  // Without a known entry the editor still opens, but `previewType` is undefined, so it isn't told
  // which card to show.
  const edit = () =>
    openScreenWithPush(MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW, {
      ...getEditorParams(template),
      previewType: known?.previewType,
    });
  // An unknown message loses its icon and subtitle but stays in the list and can be edited. A new
  // kind from the server therefore appears before `automaticMessages` knows it.
  return (
    <View>
      <ListItem
        onPress={edit}
        renderLeft={
          known && (
            <View style={styles.icon}>
              <QvIcon name={known.icon} />
            </View>
          )
        }
        renderRight={<QvIcon name={QvIcons.CaretCaretRight} />}
        testID="automatic-message-item"
      >
        <ListItemTitle numberOfLines={2}>
          {known ? loc.t(known.title) : getTitle(template)}
        </ListItemTitle>
        {known && <ListItemSubtitle numberOfLines={3}>{loc.t(known.subtitle)}</ListItemSubtitle>}
      </ListItem>
      <QvDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { padding: 8, borderRadius: 4, backgroundColor: palette.gray200 },
});
