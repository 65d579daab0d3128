/*
 * Pins the box width and the number of avatars left out, which goes negative when a row has room
 * to spare.
 */
import { getAvatarGroupConfig } from './avatarGroupConfig';

test.each([
  ['regular', 'md', 6, 176, 2],
  ['regular', 'md', 3, 112, -1],
  ['regular', 'xs', 6, 96, 2],
  ['regular', 'xs', 2, 48, -2],
  ['compact', 'md', 3, 80, 2],
  ['compact', 'xs', 1, 48, 0],
] as const)('%s, %s, %i avatars', (variant, size, count, containerWidth, additionalAvatars) => {
  expect(getAvatarGroupConfig(count, variant, size)).toMatchObject({ containerWidth, additionalAvatars });
});
