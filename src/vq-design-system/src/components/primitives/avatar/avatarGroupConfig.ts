/**
 * Works out how many avatars a group shows, how far apart they sit and how wide their box is. The
 * variant and size fill a row of numbers, which then goes to the width function whose key joins
 * the two, such as "regular-md".
 */
export type AvatarGroupVariant = 'regular' | 'compact';
export type AvatarGroupSize = 'xs' | 'md';

interface Row {
  childrenCount: number;
  avatarToShow: number;
  /**
   * Zero or less when all fit: three regular avatars give 3 - 4 = -1.
   */
  additionalAvatars: number;
  containerHeight: number;
  rightOffset: number;
}

const compactMd = ({ containerHeight, rightOffset }: Row) => containerHeight + rightOffset;

const compactXs = ({ containerHeight }: Row) => containerHeight * 1.5;

/**
 * Six avatars give 48 * 4 - 32 * 3 + 32 + 48 = 176, room for four and the counter at steps of 32.
 * Three give 48 + 2 * 32 = 112.
 */
const regularMd = (row: Row) => {
  const { childrenCount, avatarToShow, additionalAvatars, containerHeight, rightOffset } = row;
  return additionalAvatars > 0
    ? containerHeight * avatarToShow - rightOffset * (avatarToShow - 1) + rightOffset + containerHeight
    : containerHeight + (childrenCount - 1) * rightOffset;
};

/**
 * Here each avatar covers half of the next: six give 128 - 48 + 16 = 96, two give 32 + 16 = 48.
 */
const regularXs = (row: Row) => {
  const { childrenCount, avatarToShow, additionalAvatars, containerHeight, rightOffset } = row;
  return additionalAvatars > 0
    ? containerHeight * avatarToShow - 0.5 * containerHeight * (avatarToShow - 1) + rightOffset
    : containerHeight + ((childrenCount - 1) * containerHeight) / 2;
};

/**
 * Each pair of variant and size needs an entry, as the lookup builds its key from both.
 */
const WIDTHS = {
  'compact-md': compactMd,
  'compact-xs': compactXs,
  'regular-md': regularMd,
  'regular-xs': regularXs,
};

/** How a row of avatars that overlap is laid out, and how many of them don't fit in. */
export function getAvatarGroupConfig(
  childrenCount: number,
  variant: AvatarGroupVariant,
  size: AvatarGroupSize,
) {
  const avatarToShow = variant === 'compact' ? 1 : 4;
  const row: Row = {
    childrenCount,
    avatarToShow,
    additionalAvatars: childrenCount - avatarToShow,
    containerHeight: size === 'xs' ? 32 : 48,
    rightOffset: size === 'xs' ? 16 : 32,
  };
  return { ...row, containerWidth: WIDTHS[`${variant}-${size}`](row) };
}
