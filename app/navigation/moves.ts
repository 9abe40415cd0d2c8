import { declaredBy, type Params, withWayTo } from './tree';

export interface Route {
  key: string;
  name: string;
  params?: object;
  /** The navigator that the route shows, once it is mounted. */
  state?: Navigator;
}

export interface Navigator {
  type: string;
  key: string;
  index: number;
  routeNames: string[];
  routes: Route[];
  /** The tabs visited, up to the one shown. */
  history?: unknown[];
}

/** Where a navigator stands: the position of the route to enter at each level, from the root. */
type Path = number[];

const focusedPath = ({ index, routes }: Navigator): Path => {
  const inner = routes[index]?.state;
  return inner ? [index, ...focusedPath(inner)] : [];
};

const allPaths = ({ routes }: Navigator): Path[] => [
  [],
  ...routes.flatMap(({ state }, position) =>
    state ? allPaths(state).map((path) => [position, ...path]) : [],
  ),
];

/** All screens that are open, covered ones and navigators included. */
export const listRoutes = ({ routes }: Navigator): Route[] =>
  routes.flatMap((route) => [route, ...(route.state ? listRoutes(route.state) : [])]);

const navigatorAt = (root: Navigator, path: Path) =>
  path.reduce<Navigator | undefined>((outer, position) => outer?.routes[position]?.state, root);

/** The focused navigator comes first, then those around it. */
const focusedOutward = (root: Navigator): Path[] => {
  const path = focusedPath(root);
  return [...path.map((_, level) => path.slice(0, path.length - level)), []];
};

const findDeclaring = (root: Navigator, name: string, paths: Path[]) =>
  paths.find((path) => navigatorAt(root, path)?.routeNames.includes(name));

export const isDeclared = (root: Navigator, name: string) =>
  findDeclaring(root, name, allPaths(root)) !== undefined;

type Show = (navigator: Navigator, position: number, route: Route) => Navigator;

/** Tabs keep all their routes; their history tells where going back leads. */
const showTab = (navigator: Navigator, position: number, route: Route, before: Route[]) => ({
  ...navigator,
  index: position,
  routes: navigator.routes.map((tab, index) => (index === position ? route : tab)),
  history: [...before, route].map(({ key }) => ({ type: 'route', key })),
});

const bringToFront: Show = (navigator, position, route) => {
  const { type, routes } = navigator;
  if (type !== 'stack') {
    return showTab(navigator, position, route, position > 0 ? routes.slice(0, 1) : []);
  }
  return { ...navigator, index: position, routes: [...routes.slice(0, position), route] };
};

const showAlone: Show = (navigator, position, route) =>
  navigator.type === 'stack'
    ? { ...navigator, index: 0, routes: [route] }
    : showTab(navigator, position, route, []);

/** Changes one navigator, and has those around it show the way to it. */
function change(
  outer: Navigator,
  [position, ...rest]: Path,
  show: Show,
  edit: (navigator: Navigator) => Navigator,
): Navigator {
  const route = position === undefined ? undefined : outer.routes[position];
  if (position === undefined || !route?.state) return edit(outer);
  return show(outer, position, { ...route, state: change(route.state, rest, show, edit) });
}

const createRoute = (name: string, params: Params): Route => ({
  key: `${name}-${Math.random().toString(36).slice(2)}`,
  name,
  params,
});

const lastPosition = ({ routes }: Navigator, name: string) =>
  routes.findLastIndex((route) => route.name === name);

export type Move = (root: Navigator, name: string, params: Params) => Navigator;

const openAt =
  (findPosition: (navigator: Navigator, name: string) => number): Move =>
  (root, name, params) => {
    const path = findDeclaring(root, name, [...focusedOutward(root), ...allPaths(root)]);
    if (!path) return root;
    return change(root, path, bringToFront, (navigator) => {
      const position = findPosition(navigator, name);
      const existing = navigator.routes[position];
      const target = withWayTo(name, params);
      return existing
        ? bringToFront(navigator, position, { ...existing, params: target })
        : bringToFront(navigator, navigator.routes.length, createRoute(name, target));
    });
  };

/** Goes back to a screen that is open already, wherever it is; else opens it on top. */
export const open = openAt(lastPosition);

/** Opens a further one on top, even where one of its kind is open below. There is but one of each tab. */
export const openAnother = openAt((navigator, name) =>
  navigator.type === 'stack' ? -1 : lastPosition(navigator, name),
);

/** Leaves the screen alone, built anew; one whose navigator isn't mounted is opened inside it. */
export const reset: Move = (root, name, params) => {
  const path = findDeclaring(root, name, [...focusedOutward(root), ...allPaths(root)]);
  const parent = declaredBy[name];
  if (!path) return parent ? reset(root, parent, { screen: name, params }) : root;
  return change(root, path, showAlone, (navigator) =>
    showAlone(navigator, lastPosition(navigator, name), createRoute(name, withWayTo(name, params))),
  );
};

/** Puts the screen in the place of the focused stack's top one. */
export const replace: Move = (root, name, params) => {
  const stacks = focusedOutward(root).filter((path) => navigatorAt(root, path)?.type === 'stack');
  const path = findDeclaring(root, name, stacks);
  if (!path) return root;
  return change(root, path, bringToFront, (navigator) =>
    bringToFront(navigator, navigator.index, createRoute(name, withWayTo(name, params))),
  );
};
