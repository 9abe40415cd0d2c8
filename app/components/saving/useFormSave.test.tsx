/*
 * Runs `useFormSave` inside a real native stack, with a send that stays pending until the test
 * rejects it. The single test first has a refusal reach the open form, then one that has been left
 * while another form is on top. Each step goes through `move`, so navigation and promises have
 * settled before the next check.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';

import { navigationRef, openScreenWithPush, popScreen } from '@/navigation';

import { useFormSave } from './useFormSave';

jest.mock('@/analytics', () => ({ trackOpenScreen: jest.fn(), trackEvent: jest.fn() }));

const FORM = 'MOBILE_QUICK_ASSISTANCE_MODAL';
/**
 * Each call of `send` puts its own rejection here, so `refuse` fails the latest save.
 */
let refuse: () => void = () => undefined;
const send = jest.fn(
  () =>
    new Promise((_, reject) => {
      refuse = () => reject(new Error('Refused'));
    }),
);

function Form({ route }: { route: { params: { token: string } } }) {
  const { token } = route.params;
  const { save } = useFormSave();
  // The place differs from what the form was opened with: 'Ana' comes back as 'Ana as typed',
  // which tells a restored form from the first one.
  const place = { screenId: FORM, params: { token: `${token} as typed` } } as const;
  return <Text onPress={() => save(send, place)}>{token}</Text>;
}

const Home = () => null;
const Stack = createNativeStackNavigator();
const move = (step: () => void) =>
  act(async () => {
    step();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

test('a form saves once, stays when refused, and once left comes back without replacing another', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="calendarScreen" component={Home} />
        <Stack.Screen name={FORM} component={Form as unknown as ComponentType} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await move(() => openScreenWithPush(FORM, { token: 'Ana' }));
  await move(() => fireEvent.press(screen.getByText('Ana')));
  // The first save is still pending, so this press must not send again.
  await move(() => fireEvent.press(screen.getByText('Ana')));
  expect(send).toHaveBeenCalledTimes(1);
  await move(() => refuse());
  expect(screen.getByText('Ana')).toBeTruthy();

  await move(() => fireEvent.press(screen.getByText('Ana')));
  await move(popScreen);
  await move(() => openScreenWithPush(FORM, { token: 'Eva' }));
  // The refusal comes while Eva's form is open; Ana's has to wait until that one is popped.
  await move(() => refuse());
  expect(screen.getByText('Eva')).toBeTruthy();
  await move(popScreen);
  expect(screen.getByText('Ana as typed')).toBeTruthy();
});
