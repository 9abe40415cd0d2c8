/*
 * Fills the place of a select field with a centred spinner, 46 high, while its data loads.
 */
import { View } from 'react-native';

import { QvSpinner, QvSpinnerSizes } from '../../QvSpinner';

export function SelectLoading() {
  return (
    <View style={{ height: 46, alignItems: 'center', justifyContent: 'center' }}>
      <QvSpinner size={QvSpinnerSizes.md} />
    </View>
  );
}
