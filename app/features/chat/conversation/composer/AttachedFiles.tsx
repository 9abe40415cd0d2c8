/*
 * Lists the files waiting to be sent, above the input, each with a button that takes it off. The
 * list belongs to the caller: this only draws it and reports which file is to go.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { isPicture } from '@/platform/attachmentPicker';

import type { Attachment } from '../../unsent';
import { FileLine } from '../messages/FileLine';

interface AttachedFilesProps {
  files: readonly Attachment[];
  /**
   * Gets the very object from the list. InputContainer compares by identity, so a copy would take
   * nothing off.
   */
  onDetach: (file: Attachment) => void;
}

export function AttachedFiles({ files, onDetach }: AttachedFilesProps) {
  // Without this the empty list would still take up its padding above the input.
  if (!files.length) return null;
  return (
    <View style={styles.files} testID="attached-files">
      {files.map((file) => (
        <View key={file.uri} style={styles.file}>
          <View style={styles.line}>
            <FileLine {...file} pictureUri={isPicture(file) ? file.uri : undefined} />
          </View>
          <QvIcon
            name={QvIcons.ActionClose}
            size="sm"
            onPress={() => onDetach(file)}
            accessibilityLabel={`${loc.t('delete_generic')} ${file.name}`}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The line takes the free width, which keeps the close button at the far end whatever the name's
 * length.
 */
const styles = StyleSheet.create({
  files: { gap: 4, paddingHorizontal: 12, paddingTop: 8 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 8,
    borderRadius: 8,
    backgroundColor: palette.gray100,
  },
  line: { flex: 1 },
});
