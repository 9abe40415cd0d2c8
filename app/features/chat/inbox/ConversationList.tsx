/*
 * Puts the messages tab together and holds the state that its parts share: which list is shown,
 * and whether the selector and the patient picker are open. A choice in the selector goes through
 * choose(), after which the header's title and the list below follow the new category. The
 * floating button opens the picker, which closes through its own callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/footer/FloatingButton';
import { useModalState } from '@/components/modal/useModalState';
import { Background } from '@/components/views/Background';
import { loc } from '@/core/localisation';
import { QvIcons } from '@/design-system/QvIcons';
import { useQuery } from '@/store';

import { GET_UNREAD_COUNT } from '../queries';
import { ConversationHeader } from './ConversationHeader';
import { Conversations } from './Conversations';
import { MessagesSelector } from './MessagesSelector';
import type { ListCategory } from './queries';
import { SelectPatientsModal } from './SelectPatientsModal';

/** The messages tab: what patients wrote, in the inbox and among what is done. */
export function ConversationList() {
  const [listCategory, setListCategory] = useState<ListCategory>('Main');
  const [isSelectorOpened, setSelectorOpened] = useState(false);
  const [isPickerVisible, setPickerVisible] = useModalState();
  // The tab's badge, which has no screen of its own, follows.
  useQuery(GET_UNREAD_COUNT);

  // Both changes land in one render. Choosing the list already shown changes nothing but closes
  // the selector.
  function choose(category: ListCategory) {
    setListCategory(category);
    setSelectorOpened(false);
  }

  // The key gives each category its own Conversations, so rows and scroll position of one list
  // don't carry over to the other. The selector comes after the list and the button in the body,
  // and so lies over both.
  return (
    <Background type="secondary" testID="conversations-list">
      <ConversationHeader
        listCategory={listCategory}
        isSelectorOpened={isSelectorOpened}
        setSelectorOpened={setSelectorOpened}
      />
      <View style={styles.body}>
        <Conversations key={listCategory} category={listCategory} />
        <FloatingButton
          iconName={QvIcons.ActionPen}
          handlePress={() => setPickerVisible(true)}
          accessibilityLabel={loc.t('chat_for_doctors_new_message_title')}
          testID="conversation-floating-button"
        />
        {isSelectorOpened && <MessagesSelector listCategory={listCategory} onChoose={choose} />}
      </View>
      <SelectPatientsModal isVisible={isPickerVisible} onClose={() => setPickerVisible(false)} />
    </Background>
  );
}

/**
 * Fills the height below the header, and is the box from which the selector's absolute position is
 * measured.
 */
const styles = StyleSheet.create({ body: { flex: 1 } });
