/*
 * Shows how far the cart total is from the amount that earns free delivery, as a title, a bar and
 * a line of text. The container reads the total and the threshold, and turns them into a
 * percentage and finished labels. The other two components only draw what they are given, so the
 * limits on the values are kept in the container.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import Styles from '@/ui/legacy-styles/styles';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Header, Svg, SvgRect, Text, VStack } from '@/universal-components';
import { useOrderContext } from '../../orderContext';

const theme = {
  freeDeliveryTitleColor: Styles.color.primary,
  progressFillColor: Styles.color.primary,
  subTextColor: 'transparent',
};

interface ProgressBarProps {
  percentage: number;
  width?: string | number;
  height?: string | number;
  fillColor?: string;
}

/**
 * Shared by the track and the fill so that they cover each other exactly. The bar spans 10 to 20
 * within the default height of 25px, and a radius of 5, half its height, rounds the ends fully.
 */
const bar = { x: 0, y: 10, height: 10, rx: 5, ry: 5 };

export const ProgressBar = ({
  percentage,
  width = '100%',
  height = '25px',
  fillColor = Styles.color.primary,
}: ProgressBarProps) => (
  <Svg aria-hidden height={height} width={width}>
    <SvgRect {...bar} fill={Styles.color.grey.six} opacity={0.5} width="100%" />
    <SvgRect {...bar} fill={fillColor} testID="progress-fill" width={`${percentage}%`} />
  </Svg>
);

interface FreeDeliveryProgressProps {
  freeDeliveryPercentageComplete: number;
  titleLabel: string;
  freeDeliveryReachedLabel: ReactNode;
  freeDeliveryInProgressLabel: ReactNode;
}

export function FreeDeliveryProgress({
  freeDeliveryPercentageComplete: percentage,
  ...labels
}: FreeDeliveryProgressProps) {
  return (
    <VStack
      alignItems="center"
      borderColor={Styles.color.grey.four}
      borderTopWidth={1}
      pt="3"
      testID="free-delivery-progress"
    >
      <Header
        color={theme.freeDeliveryTitleColor}
        fontWeight="bold"
        m="0"
        textAlign="center"
        variant="headerThree"
      >
        {labels.titleLabel}
      </Header>
      <ProgressBar fillColor={theme.progressFillColor} percentage={percentage} />
      <Text color={theme.subTextColor} textAlign="center" variant="copyTwo">
        {percentage === 100 ? labels.freeDeliveryReachedLabel : labels.freeDeliveryInProgressLabel}
      </Text>
    </VStack>
  );
}

export function FreeDeliveryProgressContainer() {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  // A negative total counts as nothing, so the bar never gets a negative width and the amount left
  // never exceeds the threshold.
  const total = Math.max(useOrderContext().calculateCartTotal(), 0);
  const threshold = useFlag(LaunchDarklyFlag.DISCOUNTED_DELIVERY_THRESHOLD_CENTS) ?? 0;
  // An unset or zero threshold means there is nothing to show, and leaving here also keeps the
  // division below from dividing by zero.
  if (!threshold) return null;

  // With a threshold of 3000 and a total of 1200 the bar stands at 40 and 1800 is left. A total of
  // 3500 is capped at exactly 100, which is what selects the other label, so the negative
  // remainder of -500 isn't shown.
  const remaining = (
    <Text bold key="amount">
      {formatCurrencyForLocale(threshold - total)}
    </Text>
  );
  return (
    <FreeDeliveryProgress
      freeDeliveryInProgressLabel={formatMessage({ id: 'youreXAwayFromFreeDelivery' }, { amount: remaining })}
      freeDeliveryPercentageComplete={Math.min(total / threshold, 1) * 100}
      freeDeliveryReachedLabel={formatMessage({ id: 'youQualifyFreeDelivery' })}
      titleLabel={formatMessage(
        { id: 'freeDeliveryOverAmount' },
        { amount: formatCurrencyForLocale(threshold) },
      )}
    />
  );
}
