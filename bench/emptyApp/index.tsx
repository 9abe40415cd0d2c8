import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What every start is compared with: the least that an app with our settings can be. */
registerRootComponent(() => <Text testID="first-picture">Nothing yet</Text>);
