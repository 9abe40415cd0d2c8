import { StyleSheet, View } from 'react-native';

import { getIconNames, QvIcon, QvText, textTypes } from '@/design-system';

import { Sample } from '../Sample';

/** Every drawing of the kit's icon font, by its name. */
export function Icons() {
  return (
    <Sample title="Icons" isRow>
      {getIconNames().map((name) => (
        <View key={name} style={styles.icon}>
          <QvIcon name={name} size="lg" />
          <QvText type={textTypes.body.xSmallRegular} color="gray600" style={styles.name}>
            {name}
          </QvText>
        </View>
      ))}
    </Sample>
  );
}

const styles = StyleSheet.create({
  icon: { width: 88, alignItems: 'center', gap: 4, paddingVertical: 8 },
  name: { textAlign: 'center' },
});
