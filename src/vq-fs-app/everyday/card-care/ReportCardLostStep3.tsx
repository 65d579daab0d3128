/*
 * Confirms the replacement of a card and runs its deactivation. The reason arrives as a route
 * parameter and goes into useDeactivateCard, which supplies the card, the shipping address and the
 * deactivating flag. That flag swaps the confirmation for a waiting view. Cards and address can
 * fail separately, and each has its own retry.
 */
import { Button, Icons, PaymentIcons, Spinner, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { logFsFailure } from '../../analytics/logFsFailure';
import { AccountType } from '../../api/table/banking/accounts';
import type { KycAddress } from '../../application/model/kycAddress';
import { InfoBox, InfoRow } from '../../cards/components/InfoBox';
import { useDeactivateCard } from '../../cards/useDeactivateCard';
import { FailedState } from '../../components/content/FailedState';
import { Intro } from '../../components/content/Intro';
import { Line } from '../../components/controls/Line';
import { TextLink } from '../../components/controls/TextLink';
import { Footer } from '../../components/screen/Footer';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsParams } from '../../navigation/useFsNavigation';
import { Header } from '../components/Header';
import { Screen, ScreenBody } from '../components/Screen';

/**
 * Drops undefined and empty parts before joining, so a missing part leaves no stray separator:
 * join('-', undefined, 'B S') gives 'B S'. With nothing left the result is an empty string, which
 * an outer join drops in turn.
 */
const join = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

/**
 * Formats an address in two lines. Unit U, building B, street S, city C, province P and postal
 * code Z give "U-B S, C" and below it "P Z". The default covers undefined, as passed while the
 * address is loading, and then yields an empty text.
 */
function addressLines({
  unitNumber,
  buildingNumber,
  street,
  city,
  province,
  postalCode,
}: Partial<KycAddress> = {}) {
  // The inner join comes first, so that the hyphen stands between the unit and the whole "building
  // street" part. Without a unit, "B S" remains.
  const door = join('-', unitNumber, join(' ', buildingNumber, street));
  return join('\n', join(', ', door, city), join(' ', province, postalCode));
}

/**
 * Mounted only while deactivating is true, so the back handler hook inside it is in force for just
 * that time.
 */
function Deactivating() {
  const copy = getCopy().cardCare;
  useBackHandler();
  return (
    <ScreenBody>
      <Intro title={copy.waitTitle}>{copy.waitText}</Intro>
      <Spinner spinnerState="loading" height={64} alignSelf="center" mt="5" />
    </ScreenBody>
  );
}

export function ReportCardLostStep3() {
  const { replaceReason } = useFsParams('reportCardLostStep3');
  const { activatedCard, address, isLoading, fetchAddress, deactivating, deactivateCard } = useDeactivateCard(
    AccountType.deposit,
    replaceReason,
  );
  // When this is set, the card and address details give way to a retry for the cards; otherwise
  // the address alone may show a failure with fetchAddress as its retry.
  const retryCards = useCardsRetry(AccountType.deposit);
  const { SkeletonArea, connector } = useSkeleton({
    realData: address,
    placeHolderData: undefined,
    // The address box is also rendered during loading, so that the skeleton has a layout to cover.
    // Once loading has ended without an address, the failure message takes its place.
    isLoadingPredicate: () => isLoading,
  });
  const { cardCare, reissueCardScreen } = getCopy();
  const copy = reissueCardScreen.replaceYourOldCardScreen;

  const confirmation = (
    <>
      <ScreenBody>
        <StepIndex index={2} steps={2} />
        <Intro title={copy.subTitle}>{copy.subHeading}</Intro>
        {retryCards ? (
          <FailedState onRetry={retryCards} />
        ) : (
          <SkeletonArea connect={connector}>
            <VStack space="4" alignItems="stretch">
              <InfoBox>
                <InfoRow
                  icon="Remove"
                  title={cardCare.deactivating}
                  text={`${cardCare.everydayAccount} **** ${activatedCard?.last4 ?? ''}`}
                  right={<PaymentIcons.KelmsEverydayAccount />}
                />
              </InfoBox>
              <Text>{copy.shippedToText}</Text>
              {address || isLoading ? (
                <InfoBox>
                  <InfoRow icon="LocationPin" title={cardCare.shippingAddress} text={addressLines(address)} />
                  <Line marginY="0" />
                  <InfoRow icon="Mailbox" title={cardCare.shippingTime} text={cardCare.shippingDays} />
                </InfoBox>
              ) : (
                <FailedState
                  message={cardCare.addressFailed}
                  onRetry={() => fetchAddress().catch(logFsFailure('Unable to fetch the shipping address'))}
                />
              )}
            </VStack>
          </SkeletonArea>
        )}
        <Line marginY="0" />
        <VStack space="2" alignItems="flex-start">
          <Text variant="headingXs" accessibilityRole="header">
            {copy.needToUpdateText}
          </Text>
          <TextLink to="Chatbot">{copy.supportLinkText}</TextLink>
        </VStack>
      </ScreenBody>
      <Footer>
        <Button variant="primary" leftSection={<Icons.Error />} onPress={() => deactivateCard()}>
          {copy.deactivateCTAButton}
        </Button>
      </Footer>
    </>
  );

  // Both header slots disappear along with the confirmation while the request runs, so the header
  // offers no way out until deactivating is false again.
  return (
    <Screen>
      <Header
        title={reissueCardScreen.title}
        primaryRightSlotVariant="Close"
        showPrimaryLeftSlot={!deactivating}
        showPrimaryRightSlot={!deactivating}
      />
      {deactivating ? <Deactivating /> : confirmation}
    </Screen>
  );
}
