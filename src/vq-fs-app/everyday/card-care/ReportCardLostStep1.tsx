/*
 * Starts the report of a lost, stolen or damaged card. A card still waiting for activation takes
 * precedence: the customer is then sent to activate it and is not asked for a reason. Otherwise a
 * reason is chosen and handed to reportCardLostStep3 as a route parameter, where the report is
 * confirmed.
 */
import { useState } from 'react';
import { Button, Radio, Text, VStack } from '@/vq-design-system/src';
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import { usePendingActivationCard } from '../../accounts/cardSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { type Card, ReplaceReason } from '../../api/table/banking/cards';
import { Intro } from '../../components/content/Intro';
import { Line } from '../../components/controls/Line';
import { Footer } from '../../components/onboarding/Footer';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { Header } from '../components/Header';
import { Screen, ScreenBody } from '../components/Screen';
import { ActivateFirstNotice } from './ActivateFirstNotice';

/**
 * Reached only with a pending card, so the card can be required here and its product passed on
 * without a check.
 */
function CardInTheMail({ card }: { card: Card }) {
  const navigation = useFsNavigation();
  const copy = getCopy().reissueCardScreen.cardNotActivatedScreen;
  // The route to open after success is worked out from the card itself, and currentScreen names
  // the route this flow started from.
  const activate = () =>
    navigation.navigate('ActivateCard', {
      cardProduct: card.cardProduct,
      successRouteName: accountSettingsScreenType(card),
      currentScreen: 'reportCardLostStep1',
    });
  return (
    <>
      <ScreenBody>
        <ActivateFirstNotice
          title={copy.headerTitle}
          reason={copy.orderedContentText}
          beforeLink={copy.durationText}
          supportLink={copy.contactSupportLinkText}
        />
      </ScreenBody>
      <Footer label={copy.activateCardCTAButton} onPress={activate} />
    </>
  );
}

/**
 * Kept apart from the pending case so that its state exists only while reasons are shown. If a
 * pending card turns up, this component unmounts and the choice is lost.
 */
function ReasonChoice() {
  const navigation = useFsNavigation();
  // Undefined until a radio is pressed, which keeps the footer button disabled. The press handler
  // checks it again, which also narrows the type for the route parameter. Choosing LOST, for
  // example, navigates with { replaceReason: ReplaceReason.LOST }.
  const [replaceReason, setReplaceReason] = useState<ReplaceReason>();
  const { reissueCardReasonScreen: copy, nextCTAButton } = getCopy().reissueCardScreen;
  // Listed in display order. With "as const" each entry stays a pair, so reason and label keep
  // their own types when destructured in the map.
  const reasons = [
    [ReplaceReason.LOST, copy.lostCardText],
    [ReplaceReason.FRAUD, copy.stolenCardText],
    [ReplaceReason.DAMAGED, copy.damagedCardText],
  ] as const;
  return (
    <>
      <ScreenBody>
        <StepIndex index={1} steps={2} />
        <Intro title={copy.whatHappendText} />
        <Radio.Group accessibilityLabel={copy.whatHappendText} rowGap="2">
          {reasons.map(([reason, label]) => (
            <Radio key={reason} value={reason} selectedValue={replaceReason} onPress={setReplaceReason}>
              {label}
            </Radio>
          ))}
        </Radio.Group>
        <Line marginY="0" />
        <VStack space="4" alignItems="flex-start">
          <Text color="secondary_1">{copy.findWarningText}</Text>
          <Button
            variant="secondary"
            size="small"
            onPress={() => navigation.navigate('cashAccountManagementScreen')}
          >
            {copy.settingCTAbutton}
          </Button>
        </VStack>
      </ScreenBody>
      <Footer
        label={nextCTAButton}
        disabled={!replaceReason}
        onPress={() => replaceReason && navigation.navigate('reportCardLostStep3', { replaceReason })}
      />
    </>
  );
}

export function ReportCardLostStep1() {
  const pendingCard = usePendingActivationCard(AccountType.deposit);
  return (
    <Screen>
      <Header title={getCopy().reissueCardScreen.title} showPrimaryRightSlot={false} />
      {pendingCard ? <CardInTheMail card={pendingCard} /> : <ReasonChoice />}
    </Screen>
  );
}
