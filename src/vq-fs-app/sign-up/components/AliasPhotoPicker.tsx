/*
 * Shows the avatar with a round plus button over it, and leaves the choice of a photo to the
 * caller's `handleOnCameraPress`.
 */
import { Box, Icons, Pressable } from '@/vq-design-system/src';
import { Avatar } from '../../components/avatars/Avatar';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';

interface AliasPhotoPickerProps {
  username?: string;
  image?: string;
  handleOnCameraPress: () => void;
}

/**
 * The button is positioned absolutely, so it overlaps the avatar without taking up room. Its
 * offsets go with the avatar's size, and its radius of 22 is half its size of 44.
 */
export const AliasPhotoPicker = ({ username = '', image, handleOnCameraPress }: AliasPhotoPickerProps) => (
  <Box alignSelf="center" mt="4">
    <Avatar size="M" userName={username} image={image} />
    <Pressable
      testID={getTestID('AliasPhotoPicker')}
      accessibilityRole="button"
      accessibilityLabel={getCopy().signUpStepProfile.choosePhoto}
      onPress={handleOnCameraPress}
      position="absolute"
      left={40}
      top={-15}
      size={44}
      alignItems="center"
      justifyContent="center"
      borderRadius={22}
      borderWidth={1}
      borderColor="secondary_4"
      bg="surface_2"
    >
      <Icons.Plus variant="small" />
    </Pressable>
  </Box>
);
