/*
 * Shows the ways to add money as rows and takes the guest onward when one is pressed. The list
 * leaves out methods that have no copy, but hands each row the unfiltered methods, which the debit
 * screens receive as their payload. Debit goes on through `useShowFundingScreen`, while EFT and
 * direct deposit lead to a route and close the sheet.
 */
import { Fragment } from 'react';
import { Box, Icons, Pressable, Text } from '@/vq-design-system/src';
import { type FundingMethod, FundingTitleEnum } from '../api/table/banking/funding';
import { Line } from '../components/controls/Line';
import { getCopy } from '../copy/copy';
import type { FsRoute } from '../navigation/routes';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { useSheet } from '../sheets/sheetContext';
import { useShowFundingScreen } from './fundingSheet';
import { FundingScreens } from './model/fundingScreens';

interface Choices {
  showAddCard: boolean;
  onNavigate?: (route: FsRoute) => void;
}

interface FundingMethodRowProps extends Choices {
  methodType: FundingMethod;
  /** The whole list. */
  paymentMethod: FundingMethod[];
}

function FundingMethodRow({ methodType, paymentMethod, onNavigate, showAddCard }: FundingMethodRowProps) {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  const show = useShowFundingScreen();
  // The list has already dropped methods without an entry here. A row used on its own would throw
  // on such a method.
  const { title, description, processingTime } = getCopy().addFunds.fundingPropsData[methodType];

  function choose() {
    if (methodType === FundingTitleEnum.debit) {
      // With `showAddCard` the guest goes to the card screen first, otherwise straight to the
      // choice of an amount.
      show(
        showAddCard
          ? {
              screen: FundingScreens.DebitCard,
              payload: { addingPaymentMethod: false, fundingMethod: paymentMethod },
            }
          : { screen: FundingScreens.AmountSelect, payload: { fundingMethods: paymentMethod } },
      );
    } else if (methodType === FundingTitleEnum.eft) {
      navigation.navigate('eftComposeScreen');
      closeSheet();
    } else if (methodType === FundingTitleEnum.directDeposit && onNavigate) {
      // The caller does this navigation, so without `onNavigate` a press on direct deposit does
      // nothing.
      onNavigate('DirectDepositSetUpScreen');
      closeSheet();
    }
  }

  return (
    <Pressable
      accessibilityRole="button"
      flexDirection="row"
      alignItems="center"
      columnGap="3"
      py="3"
      onPress={choose}
    >
      <Box flex={1} rowGap="0.5">
        <Text variant="labelMd">
          {title} <Text color="secondary_2">({processingTime})</Text>
        </Text>
        <Text variant="bodyS" color="secondary_1">
          {description}
        </Text>
      </Box>
      <Icons.ChevronRight />
    </Pressable>
  );
}

export function FundingMethodList({ methods, ...choices }: Choices & { methods: FundingMethod[] }) {
  const { fundingPropsData } = getCopy().addFunds;
  // Filtering comes before the index is counted, so a dropped first method leaves no line at the
  // top. The method is also the key, so it must not occur twice.
  return methods
    .filter((method) => method in fundingPropsData)
    .map((method, index) => (
      <Fragment key={method}>
        {index > 0 && <Line marginY="0" />}
        <FundingMethodRow methodType={method} paymentMethod={methods} {...choices} />
      </Fragment>
    ));
}
