/*
 * Shows one picture on its way to the server, as a spinner while it is being sent and as a choice
 * once that has failed. The upload's hasFailed flag alone switches between the two. Trying again
 * passes the same upload object back to sendUpload, and the cross passes it to discardUpload; the
 * row holds no state, so both results must come back through its prop.
 */
import { StyleSheet, View } from 'react-native';

import { QvSpinner, QvSpinnerSizes } from '@/components/QvSpinner';
import { loc } from '@/core/localisation';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';

import { discardUpload, sendUpload, type Upload } from './uploads';

/** A picture that isn't on the server yet. */
export const UploadRow = ({ upload }: { upload: Upload }) => (
  <ListItem
    testID="upload"
    renderLeft={<QvIcon name={QvIcons.ContentFileImage} size="3xl" color="gray500" />}
    renderRight={
      upload.hasFailed ? (
        <View style={styles.choices}>
          <QvLink onPress={() => sendUpload(upload)} testID="upload-retry">
            {loc.t('try_again_generic')}
          </QvLink>
          <QvIcon
            name={QvIcons.ActionClose}
            onPress={() => discardUpload(upload)}
            accessibilityLabel={loc.t('eliminar')}
          />
        </View>
      ) : (
        <QvSpinner full={false} size={QvSpinnerSizes.md} />
      )
    }
  >
    <ListItemTitle color={upload.hasFailed ? 'red' : 'gray600'}>{upload.fileName}</ListItemTitle>
  </ListItem>
);

const styles = StyleSheet.create({ choices: { flexDirection: 'row', alignItems: 'center' } });
