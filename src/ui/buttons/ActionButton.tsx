import type { ComponentProps, ReactElement, ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { getTextFromChildren } from '@/kit/childrenText';
import { Button } from '@/universal-components/button/Button';
import type { Text } from '@/universal-components/components';
import { addWithConfig } from '@/universal-components/config/withConfig';
import { getActionName } from '../links/getActionName';
import { type LinkTarget, useFollowLink } from '../links/useFollowLink';
import { useSinglePress } from '../links/useSinglePress';
import { type ActionButtonSizes, ActionButtonVariants } from './actionButtonLooks';

export { ActionButtonSizes, ActionButtonVariants } from './actionButtonLooks';
export { getTextFromChildren };

type ButtonProps = ComponentProps<typeof Button>;
type TextProps = ComponentProps<typeof Text>;

type PressButtonProps = Omit<
  ButtonProps,
  'children' | 'onPress' | 'variant' | 'size' | 'startIcon' | '_text'
> & {
  children?: ReactNode;
  /** Runs on each press, before a link is followed. */
  onPress?: (event: GestureResponderEvent) => void;
  variant?: ActionButtonVariants;
  size?: ActionButtonSizes;
  fullWidth?: boolean;
  /** The press is logged under this name. */
  eventName?: string;
  skipLogEvent?: boolean;
  startIcon?: ReactElement;
  /** Shows the icon alone; screen readers still hear the label. */
  onlyIcon?: boolean;
  /** Lets the label run over more than two lines. */
  wrapText?: boolean;
  transparent?: boolean;
  _text?: TextProps;
};

/** The padding keeps the ellipsis of a shortened label inside the button. */
const twoLines = { noOfLines: 2, px: '1' };

const faded = { color: 'token.text-disabled' };
/** For an inverse button on a light background, which needs a border. While it is loading it keeps its colours. */
const inverseOnLight = (isLoading = false) => ({
  borderWidth: 2,
  borderColor: 'token.border-color-default',
  _disabled: isLoading
    ? undefined
    : { bg: 'token.background-input-disabled', _text: faded, _icon: faded, _spinner: faded },
});

function PressButton({
  children,
  onPress,
  variant = ActionButtonVariants.PRIMARY,
  fullWidth = false,
  eventName,
  skipLogEvent = false,
  startIcon,
  onlyIcon = false,
  wrapText = false,
  transparent = false,
  _text,
  ...props
}: PressButtonProps) {
  const { logEvent } = useMParticleContext();
  const text = getTextFromChildren(children);
  const isIconAlone = Boolean(onlyIcon && startIcon);

  const press = (event: GestureResponderEvent) => {
    if (!skipLogEvent) logEvent(eventName || CustomEventNames.BUTTON_CLICK, EventTypes.Other, { Name: text });
    onPress?.(event);
  };

  return (
    <Button
      variant={variant}
      py="2"
      isLoadingText={isIconAlone ? undefined : text}
      {...(isIconAlone && { accessibilityLabel: text })}
      {...(fullWidth && { width: 'full' })}
      {...(variant === ActionButtonVariants.INVERSE && inverseOnLight(props.isLoading))}
      {...(transparent && { bg: 'transparent' })}
      startIcon={startIcon}
      _text={{ ...(!wrapText && twoLines), ..._text }}
      {...props}
      onPress={press}
      dd-action-name={getActionName({ ...props, eventName, children })}
    >
      {isIconAlone ? undefined : children}
    </Button>
  );
}

type ActionButtonProps = PressButtonProps & Pick<LinkTarget, 'to' | 'linkPath'>;

function LinkButton({ to, linkPath, onPress, ...props }: ActionButtonProps) {
  const followLink = useFollowLink();
  const press = useSinglePress((event: GestureResponderEvent) => {
    onPress?.(event);
    followLink({ to, linkPath });
  });
  return <PressButton {...props} onPress={press} />;
}

/** The main button of the older screens. It needs a navigator around it only if it has a `to` or `linkPath`. */
const ActionButton = addWithConfig(({ to, linkPath, ...props }: ActionButtonProps) =>
  to || linkPath ? <LinkButton to={to} linkPath={linkPath} {...props} /> : <PressButton {...props} />,
);
export default ActionButton;

/** An action that takes the guest to `to`. */
export const ActionLink = ActionButton.withConfig({ accessibilityRole: 'link' });
