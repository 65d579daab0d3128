/*
 * Draws the coupons of an eligibility answer as a horizontal row of radio buttons, each with its
 * amount and its price in points. The choice is held by the parent: a press reports the coupon
 * through redeemSelection, and redeemAmount comes back as a prop to mark it. Without an
 * eligibility answer the row is empty.
 */
import { HStack, Icons, Pressable, ScrollView, Text } from '@/vq-design-system/src';
import type { MonetaryValue } from '../../api/table/banking/accounts';
import type { StatementCreditEligibility } from '../../api/table/banking/statementCredits';
import { getCopy, type Language } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import { formatPoints } from '../model/amountTexts';

interface RedemptionOptionsProps {
  statementCreditEligibility?: StatementCreditEligibility;
  language: Language;
  redeemAmount?: MonetaryValue;
  /**
   * The points travel with the value, so the parent needn't look the coupon up again.
   */
  redeemSelection: (value: MonetaryValue, points: number) => void;
}

export const RedemptionOptions = ({
  statementCreditEligibility,
  language,
  redeemAmount,
  redeemSelection,
}: RedemptionOptionsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} bounces={false}>
    <HStack
      space="2"
      accessibilityRole="radiogroup"
      accessibilityLabel={getCopy().statementCredits.statementCreditAmount}
    >
      {statementCreditEligibility?.couponMap.map(({ value, rewardPointsToBeDeducted: points, enabled }) => {
        // Coupons are matched by cents, not by object identity. The same number is the React key,
        // so two coupons in one map must not share an amount. With nothing chosen yet, no coupon
        // matches.
        const isSelected = value.valueCents === redeemAmount?.valueCents;
        const restingColor = enabled ? 'base.coffeeBrown' : 'interface.coffeeBrown.56';
        // Selection wins over the resting colour, because the selected background is the same
        // brown as the text of an enabled coupon, which would vanish on it.
        const color = isSelected ? 'base.freshWhite' : restingColor;
        return (
          <Pressable
            key={value.valueCents}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected, disabled: !enabled }}
            isDisabled={!enabled}
            onPress={() => redeemSelection(value, points)}
            minWidth={96}
            p="3"
            alignItems="center"
            borderRadius="s"
            backgroundColor={isSelected ? 'base.coffeeBrown' : 'base.donutLight'}
            borderWidth={1}
            borderColor={enabled ? 'secondary_4' : 'transparent'}
          >
            <HStack space="1" alignItems="center">
              {!enabled && <Icons.Locked variant="small" color={color} />}
              <Text variant="headingS" color={color}>
                {formatBalance(value, language, { showCents: false })}
              </Text>
            </HStack>
            <Text variant="bodyS" color={color}>{`${formatPoints(points, language)} pts`}</Text>
          </Pressable>
        );
      })}
    </HStack>
  </ScrollView>
);
