/*
 * Draws a close button whose icon turns by 90 degrees on press or hover and turns back afterwards.
 * One flag in state drives the rotation of the view around the button. The colours follow from
 * `inverted`, and callers can override nearly every setting.
 */
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import { getTestID } from '@/core/utils/general';
import { Button, Icon, type IconProps, makeUclComponent } from '@/universal-components';
import Styles from '../legacy-styles/styles';
import { RotateAnimatedView } from '../motion/RotateAnimatedView';

export const NO_BACKGROUND = true;

/**
 * `onClick` is passed on as `onPress`. The remaining props are spread after the button's own, so a
 * caller's `onPress` replaces `onClick`, and a caller's `onPressIn` or `onHoverIn` replaces the
 * turning for that event.
 */
export type CloseButtonProps = Omit<ComponentProps<typeof Button>, 'children'> & {
  onClick?: () => void;
  /** A light icon, for dark backgrounds. */
  inverted?: boolean;
  noBackground?: boolean;
  icon?: IconProps['variant'];
  /**
   * Spread last on the icon, over its variant, size and colour.
   */
  _svg?: IconProps;
};

/**
 * The ground is the opposite of the icon: dark under the light icon, white under the dark one. It
 * shows only if `noBackground` is false, which isn't the default.
 */
const ground = (inverted: boolean) => (inverted ? Styles.color.black : Styles.color.white);

/** A round button whose icon turns while it is pressed. */
function PlainCloseButton({
  onClick,
  inverted = false,
  noBackground = NO_BACKGROUND,
  icon = 'cancel',
  _svg,
  ...props
}: CloseButtonProps) {
  const { formatMessage } = useIntl();
  const [isTurned, setIsTurned] = useState(false);
  const turn = () => setIsTurned(true);
  const turnBack = () => setIsTurned(false);
  return (
    <RotateAnimatedView isRotated={isTurned} toDeg={90}>
      <Button
        variant={inverted ? 'ghost-reversed' : 'ghost'}
        rounded="full"
        width="$9"
        height="$9"
        minHeight="$9"
        p="0"
        bg={noBackground ? 'transparent' : ground(inverted)}
        _pressed={{ transform: [{ scale: 0.9 }] }}
        testID={getTestID('close-button')}
        accessibilityLabel={formatMessage({ id: 'close' })}
        onPress={onClick}
        onPressIn={turn}
        onPressOut={turnBack}
        onHoverIn={turn}
        onHoverOut={turnBack}
        {...props}
      >
        <Icon
          variant={icon}
          size="6"
          color={inverted ? '__legacyToken.text-button-primary' : Styles.color.black}
          {..._svg}
        />
      </Button>
    </RotateAnimatedView>
  );
}

export const CloseButton = makeUclComponent(PlainCloseButton);
