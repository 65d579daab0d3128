import { Box, HStack, Icons, Pressable, Radio, Text, VStack } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import { Line } from '../../components/controls/Line';
import { getTestID } from '../../components/getTestID';
import { useUser } from '../../contexts/userContext';
import { getCopy, getLanguage } from '../../copy/copy';
import { useDepositAccountFlag } from '../../flags/flagHooks';
import { CardThumbnail } from './CardThumbnail';
import {
  getStatusColor,
  getStatusText,
  getStatusTextColor,
  interestRanges,
  ProductSelectionStatus,
} from './productRules';

export const ProductSelectionStatusLabel = ({ status }: { status: ProductSelectionStatus }) =>
  status !== ProductSelectionStatus.Default && (
    <Box
      alignSelf="flex-start"
      mt="1"
      px="2"
      py="1"
      borderRadius="xs"
      backgroundColor={getStatusColor(status)}
    >
      <Text variant="labelXs" color={getStatusTextColor(status)}>
        {getStatusText(status)}
      </Text>
    </Box>
  );

export const ProductSelectionRate = ({ label, value }: { label: string; value: string }) => (
  <HStack justifyContent="space-between" space="2">
    <Text variant="labelXs" maxWidth="60%" flexShrink={1}>
      {label}
    </Text>
    <Text variant="bodyXs" flexShrink={0}>
      {value}
    </Text>
  </HStack>
);

function Rates() {
  const copy = getCopy().productSelectionScreen;
  const ranges = interestRanges(useUser().fsProfileUser?.isQuebecUserSelected === true, getLanguage());
  return (
    <VStack space="2" mt="2">
      <Line />
      <ProductSelectionRate label={copy.purchaseInterestTitle} value={ranges.purchases} />
      <ProductSelectionRate label={copy.cashAdvanceInterestTitle} value={ranges.cashAdvances} />
    </VStack>
  );
}

export interface ProductChoice {
  selectedProductOption?: AccountType;
  onProductOptionSelected?: (accountType: AccountType) => void;
}

interface ProductSelectionCardProps extends ProductChoice {
  accountType: AccountType;
  status: ProductSelectionStatus;
  onPress: (accountType: AccountType) => void;
  isDisabled?: boolean;
  isProdSelectionScreen?: boolean;
}

export function ProductSelectionCard({
  accountType,
  status,
  onPress,
  isDisabled,
  isProdSelectionScreen,
  selectedProductOption,
  onProductOptionSelected,
}: ProductSelectionCardProps) {
  const { productSelectionScreen, homeScreen, Global } = getCopy();
  const isRadio = useDepositAccountFlag() && isProdSelectionScreen;
  const isCredit = accountType === AccountType.credit;
  const title = isCredit ? Global.Titles.Credit : Global.Titles.Deposit;
  const { point } = isProdSelectionScreen ? productSelectionScreen : homeScreen;

  const content = (
    <>
      <HStack space="3" alignItems="center">
        <CardThumbnail product={isCredit ? 'credit' : 'everyday'} />
        <Box flex={1}>
          <Text variant="labelMd">{title}</Text>
          <Text variant="bodyS" color="secondary_1">
            {isCredit ? point : productSelectionScreen.depositBody}
          </Text>
          {!isProdSelectionScreen && (
            <Text variant="bodyXs" color="secondary_2">
              {homeScreen.termsApply}
            </Text>
          )}
          <ProductSelectionStatusLabel status={status} />
        </Box>
        {isRadio ? (
          <Radio
            accessibilityLabel={title}
            minWidth={44}
            justifyContent="flex-end"
            columnGap="0"
            isDisabled={isDisabled}
            value={accountType}
            selectedValue={selectedProductOption}
            onPress={onProductOptionSelected}
          />
        ) : (
          <Icons.ChevronRight color="secondary_2" />
        )}
      </HStack>
      {isProdSelectionScreen && isCredit && <Rates />}
    </>
  );
  const frame = { py: '4', testID: getTestID(`product-${accountType}`) };
  if (isRadio) return <Box {...frame}>{content}</Box>;
  return (
    <Pressable
      {...frame}
      accessibilityRole="button"
      isDisabled={isDisabled}
      _pressed={{ opacity: 0.7 }}
      onPress={() => onPress(accountType)}
    >
      {content}
    </Pressable>
  );
}
