/*
 * Draws how far an order has come, as an animated bar with evenly spaced, labelled checkpoints. A
 * delivery status is looked up as a percentage, which sets both the length of the bar and the last
 * checkpoint that counts as reached. Bar and marks are laid out separately and meet only through
 * the shared size constants, so a change to one of these moves both.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { Animated, Easing } from 'react-native';
import type { DeliveryStatus } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Icon, Text } from '@/universal-components';
import { STATUS_PERCENTS } from '../model/deliveryProgress';

export const DELIVERY_PROGRESS_COLOR = Styles.color.primary;
export const DESKTOP_DELIVERY_BANNER_BACKGROUND = Styles.color.white;

const MARK_SIZE = 28;
/** Puts the bar behind the middle of the marks. */
const BAR_TOP = 45;

export function ProgressBar({ percentComplete = 0 }: { percentComplete?: number }) {
  // The animated value is created once and starts at the first percentage, so the bar doesn't grow
  // from zero when it is mounted.
  const [percent] = useState(() => new Animated.Value(percentComplete));
  // A new percentage animates the bar from where it stands. The cleanup stops a running animation
  // before the next one starts, and on unmount. The native driver stays off because it can't
  // animate width.
  useEffect(() => {
    const config = { toValue: percentComplete, duration: 700, easing: Easing.out(Easing.cubic) };
    const growth = Animated.timing(percent, { ...config, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [percent, percentComplete]);
  const width = percent.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
  return (
    <Box
      bg={Styles.color.grey.four}
      height="1"
      left={BAR_TOP}
      position="absolute"
      right={BAR_TOP}
      top={BAR_TOP}
    >
      <Animated.View style={{ width, height: '100%', backgroundColor: DELIVERY_PROGRESS_COLOR }} />
    </Box>
  );
}

/**
 * The disc in the background colour lies between the bar and the icon, so the bar doesn't show
 * through. Its inset of 3 keeps it within the icon's edge.
 */
export const ProgressCheckpoint = ({ isActive }: { isActive: boolean }) => (
  <Box>
    <Box
      bg={Styles.color.background}
      bottom={3}
      left={3}
      position="absolute"
      right={3}
      rounded="full"
      top={3}
    />
    <Icon
      color={isActive ? DELIVERY_PROGRESS_COLOR : Styles.color.grey.four}
      size={MARK_SIZE}
      variant="checkFill"
    />
  </Box>
);

interface OrderProgressProps {
  percent: number;
  /** Spread evenly along the bar. */
  steps: readonly MessageId[];
}

export function OrderProgress({ percent, steps }: OrderProgressProps) {
  const { formatMessage } = useIntl();
  // Rounds down, so a step counts only once the bar has got to it. With four steps, 50 percent
  // gives floor(0.5 * 3) = 1, the second step, and 100 gives 3, the last. A percentage above 100
  // could point past the end of steps.
  const reached = Math.floor((percent / 100) * (steps.length - 1));
  // Comes to 45 + 2 - 14 = 33, which puts the centre of a 28 high mark at 47, just below the top
  // edge of the bar. The margin of 16 - 33 then takes this padding back from the layout.
  const marks = BAR_TOP + 2 - MARK_SIZE / 2;
  // Each step is 68 wide with margins of -34 on both sides, so it takes up no width in the row.
  // Its centre therefore falls exactly on an end of the bar or an even division of it.
  return (
    <Box
      accessible
      aria-label={formatMessage({ id: 'orderProgress' })}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percent}
      aria-valuetext={formatMessage({ id: steps[reached] })}
      mt={16 - marks}
      mx={-16}
      pointerEvents="none"
      pt={marks}
      role="progressbar"
    >
      <ProgressBar percentComplete={percent} />
      <HStack justifyContent="space-between" px={BAR_TOP}>
        {steps.map((id, index) => (
          <Box alignItems="center" key={id} mx={-34} width={68}>
            <ProgressCheckpoint isActive={index <= reached} />
            <Text
              bold={index === reached}
              maxFontSizeMultiplier={1.1}
              mt="1"
              textAlign="center"
              variant="copyTwo"
            >
              {formatMessage({ id })}
            </Text>
          </Box>
        ))}
      </HStack>
    </Box>
  );
}

const DELIVERY_STEPS = ['stepPlaced', 'stepPreparing', 'stepOnTheWay', 'delivered'] as const;

export const DeliveryProgress = ({ status }: { status: DeliveryStatus }) => (
  <OrderProgress percent={STATUS_PERCENTS[status]} steps={DELIVERY_STEPS} />
);
