/*
 * Confirms a new PIN, with one text for credit cards and another for the other products, both
 * showing the card's last four digits. The close icon, the button and the back handler share one
 * function, which navigates to the route that `accountSettingsScreenType` gives for the card. The
 * links in the texts open help pages through the system.
 */
import type { PropsWithChildren } from 'react';
import { Linking } from 'react-native';
import { Illustrations, Text, VStack } from '@/vq-design-system/src';
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import { logFsFailure } from '../../analytics/logFsFailure';
import { CardProduct } from '../../api/table/banking/cards';
import { CTAButton } from '../../components/controls/CTAButton';
import { TextLink } from '../../components/controls/TextLink';
import { Footer } from '../../components/screen/Footer';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { supportSiteUrl } from '../../links/webSites';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { getHelpCentreHome } from '../../support/helpCentre';

const PIN_ARTICLE = '/hc/en-ca/articles/12812924556059-Setting-up-my-PIN-for-Kelms-Credit-Card';

/**
 * `openURL` rejects when the address can't be opened. `logFsFailure` is called at once with the
 * text, and what it returns handles the rejection, so a failed tap leaves the screen as it was.
 */
const openHelp = (address: string) =>
  Linking.openURL(address).catch(logFsFailure('The help on PINs did not open'));

/**
 * Used inside another `Text`, where React Native lets it flow as part of the sentence.
 */
const Bold = ({ children }: PropsWithChildren) => <Text variant="labelMd">{children}</Text>;

/**
 * JSX drops the line break after a bold part, so `copy.afterCard` has to bring its own leading
 * space or punctuation. A `last4` of 1234 shows as `**** 1234`.
 */
export function CardPINSuccessCashInfo({ last4 }: { last4: string }) {
  const copy = getCopy().everydayPinChangeSuccess;
  return (
    <VStack space="4">
      <Text variant="headingL" accessibilityRole="header">
        {copy.title}
      </Text>
      <Text>
        {copy.beforeCard} <Bold>{`**** ${last4}`}</Bold>
        {copy.afterCard} <Bold>{copy.days}</Bold>
      </Text>
      <Illustrations.JoinKelmPayLarge alignSelf="center" accessibilityLabel="JoinKelmPay" />
      <Text>
        {copy.warning} <TextLink onPress={() => openHelp(getHelpCentreHome())}>{copy.learnMore}</TextLink>
      </Text>
    </VStack>
  );
}

/**
 * The full stop after the days is added here, in bold, so `bodyText1Days` must come without one:
 * `5 days` becomes `5 days.` The explicit `{' '}` keeps the space before the link, which the line
 * break would otherwise lose.
 */
export function CardPINSuccessCreditInfo({ last4 }: { last4: string }) {
  const copy = getCopy().pinChangeSuccess;
  return (
    <VStack space="4">
      <Illustrations.JoinKelmPayLarge alignSelf="center" />
      <Text variant="headingL" accessibilityRole="header" textAlign="center">
        {copy.title}
      </Text>
      <Text>
        {copy.bodyText1a} <Bold>{`**** ${last4}`}</Bold>
        {copy.bodyText1b} <Bold>{`${copy.bodyText1Days}.`}</Bold>
      </Text>
      <Text>{copy.bodyText2}</Text>
      <Text>
        {copy.bodyText3}{' '}
        <TextLink onPress={() => openHelp(supportSiteUrl(PIN_ARTICLE))}>
          {copy.confirmYourPinLinkText}
        </TextLink>
      </Text>
    </VStack>
  );
}

export function CardPINSuccessScreen() {
  const navigation = useFsNavigation();
  const { card } = useFsParams('CardPINSuccess');
  const copy = getCopy().pinChangeSuccess;
  // Every product but `CREDIT` gets the everyday text. The header and the button take their words
  // from `pinChangeSuccess` in both cases.
  const Info = card.cardProduct === CardProduct.CREDIT ? CardPINSuccessCreditInfo : CardPINSuccessCashInfo;
  const leave = () => navigation.navigate(accountSettingsScreenType(card));
  // Going back would lead to a passcode that can't be used again.
  useBackHandler(leave);

  return (
    <Screen
      header={
        <Header
          title={copy.headerTitle}
          isLeftIconVisible={false}
          backgroundColor="transparent"
          rightIconType={RightIconEnum.Close}
          onRightIconPress={leave}
        />
      }
      footer={
        <Footer>
          <CTAButton label={copy.ctaButton} onPress={leave} />
        </Footer>
      }
    >
      <Info last4={card.last4} />
    </Screen>
  );
}
