/*
 * Supplies the styled parts from which the rows of the totals are put together, and AmountRow,
 * which joins a label to a formatted amount. The labels share a few style constants, so a change
 * there reaches several of them at once. While an amount is loading, AmountRow gives way to a
 * skeleton of the same height.
 */
import { ActionButtonSizes } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { Currency } from '@/ui/money/Currency';
import { Box, Button, HStack, Skeleton, Text, VStack } from '@/universal-components';

export const cartTotalsTheme = {
  addItemsVariant: 'solid',
  addItemsTransparentBackground: false,
  singleBtnSize: ActionButtonSizes.LARGE,
  doubleBtnSize: ActionButtonSizes.SMALL,
  tipSelectorLabelColor: Styles.color.black,
  totalsPaddingX: '$4',
  tipSelectionBackground: Styles.color.primary,
} as const;

const warning = { fontWeight: 'bold', color: Styles.color.alert.warning.background } as const;
/**
 * Spread first into the labels, so that a key written after it wins, as the bold weight does in
 * GrandTotalLabel.
 */
const label = { variant: 'copyOne', fontWeight: 'normal', color: 'token.text-default' } as const;

/**
 * The minimum height must stay equal to that of CurrencyLineSkeleton, or the rows jump when
 * loading ends.
 */
export const TotalsRow = HStack.withConfig({ alignItems: 'center', space: '2', minHeight: '$7' });
export const RewardRow = TotalsRow.withConfig({ _text: { color: Styles.color.validated } });
/**
 * The second config depends on the props: with isFreeDelivery it puts the warning's weight and
 * colour over those of the label, and otherwise it adds nothing.
 */
export const TotalLabel = Text.withConfig({ ...label, flex: 1 }).withConfig(
  ({ isFreeDelivery }: { isFreeDelivery?: boolean }) => (isFreeDelivery ? warning : {}),
);
export const Total = Box.withConfig({});
export const GrandTotalLabel = Text.withConfig({ ...label, fontWeight: 'bold', fontSize: 'lg', flex: 1 });
export const DonationLabel = Text.withConfig({ ...label, flexShrink: 1 });
export const FeeDeliveryItem = Text.withConfig({ variant: 'copyOne', ...warning });
export const TotalLabelContainer = HStack.withConfig({ alignItems: 'center', minHeight: '$6' });
/** Reaches beyond its row, to be large enough for a finger. */
export const IconContainer = Button.withConfig({
  variant: 'ghost',
  p: '0',
  width: 44,
  height: 44,
  minWidth: 44,
  minHeight: 44,
  my: -10,
});
export const RewardsPointsContainer = Box.withConfig({ bg: Styles.color.white, px: '$2' });
export const CartItems = VStack.withConfig({ space: '3' });

/** As high as the row that it stands in for, so that nothing moves when the amounts arrive. */
export const CurrencyLineSkeleton = () => (
  <Box flexGrow={1} justifyContent="center" minHeight="$7">
    <Skeleton
      height="15px"
      rounded="md"
      bg={Styles.color.grey.four}
      testID="currency-line-skeleton"
      width="full"
    />
  </Box>
);

interface AmountRowProps {
  label: string;
  amount?: number | null;
  prefix?: string;
  isLoading?: boolean;
  testID: string;
  labelTestID?: string;
  /**
   * Replaces the container alone; label and amount are laid out in it as before.
   */
  Row?: typeof TotalsRow;
}

export function AmountRow({
  label,
  amount,
  prefix,
  isLoading,
  testID,
  labelTestID,
  Row = TotalsRow,
}: AmountRowProps) {
  // Neither test ID exists during loading, so a test has to wait for the amount before it looks
  // for them.
  if (isLoading) return <CurrencyLineSkeleton />;
  return (
    <Row>
      <TotalLabel testID={labelTestID}>{label}</TotalLabel>
      <Total testID={testID}>
        <Currency amount={amount} prefix={prefix} />
      </Total>
    </Row>
  );
}
