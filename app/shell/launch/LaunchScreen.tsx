import { NoAuthLaunch } from './NoAuthLaunch';

/** Decides where the user belongs, whenever that has to be decided anew. */
export function LaunchScreen() {
  return <NoAuthLaunch />;
}
