const avatarSizes = {
  xs: { avatar: 30, badge: 8 },
  sm: { avatar: 38, badge: 10 },
  md: { avatar: 46, badge: 12 },
  lg: { avatar: 76, badge: 20 },
};

export type AvatarSize = keyof typeof avatarSizes;

/** The diameters of an avatar and of its presence dot. */
export function getSize(size: AvatarSize = 'md') {
  return avatarSizes[size] ?? avatarSizes.md;
}

export const AVATAR_BORDER = 'rgba(0, 0, 0, 0.04)';
