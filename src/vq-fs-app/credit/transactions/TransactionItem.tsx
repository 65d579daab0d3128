/*
 * Draws one row of the credit history and the heading of a day. A row works out its second line,
 * icons and points from the record it is given, and a press opens the details with the
 * transaction's id alone, so the details screen has to find the record by that id.
 */
import { memo } from 'react';
import { Box, Pressable, Text } from '@/vq-design-system/src';
import { type CreditTransaction, CreditTransactionStatus } from '../../api/table/banking/creditTransactions';
import { getTestID } from '../../components/getTestID';
import { getCopy, getLanguage, type Language } from '../../copy/copy';
import { setDateFnsLocale, setTransactionDate } from '../../format/dates';
import { formatTransactionCurrency } from '../../format/money';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { isRewarded } from '../model/rewardRules';
import { merchantLangConvert } from '../model/transactionTexts';
import { BankingCategoryIconComponent, RewardCategoryImageComponent } from './categoryIcons';
import { TransactionAmountComponent, TransactionPointsComponent } from './TransactionAmountComponent';

/**
 * Status can match refund or declined but not both, so at most two of the three parts remain. A
 * refund with an original amount in foreign currency gives the refund text, a bullet and that
 * amount. When no part applies the result is an empty string, and the row then leaves the second
 * line out.
 */
function getSecondLine({ status, foreignCurrencyTransaction, originalAmount }: CreditTransaction) {
  const { refundText, declinedText } = getCopy().creditTransactionItem;
  return [
    status === CreditTransactionStatus.refund && refundText,
    status === CreditTransactionStatus.declined && declinedText,
    foreignCurrencyTransaction && originalAmount && formatTransactionCurrency(originalAmount, getLanguage()),
  ]
    .filter(Boolean)
    .join(' • ');
}

export function TransactionItem({ transactionData: transaction }: { transactionData: CreditTransaction }) {
  const navigation = useFsNavigation();
  // Points are later compared with undefined instead of being tested for truth, so a rewarded
  // transaction that earned 0 points still shows them.
  const { transactionId, bankingCategory, loyaltyPoints } = transaction;
  const secondLine = getSecondLine(transaction);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate('creditTransactionDetails', { transactionId })}
      flexDirection="row"
      alignItems="center"
      columnGap="3"
      px="4"
      py="2"
      _pressed={{ backgroundColor: 'secondary_6' }}
      testID={getTestID(`credit-transaction-${transactionId}`)}
    >
      {isRewarded(transaction) && (
        <RewardCategoryImageComponent
          rewardsMerchantCategory={transaction.rewardsMerchantCategory}
          merchantCategory={transaction.merchantCategory}
        />
      )}
      {bankingCategory && <BankingCategoryIconComponent bankingCategory={bankingCategory} />}
      <Box flex={1} minHeight={48} justifyContent="center">
        <Text numberOfLines={1} ellipsizeMode="tail">
          {merchantLangConvert(transaction.merchantName)}
        </Text>
        {secondLine !== '' && (
          <Text variant="bodyS" color="secondary_2">
            {secondLine}
          </Text>
        )}
      </Box>
      <Box alignItems="flex-end">
        <TransactionAmountComponent status={transaction.status} transactionAmount={transaction.amount} />
        {isRewarded(transaction) && loyaltyPoints !== undefined && (
          <TransactionPointsComponent points={loyaltyPoints} />
        )}
      </Box>
    </Pressable>
  );
}

/**
 * The shallow comparison looks at the record's identity. A record must therefore be replaced, not
 * changed in place, or its row keeps the old contents.
 */
export const MemoizedTransactionItem = memo(TransactionItem);

/**
 * The inner call runs first, so the date is written with the locale that belongs to the given
 * language.
 */
export const DayHeading = ({ title, language }: { title: string; language?: Language }) => (
  <Text variant="labelS" color="secondary_2" px="4" pt="4" pb="1">
    {setTransactionDate(title, setDateFnsLocale(language))}
  </Text>
);
