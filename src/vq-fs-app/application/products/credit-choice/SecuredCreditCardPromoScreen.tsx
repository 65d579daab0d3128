/*
 * Offers only the secured card, with its steps and rates, and applies for it through the same hook
 * as the selection screen. The steps come from the copy of the comparison sheet and the rates from
 * the selection card, so a change there shows here too.
 */
import { Box, Text } from '@/vq-design-system/src';
import { SubAccountType } from '../../../api/table/banking/accounts';
import { getCopy } from '../../../copy/copy';
import { StepScreen } from '../../components/StepScreen';
import { KYCStepsCreditSecured } from '../../model/applicationEnums';
import { CardThumbnail } from '../CardThumbnail';
import { securedRatesText } from './CreditSelectionCard';
import { OrderedList } from './comparisonParts';
import { useChooseCard } from './useChooseCard';

/** For an applicant who was refused the unsecured card. */
export function SecuredCreditCardPromoScreen() {
  const { securedCreditCardPromo: copy, CreditSelectionScreen } = getCopy();
  // The promo step goes along as done. The hook hands it on only after the application was
  // created, so a failed attempt leaves the step unfinished.
  const [choose, isBusy] = useChooseCard([KYCStepsCreditSecured.promo]);
  return (
    <StepScreen
      title={copy.title}
      text={copy.text}
      header={{ title: CreditSelectionScreen.headerTitle, hideSecondaryHeader: true }}
      action={{ label: copy.apply, loading: isBusy, onPress: () => choose(SubAccountType.Secured) }}
    >
      <Box alignItems="center">
        <CardThumbnail width={200} />
      </Box>
      <OrderedList items={CreditSelectionScreen.creditCardInfoSheet.steps} />
      <Text variant="bodyS" color="secondary_2">
        {securedRatesText()}
      </Text>
    </StepScreen>
  );
}
