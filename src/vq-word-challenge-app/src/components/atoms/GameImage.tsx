import { Image, type ImageProps } from 'react-native';
import { useImageContext } from '../../assets/imageContext';
import { type ImageName, imageFiles } from '../../assets/imageFiles';
import { square } from '../../layout/sizes';

export type GameImageProps = Omit<ImageProps, 'source'> & { name: ImageName; size?: number };

/** One of the game's pictures. Without a label it is decoration. The loading page draws its own before they are preloaded. */
export function GameImage({ name, size, style, ...image }: GameImageProps) {
  const uri = useImageContext().getImageUri(name);
  const isNamed = Boolean(image.accessibilityLabel);
  return (
    <Image
      resizeMode="contain"
      accessible={isNamed}
      aria-hidden={!isNamed}
      source={uri ? { uri } : imageFiles[name]}
      style={[size !== undefined && square(size), style]}
      {...image}
    />
  );
}
