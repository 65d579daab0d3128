/*
 * Draws a name's initials centred in a brown box, with the lettering chosen by size.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box, Text } from '@/vq-design-system/src';
import { createInitials } from '../../format/contacts';
import { getTestID } from '../getTestID';

export type AvatarSize = 'XS' | 'S' | 'M';

interface InitialsAvatarProps {
  name: string;
  size?: AvatarSize;
  style?: StyleProp<ViewStyle>;
}

const LETTERS = {
  XS: { variant: 'labelXs' },
  S: { variant: 'labelS' },
  M: { variant: 'headingS', fontSize: 24, lineHeight: 32 },
} as const;

/**
 * The size sets only the letters; the box gets its measurements from `style`, so a caller must
 * pass both in step. Enlarged system text is capped at 1.2 times, so 24 grows to 28.8 at most.
 */
export const InitialsAvatar = ({ name, size = 'M', style }: InitialsAvatarProps) => (
  <Box
    style={style}
    backgroundColor="base.coffeeBrown"
    alignItems="center"
    justifyContent="center"
    testID={getTestID('InitialsAvatar box')}
  >
    <Text
      {...LETTERS[size]}
      color="base.freshWhite"
      maxFontSizeMultiplier={1.2}
      testID={getTestID('InitialsAvatar text')}
    >
      {createInitials(name)}
    </Text>
  </Box>
);
