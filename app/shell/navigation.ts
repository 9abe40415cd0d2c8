import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
} from '@react-navigation/native';

type Params = Record<string, unknown>;

/** The one reference to the navigation container: any code may move between screens. */
export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

/** What is asked before the container is there waits for it. */
function dispatch(action: NavigationAction) {
  if (navigationRef.isReady()) return navigationRef.dispatch(action);
  const stopWaiting = navigationRef.addListener('ready', () => {
    stopWaiting();
    navigationRef.dispatch(action);
  });
}

export const openScreenWithPush = (screenId: string, params: Params = {}) =>
  dispatch(CommonActions.navigate(screenId, { ...params }));

export const resetScreen = (screenId: string, params: Params = {}) =>
  dispatch(CommonActions.reset({ index: 0, routes: [{ name: screenId, params: { ...params } }] }));
