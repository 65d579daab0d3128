/*
 * Gives the option controls their common line: name and details on the left, an indicator at the
 * end, and room for more content below. The border, text colour, upcharge and calorie rule are
 * shared from here too, so that lists built from different controls look and behave alike.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import Styles from '@/ui/legacy-styles/styles';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, HStack, Text } from '@/universal-components';

export const rule = { borderBottomWidth: 1, borderBottomColor: Styles.color.grey.four };

export const getTextColor = (disabled?: boolean) => (disabled ? Styles.color.grey.three : Styles.color.black);

/** Whether the lines of options and modifiers tell their calories. */
export function useShowsOptionCalories() {
  // The hiding flag wins over the enabling one. It is read first, apart from the expression, so
  // that both hooks run on each render.
  const hidesAllCalories = useFlag(LaunchDarklyFlag.HIDE_UI_CALORIES);
  return Boolean(useFlag(LaunchDarklyFlag.ENABLE_CALORIES_FOR_OPTIONS_AND_MODIFIERS)) && !hidesAllCalories;
}

export function ModifierPrice({ price = 0 }: { price?: number }) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  // An absent price counts as 0, and neither zero nor a negative price is shown: the line speaks
  // of upcharges only.
  if (price <= 0) return null;
  return (
    <Text testID="modifier-upcharge" variant="copyTwo" bold ml="2">
      {formatMessage({ id: 'price' }, { price: formatCurrencyForLocale(price) })}
    </Text>
  );
}

interface MenuLineItemProps {
  name?: string | null;
  imageDescription?: string | null;
  details?: ReactNode;
  /** Stands at the end of the line. */
  indicator?: ReactNode;
  bottomContent?: ReactNode;
  selected?: boolean;
  disabled?: boolean;
  testID?: string;
}

/** One line of an option's list. */
export function MenuLineItem({
  name,
  imageDescription,
  details,
  indicator,
  bottomContent,
  selected,
  disabled,
  testID,
}: MenuLineItemProps) {
  const { formatMessage } = useIntl();
  // The image description goes before the name for screen readers, though the name is what is
  // drawn. With neither, the line is announced by the general word for an option.
  const label = imageDescription || name || '';
  // Used in test ids: "Extra Cheese" becomes "extracheese". Only whitespace is removed, so other
  // signs stay.
  const slug = label.toLowerCase().replace(/\s/g, '');
  const color = getTextColor(disabled);
  // Details given as text get the line's own style and colour; any other node is placed as it is
  // and must style itself.
  return (
    <Box
      testID={testID}
      role="group"
      accessibilityLabel={label || formatMessage({ id: 'option' })}
      py="2"
      {...rule}
    >
      <HStack alignItems="center" minHeight="9" space="3">
        <Box flex={1}>
          <Text testID={`modifier-option-${slug}`} variant="copyOne" bold={selected} color={color}>
            {name}
          </Text>
          {typeof details === 'string' ? (
            <Text testID={`modifier-option-details-${slug}`} variant="copyTwo" color={color}>
              {details}
            </Text>
          ) : (
            details
          )}
        </Box>
        {indicator}
      </HStack>
      {bottomContent ? <Box alignItems="flex-end">{bottomContent}</Box> : null}
    </Box>
  );
}
