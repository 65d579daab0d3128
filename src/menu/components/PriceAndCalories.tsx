/*
 * Shows a product's price and calories side by side, each of which can be hidden.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { Header, HStack, Text } from '@/universal-components';

export const Price = ({ children }: PropsWithChildren) => (
  <Header variant="headerTwo" testID="wizard-price">
    {children}
  </Header>
);

/** Put every text about calories into this, so that a single flag can hide them all. */
export function Calories({ children, hideCalories }: PropsWithChildren<{ hideCalories?: boolean | null }>) {
  // The flag is read first, so its hook runs on each render whatever the prop says. Either one is
  // enough to hide the children.
  return useFlag(LaunchDarklyFlag.HIDE_UI_CALORIES) || hideCalories ? null : children;
}

interface PriceAndCaloriesProps {
  currentPrice?: ReactNode;
  /**
   * Missing or empty text leaves the calories out, even when nothing asks to hide them.
   */
  formattedCalories?: string;
  shouldHidePrice?: boolean;
  shouldHideCalories?: boolean | null;
}

/**
 * Without the price the dot goes too, so calories that stand alone don't begin with a separator.
 */
export const PriceAndCalories = ({
  currentPrice,
  formattedCalories,
  shouldHidePrice,
  shouldHideCalories,
}: PriceAndCaloriesProps) => (
  <HStack alignItems="center" justifyContent="center">
    {!shouldHidePrice && <Price>{currentPrice}</Price>}
    {!shouldHidePrice && !shouldHideCalories && (
      <Text bold fontSize={18} mb="3">
        {' • '}
      </Text>
    )}
    {formattedCalories ? (
      <Calories hideCalories={shouldHideCalories}>
        <Header variant="headerTwo" testID="wizard-calories">
          {formattedCalories}
        </Header>
      </Calories>
    ) : null}
  </HStack>
);
