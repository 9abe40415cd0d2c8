/*
 * Checks that a question in a modal window ends together with the screen that asked it. Each case
 * starts from a stack inside the first of two tabs, with the question already open, then leaves
 * the screen in its own way and goes back where that is possible.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { ModalWindow } from './ModalWindow';
import { QvText } from './QvText';

function Visit() {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <QvText onPress={() => setIsAsking(true)}>bin</QvText>
      <ModalWindow visible={isAsking} onRequestClose={() => setIsAsking(false)}>
        <QvText>Cancel this visit?</QvText>
      </ModalWindow>
    </>
  );
}

const Empty = () => null;
const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Visits = () => (
  <Stack.Navigator>
    <Stack.Screen name="visit" component={Visit} />
    <Stack.Screen name="patient" component={Empty} />
  </Stack.Navigator>
);
/**
 * The ref lets the cases navigate from outside the tree, as no rendered screen offers a control
 * for it.
 */
const app = createNavigationContainerRef<Record<string, undefined>>();

beforeEach(() => {
  render(
    <NavigationContainer ref={app}>
      <Tabs.Navigator>
        <Tabs.Screen name="visits" component={Visits} />
        <Tabs.Screen name="alerts" component={Empty} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('bin'));
  // `getByText` throws when the question isn't open, so the later checks for null can't pass just
  // because it never appeared.
  screen.getByText('Cancel this visit?');
});

test.each([
  ['is covered', () => app.dispatch(StackActions.push('patient'))],
  ['is replaced', () => app.dispatch(StackActions.replace('patient'))],
  ['is left for another tab', () => app.navigate('alerts')],
])('a question ends when its screen %s, and stays away when the user returns', (_, leave) => {
  act(leave);
  expect(screen.queryByText('Cancel this visit?')).toBeNull();
  // A pushed screen leaves `Visit` mounted below with its state, so a window that was merely
  // hidden would show up again here. After the replace there is nothing to go back to.
  if (app.canGoBack()) act(() => app.goBack());
  expect(screen.queryByText('Cancel this visit?')).toBeNull();
});
