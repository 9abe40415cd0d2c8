/** Screens on top of one another, with the system's own transitions. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack';
