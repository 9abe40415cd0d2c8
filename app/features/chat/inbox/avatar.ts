// biome-ignore-start lint/plugin: no other part of the app has these colours
const AVATAR_COLORS = [
  { background: '#F8EAC4', border: '#EBDEBA' },
  { background: '#C4D6F0', border: '#BACBE4' },
  { background: '#C7E8E1', border: '#BDDCD6' },
  { background: '#EEC8C4', border: '#E2BEBA' },
] as const;
// biome-ignore-end lint/plugin: the same

/** Always the same one for a name. */
export const getColor = (name: string) =>
  AVATAR_COLORS[name.length % AVATAR_COLORS.length] ?? AVATAR_COLORS[0];
