/*
 * Lists the texts that are sent by hand and opens the right editor for each. A text of the
 * doctor's own and one of the platform's go to different screens with different params, and
 * `editTemplate` makes that choice. Adding is possible from the list as well as from the floating
 * button, both through the same function.
 */
import { StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/footer/FloatingButton';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvIcons } from '@/design-system/QvIcons';
import { openScreenWithPush, popScreen } from '@/navigation';
import {
  MESSAGES_EDIT_CUSTOM_TEMPLATE,
  MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW,
} from '@/navigation/screens/messages';

import { TemplatesList } from '../lists/TemplatesList';
import type { TemplateRecord } from '../requests';
import { getEditorParams, isOwn } from '../templates';
import { Introduction } from './Introduction';

/**
 * Opens the editor for own texts without params; `editTemplate` passes an id and the present texts
 * to the same screen.
 */
const addTemplate = () => openScreenWithPush(MESSAGES_EDIT_CUSTOM_TEMPLATE);

/**
 * Both branches replace null by an empty string, as the record's fields may have no value.
 */
function editTemplate(template: TemplateRecord) {
  const { id, title, customText, viewName } = template;
  if (isOwn(template)) {
    openScreenWithPush(MESSAGES_EDIT_CUSTOM_TEMPLATE, {
      id,
      title: title ?? '',
      customText: customText ?? '',
    });
  } else {
    // A platform text has its `viewName` passed as the type of preview, where the automatic
    // messages look theirs up in a table.
    openScreenWithPush(MESSAGES_EDIT_TEMPLATE_WITH_PREVIEW, {
      ...getEditorParams(template),
      previewType: viewName ?? '',
    });
  }
}

/** All texts that are sent by hand, to be changed. */
export const MessagesTemplates = () => (
  <Background type="secondary">
    <QvScreenHeader align="left" safeArea title={loc.t('templates_generic')} onGoBack={popScreen} />
    <View style={styles.body}>
      <TemplatesList
        onPress={editTemplate}
        onAdd={addTemplate}
        ListHeaderComponent={
          <Introduction>{loc.t('messages_settings_page_templates_descr')}</Introduction>
        }
      />
      <FloatingButton
        iconName={QvIcons.ActionPlus}
        handlePress={addTemplate}
        accessibilityLabel={loc.t('add_template_generic')}
        testID="add-template"
      />
    </View>
  </Background>
);

/**
 * Lets the body fill the space under the header, which the list and the floating button share.
 */
const styles = StyleSheet.create({ body: { flex: 1 } });
