/*
 * Shows a message with an icon and background chosen by its status, and lets the guest close it
 * where that is allowed. Closing sets the visibility to false through `useControllableState`, and
 * a false value draws nothing. Where the caller passes `isVisible`, the caller must change it for
 * the alert to go away.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { AlertStatus } from '@/kit/components/Alert';
import { useControllableState } from '@/kit/useControllableState';
import { Alert, Box, Header, HStack, Text, VStack } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';
import { IconButton } from '../inputs/IconButton';

/**
 * Each `AlertStatus` needs an entry, since the component takes `icon` and `bg` straight out of the
 * one it finds.
 */
const STATUS = {
  info: { icon: 'infoFill', bg: 'token.background-inline-alert' },
  success: { icon: 'checkFill', bg: 'token.background-inline-alert-success' },
  warning: { icon: 'errorFill', bg: 'token.background-inline-alert-warning' },
  error: { icon: 'warning', bg: 'token.background-inline-alert-error' },
};
/**
 * Shared by the status icon and the closing cross, so that both grow at the same breakpoint.
 */
const ICON_SIZE = { base: '$4', sm: '$6' };

export type InlineAlertProps = Omit<ComponentProps<typeof Alert>, 'size'> & {
  status?: AlertStatus;
  title?: ReactNode;
  message?: ReactNode;
  /** "sm" sets a smaller text, closer to the edges. */
  size?: 'sm';
  isDismissable?: boolean;
  isVisible?: boolean;
  onVisibilityChange?: (isVisible: boolean) => void;
};

/**
 * The label is the only name a screen reader gets, as the button shows no words. The automatic
 * left margin pushes it to the far edge, however short the message is.
 */
const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    variant="ghost"
    icon={<Icon variant="cancel" size={ICON_SIZE} />}
    accessibilityLabel={useIntl().formatMessage({ id: 'close' })}
    alignSelf="flex-start"
    ml="auto"
    mr={0}
    p={0}
    onPress={onPress}
  />
);

/** A coloured message in the flow of the page. */
function PlainInlineAlert({
  status = 'info',
  title,
  message,
  size,
  isDismissable = false,
  isVisible,
  onVisibilityChange,
  ...props
}: InlineAlertProps) {
  const [isShown, setIsShown] = useControllableState({
    value: isVisible,
    defaultValue: true,
    handleValueChange: onVisibilityChange,
  });
  // Must stay below the hook, which has to run on each render. Nothing here sets the state back to
  // true, so an alert that keeps its own stays hidden until it is mounted again.
  if (!isShown) return null;
  const isSmall = size === 'sm';
  const { icon, bg } = STATUS[status];
  // The caller's props come after the defaults and win over them. Only an undefined title leaves
  // out the header; null would still draw an empty one.
  return (
    <Alert
      status={status}
      py={isSmall ? '$2' : { base: '$3', sm: '$4' }}
      px={isSmall ? '$2' : { base: '6%', sm: '$4' }}
      bg={bg}
      alignItems="flex-start"
      rounded={0}
      {...props}
    >
      <HStack space="$2" alignItems="stretch" width="full">
        <Box justifyContent="flex-start">
          <Icon variant={icon} size={ICON_SIZE} />
        </Box>
        <VStack space="$1" justifyContent="center" flexShrink={1}>
          {title !== undefined && (
            <Header variant="headerThree" mb={0}>
              {title}
            </Header>
          )}
          <Text variant="copyTwo" mb={0} fontSize={isSmall ? 11 : 12}>
            {message}
          </Text>
        </VStack>
        {isDismissable && <CloseButton onPress={() => setIsShown(false)} />}
      </HStack>
    </Alert>
  );
}

export const InlineAlert = addWithConfig(PlainInlineAlert);
