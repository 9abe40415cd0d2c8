/** Screens beside one another, with a bar to change between them. */
export { createBottomTabNavigator as createTabNavigator } from '@react-navigation/bottom-tabs';
