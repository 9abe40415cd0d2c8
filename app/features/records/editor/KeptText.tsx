/*
 * Shows a link to the editor while the memory of this episode's text holds changes, and nothing
 * otherwise. It looks under the key from `episodeText`, as `addNotesToDraft` does.
 */
import { StyleSheet, View } from 'react-native';

import { hasChanges } from '@/components/saving/formLife';
import { useMemory } from '@/components/saving/formMemory';
import { useKeptDescription } from '@/core/unsavedTexts';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_EPISODE_CREATE } from '@/navigation/screens/records';

import { type EditorPlace, episodeText } from './episodeText';

/** Says that a text about an episode waits on this device, and leads to it. */
export function KeptText(place: EditorPlace) {
  // Has to stay above the early return: hooks must run in the same order on each render.
  const description = useKeptDescription();
  if (!useMemory(episodeText(place), hasChanges)) return null;
  return (
    <View style={styles.row} testID="kept-text">
      <QvLink size="sm" onPress={() => openScreenWithPush(SCREEN_KEY_EPISODE_CREATE, place)}>
        {description}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingVertical: 4, backgroundColor: palette.yellowLight },
});
