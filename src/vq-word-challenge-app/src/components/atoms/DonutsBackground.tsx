/*
 * Sets the donut picture at the bottom of a layer that takes no touches, with the children above
 * it.
 */
import { type ImageProps, StyleSheet, View, type ViewProps } from 'react-native';
import { WINDOW } from '../../layout/sizes';
import { GameImage } from './GameImage';

const width = 1.1 * WINDOW.width;
const height = (width * 1039) / 2022;
/**
 * The part that hangs below the layer. In a window of 400 by 800 the picture is 440 wide and about
 * 226 high, and about 68 of that hang out.
 */
const overhang = (height * 0.6 * WINDOW.width) / WINDOW.height;

/** How far the donuts reach up into a page. */
export const DONUTS_HEIGHT = height - overhang;

export const DonutsBackground = ({
  children,
  style,
  imageStyle,
}: Pick<ViewProps, 'children' | 'style'> & { imageStyle?: ImageProps['style'] }) => (
  <View style={[styles.layer, style]}>
    {children}
    <GameImage name="Donuts" style={[styles.donuts, imageStyle]} />
  </View>
);

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  donuts: { width, height, marginBottom: -overhang },
});
