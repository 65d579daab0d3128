/*
 * Stacks a pictorial icon over its label within one pressable area. `Pressable` passes its
 * interaction state to the render function, which uses it to draw the focus outline around the
 * icon instead of the whole tile.
 */
import type { ComponentProps } from 'react';
import { useFocusStyles } from '../../../theme/focusStyles';
import { type PictorialIconKey, PictorialIcons } from '../../pictorial-icons/pictorialIcons';
import { Box } from '../../primitives/layout/Box';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';

/**
 * `children` is left out because the tile fills that place with its own render function.
 */
export type IconTileProps = Omit<PressableProps, 'children'> & {
  name: PictorialIconKey;
  /**
   * Also sizes the placeholder, unless `loadingText` is given.
   */
  label?: string;
  /** The text whose extent the label's placeholder takes. */
  loadingText?: string;
  /**
   * Lies behind the icon only, not behind the label.
   */
  background?: ComponentProps<typeof Box>['background'];
};

/** A shortcut: a pictorial icon with a label of at most two lines. */
export function IconTile({
  name,
  label,
  loadingText = label,
  background = 'surface_3',
  disableSkeleton,
  testID = 'iconTile',
  ...props
}: IconTileProps) {
  const outline = useFocusStyles();
  // A name without an entry yields no icon, but the 60 by 60 box still stands, so the label keeps
  // its place.
  const Icon = PictorialIcons[name];
  // The width comes before the spread props, so a caller can change it. The alignment and the
  // focus style come after them and can't be replaced. The zero outline width there keeps the tile
  // from drawing a second ring around the icon's.
  return (
    <Pressable
      width={75}
      {...props}
      disableSkeleton={disableSkeleton}
      testID={testID}
      alignItems="center"
      _focusVisible={{ outlineStyle: 'solid', outlineWidth: 0 }}
    >
      {(_, { isFocusVisible }) => (
        <>
          <Box width={60} height={60} alignItems="center" justifyContent="center" mb="2">
            {Icon && (
              <Icon
                p={14}
                alignItems="center"
                justifyContent="center"
                background={background}
                borderRadius="md"
                shadow="0"
                disableSkeleton={disableSkeleton}
                {...(isFocusVisible && outline)}
              />
            )}
          </Box>
          <Text
            variant="labelXs"
            textAlign="center"
            noOfLines={2}
            loadingText={loadingText}
            disableSkeleton={disableSkeleton}
            testID={`${testID}-text`}
          >
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}
