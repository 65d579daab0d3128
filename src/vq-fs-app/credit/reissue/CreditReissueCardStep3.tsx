/*
 * Shows the last step before a credit card is replaced: the old card, the address for the new one,
 * and the button that sends the request. useDeactivateCard supplies the card, the address and the
 * progress of the request, while useCardsRetry offers to load the cards again. Cards and address
 * can fail separately, and each has its own retry on the page. While the request runs, the close
 * icon and the chat link are taken away, so that the guest stays for the answer.
 */
import { Box, Icons, Text, VStack } from '@/vq-design-system/src';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { logFsFailure } from '../../analytics/logFsFailure';
import { AccountType } from '../../api/table/banking/accounts';
import { ReplaceReason } from '../../api/table/banking/cards';
import { CreditReissueCloseIcon } from '../../card-forms/components/CreditReissueCloseIcon';
import { ShippingAndDelivery } from '../../cards/components/ShippingAndDelivery';
import { useDeactivateCard } from '../../cards/useDeactivateCard';
import { FailedState } from '../../components/content/FailedState';
import { Intro } from '../../components/content/Intro';
import { CTAButton } from '../../components/controls/CTAButton';
import { Line } from '../../components/controls/Line';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { DeactivatingCardInfoBox } from '../components/DeactivatingCardInfoBox';
import { LinkRow } from '../components/LinkRow';

export function CreditReissueCardStep3() {
  const navigation = useFsNavigation();
  // Set in step one and carried here by way of the PIN page. It picks the wording and also goes
  // into the request.
  const { replaceReason } = useFsParams('creditReissueCardStep3');
  const { title, damagedCardTitle, replaceYourOldCardScreen: copy } = getCopy().reissueCardScreen;
  // These are three separate waits. isLoading blocks the button and marks the card box,
  // isAddressLoading keeps a pending address from being shown as failed, and deactivating covers
  // the request itself.
  const { activatedCard, address, isAddressLoading, fetchAddress, isLoading, deactivating, deactivateCard } =
    useDeactivateCard(AccountType.credit, replaceReason);
  const retryCards = useCardsRetry(AccountType.credit);
  // LOST and FRAUD share the wording about deactivation and its icon; only DAMAGED speaks of a
  // plain replacement.
  const isDamaged = replaceReason === ReplaceReason.DAMAGED;
  // Takes no handler here, unlike on the success page, which passes its own way out.
  useBackHandler();

  // The button needs both an address and an activated card, so after a failed address read it
  // stays disabled until a retry brings one. A retry for the cards is not shown while the request
  // runs, so the card box stays in place. The arrow function around deactivateCard keeps the press
  // event from being passed as an argument.
  return (
    <BaseScreen
      variant="standard"
      title={isDamaged ? damagedCardTitle : title}
      noBackButton
      rightSlotDefaultClose={false}
      primaryRightSlot={!deactivating && <CreditReissueCloseIcon card={activatedCard} />}
      paddingX="4"
      noFooter={false}
      customizedFooter={
        <CTAButton
          label={isDamaged ? copy.replaceCTAButton : copy.deactivateCTAButton}
          leftSection={isDamaged ? undefined : <Icons.Error />}
          isDisabled={isLoading || !address || !activatedCard}
          isLoading={deactivating}
          onPress={() => deactivateCard()}
        />
      }
    >
      <VStack space="4">
        <StepIndex index={3} steps={3} />
        <Intro title={copy.subTitle}>{copy.subHeading}</Intro>
        {retryCards && !deactivating ? (
          <FailedState onRetry={retryCards} />
        ) : (
          <DeactivatingCardInfoBox card={activatedCard} isLoading={isLoading} replaceReason={replaceReason} />
        )}
        <Text>{copy.shippedToText}</Text>
        {address || isAddressLoading ? (
          <ShippingAndDelivery knownAddress={address} />
        ) : (
          <FailedState
            message={getCopy().cardCare.addressFailed}
            onRetry={() => fetchAddress().catch(logFsFailure('Unable to fetch the shipping address'))}
          />
        )}
        {/* The answer moves nobody who is in the chat, and this page has no way back. */}
        {!deactivating && (
          <>
            <Line />
            <Box>
              <Text variant="headingXs" accessibilityRole="header">
                {copy.needToUpdateText}
              </Text>
              <LinkRow onPress={() => navigation.navigate('Chatbot')}>{copy.supportLinkText}</LinkRow>
            </Box>
          </>
        )}
      </VStack>
    </BaseScreen>
  );
}
