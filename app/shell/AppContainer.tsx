import { Text } from 'react-native';

export function AppContainer() {
  return <Text>Starting</Text>;
}
