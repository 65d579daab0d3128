import { Fragment } from 'react';
import { Card, Text, VStack } from '@/vq-design-system/src';
import type { AccountType } from '../../api/table/banking/accounts';
import { Line } from '../../components/controls/Line';
import { getCopy } from '../../copy/copy';
import { ProductSelectionCard } from './ProductSelectionCard';
import { ProductSelectionLearnMore } from './ProductSelectionLearnMore';
import { useProductTiles } from './useProductTiles';

export const PRODUCT_BORDER = { borderWidth: 2, borderColor: 'interface.coffeeBrown.16' };

interface ProductSelectionProps {
  title?: string;
  ignoreAccounts?: boolean;
  showLearnMore?: boolean;
}

/** The products that the guest can still open. */
export function ProductSelection({ title, ignoreAccounts, showLearnMore = true }: ProductSelectionProps) {
  const { tiles, failure, isRouting, onProductOptionSelected, handleCardPress } =
    useProductTiles(ignoreAccounts);
  if (tiles.length === 0) return null;

  const press = (accountType: AccountType) => {
    onProductOptionSelected(accountType);
    return handleCardPress(accountType);
  };
  return (
    <VStack space="3">
      {title ? (
        <Text variant="headingMd" accessibilityRole="header">
          {getCopy().homeScreen.addProducts}
        </Text>
      ) : null}
      {failure}
      <Card px="4" opacity={isRouting ? 0.7 : 1} {...(!showLearnMore && PRODUCT_BORDER)}>
        {title ? (
          <Text color="secondary_1" pt="4">
            {title}
          </Text>
        ) : null}
        {tiles.map((tile, index) => (
          <Fragment key={tile.accountType}>
            {index > 0 && <Line marginY="0" />}
            <ProductSelectionCard {...tile} onPress={press} />
          </Fragment>
        ))}
        {showLearnMore && (
          <>
            <Line marginY="0" />
            <ProductSelectionLearnMore />
          </>
        )}
      </Card>
    </VStack>
  );
}
