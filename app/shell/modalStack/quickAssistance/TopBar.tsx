import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvText, Touchable } from '@/design-system';

import { popScreen } from '../../navigation';

interface TopBarProps {
  hasImages: boolean;
  handleSaveAction: () => void;
}

export const TopBar = ({ hasImages, handleSaveAction }: TopBarProps) => (
  <View style={styles.bar}>
    <TextAction onPress={popScreen}>
      {loc.t('income_split_clinics_modal_new_exception_cta_cancel')}
    </TextAction>
    {hasImages && <TextAction onPress={handleSaveAction}>{loc.t('guardar')}</TextAction>}
  </View>
);

const TextAction = ({ children, onPress }: { children: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.action}>
    <QvText color="white">{children}</QvText>
  </Touchable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 4 },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
