/*
 * Runs the navigation moves against real React Navigation navigators and compares the state that
 * results. A small tree of stacks and one tab bar, its screens all drawn by the same empty
 * component, takes the place of the app. Each test starts at `launchScreen`, applies its steps one
 * at a time and reads the outcome through the shared `navigationRef`. The screens log their first
 * draw in `mounted` and `origins`, which tells a screen that stayed from one that was built again.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import {
  getCurrentScene,
  getPreviousScene,
  navigationRef,
  openScreenWithPush,
  popScreen,
  popToScreen,
  replaceScreen,
  resetScreen,
} from '.';
import type { Navigator } from './moves';
import { openFromOutside } from './openFromOutside';
import { screenHistory } from './screenHistory';
import { whenOnScreen } from './whenOnScreen';

jest.mock('@/analytics', () => ({ trackOpenScreen: jest.fn() }));

/**
 * Route keys in the order of their first draw: a new key means a new screen, even under a known
 * name.
 */
const mounted: string[] = [];
/** Where each screen saw that the user came from, as it was drawn first. */
const origins: Record<string, string | undefined> = {};
const Leaf = ({ route }: { route: { name: string; key: string } }) => {
  // New parameters redraw a screen under the same key, so they add nothing here.
  if (!mounted.includes(route.key)) {
    mounted.push(route.key);
    // Asked during the draw itself; an effect would ask at a later moment.
    origins[route.name] = getPreviousScene();
  }
  return null;
};

/**
 * The first entry is the screen that the stack starts with, so the order of the keys matters.
 */
function stackOf(screens: Record<string, ComponentType<never>>) {
  // Created once per call, outside the component: a new navigator at every draw would unmount all
  // that is inside it.
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as ComponentType} />
      ))}
    </Stack.Navigator>
  );
}

const Tabs = createBottomTabNavigator();
const TabBar = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="calendarScreen" component={Leaf} />
    <Tabs.Screen name="patientsScreen_list" component={Leaf} />
  </Tabs.Navigator>
);

/**
 * `tutorial` lies beside `Main`, not in it, so it can cover the stack that holds patients and
 * visits.
 */
const Root = stackOf({
  launchScreen: Leaf,
  LoggedIn: stackOf({
    Main: stackOf({
      TAB_NAVIGATOR: TabBar,
      patientsScreen_detail: Leaf,
      appointmentScreen_detail: Leaf,
    }),
    selectDoctorScreen: Leaf,
    tutorial: Leaf,
  }),
  LoggedOut: Leaf,
  GlobalModalStack: stackOf({ MOBILE_QUICK_ASSISTANCE_MODAL: Leaf, upgradeWallScreen: Leaf }),
});

/** Each navigator's history, the innermost last: "LoggedIn / Main / TAB_NAVIGATOR patient". */
function describeState({ type, routes, index }: Navigator): string {
  // A tab bar holds all its routes from the start, so only the chosen one tells something; a stack
  // lists what is open.
  const shown = type === 'tab' ? routes.slice(index, index + 1) : routes;
  // Only the focused route is followed down: with a patient over the tabs, the text ends at
  // `TAB_NAVIGATOR patientsScreen_detail` and names no tab.
  const inner = routes[index]?.state;
  return shown.map(({ name }) => name).join(' ') + (inner ? ` / ${describeState(inner)}` : '');
}

const stateNow = () => describeState(navigationRef.getRootState() as Navigator);
const signedIn = () => resetScreen('LoggedIn', { screen: 'TAB_NAVIGATOR' });
const openPatient = () => openScreenWithPush('patientsScreen_detail', { patientId: 1 });
const openVisit = () => openScreenWithPush('appointmentScreen_detail');
const HOME = 'LoggedIn / Main / TAB_NAVIGATOR / calendarScreen';

beforeEach(() => {
  // Has to come before the render, which logs `launchScreen` itself.
  mounted.length = 0;
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
});

// Each row holds a title, the steps and the state after the last one, stacks reading from bottom
// to top. Patient, visit and patient again leave one patient screen, while `openFromOutside` in
// place of the last step leaves all three.
test.each<[string, (() => void)[], string]>([
  ['a nested reset to the tab bar, two navigators down', [signedIn], HOME],
  [
    'a new screen on top',
    [signedIn, openPatient],
    'LoggedIn / Main / TAB_NAVIGATOR patientsScreen_detail',
  ],
  [
    'back to a screen that is open already',
    [signedIn, openPatient, openVisit, openPatient],
    'LoggedIn / Main / TAB_NAVIGATOR patientsScreen_detail',
  ],
  [
    'what a message tells of, over a form that is being filled in',
    [
      signedIn,
      openPatient,
      openVisit,
      () => openFromOutside('patientsScreen_detail', { patientId: 2 }),
    ],
    'LoggedIn / Main / TAB_NAVIGATOR patientsScreen_detail appointmentScreen_detail patientsScreen_detail',
  ],
  [
    'a tab from a screen above the tab bar',
    [signedIn, openPatient, () => openScreenWithPush('patientsScreen_list')],
    'LoggedIn / Main / TAB_NAVIGATOR / patientsScreen_list',
  ],
  [
    'back from a tab to the first one',
    [signedIn, () => openScreenWithPush('patientsScreen_list'), popScreen],
    HOME,
  ],
  [
    'a screen of a navigator that lies below the focused one',
    [
      signedIn,
      openPatient,
      () => openScreenWithPush('tutorial', { steps: [] }),
      () => popToScreen('appointmentScreen_detail'),
    ],
    'LoggedIn / Main / TAB_NAVIGATOR patientsScreen_detail appointmentScreen_detail',
  ],
  [
    'the last screen of an inner stack closes it',
    [
      signedIn,
      () => openScreenWithPush('GlobalModalStack', { screen: 'MOBILE_QUICK_ASSISTANCE_MODAL' }),
      popScreen,
    ],
    HOME,
  ],
  [
    'a replaced screen leaves those below',
    [signedIn, openPatient, openVisit, () => replaceScreen('patientsScreen_detail')],
    'LoggedIn / Main / TAB_NAVIGATOR patientsScreen_detail patientsScreen_detail',
  ],
  [
    'a reset inside the logged-in stack',
    [() => resetScreen('LoggedIn', { screen: 'selectDoctorScreen' }), () => resetScreen('Main')],
    HOME,
  ],
  [
    'a reset to a screen whose navigator is not mounted',
    [signedIn, () => resetScreen('upgradeWallScreen')],
    'GlobalModalStack / upgradeWallScreen',
  ],
  [
    'the doctor choice alone',
    [() => resetScreen('selectDoctorScreen')],
    'LoggedIn / selectDoctorScreen',
  ],
  ['a screen that no mounted navigator has', [openPatient], 'launchScreen'],
  [
    'no screen of the signed-in user once logged out',
    [signedIn, () => resetScreen('LoggedOut'), openPatient],
    'LoggedOut',
  ],
])('%s', (_, steps, expected) => {
  // One `act` for each step, so that the navigators which a step mounts are there for the next.
  for (const step of steps) act(step);
  expect(stateNow()).toBe(expected);
});

test('screens that stay are not built anew and get the new parameters', () => {
  act(signedIn);
  act(openPatient);
  act(openVisit);
  // A copy, since `mounted` would otherwise be compared with itself.
  const before = [...mounted];
  act(() => popToScreen('patientsScreen_detail', { patientId: 2 }));
  expect(getCurrentScene()).toMatchObject({
    name: 'patientsScreen_detail',
    params: { patientId: 2 },
  });
  expect(getPreviousScene()).toBe('appointmentScreen_detail');
  expect(mounted).toEqual(before);
});

test('a screen knows where the user came from as it is drawn first', () => {
  // The patient is opened and closed first, so an answer that lagged one move behind would be
  // `patientsScreen_detail`.
  for (const step of [signedIn, openPatient, popScreen, openVisit]) act(step);
  expect(origins.appointmentScreen_detail).toBe('calendarScreen');
});

test('a reset to the screen that shows builds it anew', () => {
  const first = getCurrentScene()?.key;
  act(() => resetScreen('launchScreen'));
  // The name is the same before and after; only the keys tell the two screens apart.
  expect(mounted).toEqual([first, getCurrentScene()?.key]);
  expect(mounted[1]).not.toBe(first);
});

test('the way back counts each screen, whatever navigator it is in', () => {
  for (const step of [signedIn, openPatient, () => openScreenWithPush('tutorial', { steps: [] })])
    act(step);
  // One step in `LoggedIn`, from the tutorial to `Main`, and one in the covered `Main`, from the
  // patient to the tabs; the root and the tab bar add 0.
  expect(screenHistory.countSteps()).toBe(2);
});

// The number is how often `show` has run at the end. In the last row the patient screen comes back
// under a new key, and the wait of the old one doesn't pass to it.
test.each<[string, (() => void)[], number]>([
  ['shows while the user stays', [], 1],
  ['waits while another screen covers its own', [openVisit], 0],
  ['shows after the return', [openVisit, popScreen], 1],
  ['goes with its screen', [popScreen, openPatient], 0],
])('what comes by itself %s', (_, steps, times) => {
  jest.useFakeTimers();
  const show = jest.fn();
  for (const step of [signedIn, openPatient, () => whenOnScreen(1000, show)]) act(step);
  for (const step of steps) {
    act(step);
    // The whole wait goes by after each step, so a covered screen would be caught showing too
    // early. After a return 3000 ms have passed in all, and `show` may still have run only once.
    act(() => jest.advanceTimersByTime(1000));
  }
  act(() => jest.advanceTimersByTime(1000));
  expect(show).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
