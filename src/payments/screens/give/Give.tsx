/*
 * Shows the landing page for giving: cards for the available programmes, then the small print for
 * two of them. Flags and the region decide which cards appear, and the region also picks the
 * KelmCard terms. The gift-card buttons open shop addresses from the config, while the other links
 * stay on the app's routes. The page uses `BaseScreen` directly rather than `PaymentScreen`, so
 * this code asks for no sign-in, in line with its entry in the screen table.
 */
import { useConfigValue } from '@/core/config/useConfigValue';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { outsidePath, type Route } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { FullMediaCard } from '@/ui/cards/FullMediaCard';
import { RoundUpCard } from '@/ui/controls/RoundUpCard';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Column, Pressable, Text } from '@/vq-design-system/src';
import kelmCardPicture from './images/kelmcard.png';
import corporatePicture from './images/kelmcardcorp.png';
import kelmsItForwardPicture from './images/kelmsitforward.png';

/**
 * Defined outside the component so that the default is the same object on every render; a literal
 * in the hook call would be a new one each time.
 */
const noUrls = {};

/**
 * A heading with two links below it, to the terms and to the questions. Labels arrive as message
 * ids and are translated here, so callers pass ids and routes rather than text.
 */
function SmallPrint({ heading, terms, faq }: { heading: MessageId; terms: Route; faq: Route }) {
  const { getLocalizedStringById: text } = useLocalization();
  const { navigateToPath } = useNavigation();
  // A plain function that returns an element, not a component, so it must not call hooks; it uses
  // the translation and navigation functions from the enclosing scope.
  const link = (label: MessageId, route: Route) => (
    <Pressable
      accessibilityRole="link"
      minHeight={44}
      justifyContent="center"
      onPress={() => navigateToPath(route)}
    >
      <Text variant="linkS">{text(label)}</Text>
    </Pressable>
  );
  return (
    <Column alignItems="flex-start">
      <Text variant="headingS" accessibilityRole="header">
        {text(heading)}
      </Text>
      {link('termsConditions', terms)}
      {link('faq', faq)}
    </Column>
  );
}

/** The ways in which a guest can give something to somebody else. */
export function Give() {
  const { getLocalizedStringById: text, getCurrentRegion } = useLocalization();
  // This hook comes from another module than the path-based one on the payment pages, and supplies
  // `navigateToUrl` for addresses outside the app's routes.
  const { navigate, navigateToUrl } = useNavigation();
  const isKelmsItForwardOn = useFlag(LaunchDarklyFlag.ENABLE_KELMS_IT_FORWARD);
  const isRoundUpOn = useFlag(LaunchDarklyFlag.ENABLE_VQ_ROUND_UP);
  // Both addresses come from the `urls` entry of the config. The defaults keep them strings when
  // the entry lacks one, as it does when `noUrls` is used.
  const { giftCardShop = '', corporateGiftCardShop = '' } = useConfigValue<Record<string, string>>({
    key: 'urls',
    defaultValue: noUrls,
  });
  // Every region other than CA gets the US terms. In the US with the Kelms It Forward flag on,
  // that card is still left out, because it needs both the flag and Canada; the round-up card
  // depends on its flag alone.
  const isCanada = getCurrentRegion() === 'CA';

  return (
    <BaseScreen variant="landing" title={text('give')}>
      <Column p="4" space="5">
        <Column space="2">
          <Text variant="headingL" accessibilityRole="header">
            {text('giveHeader')}
          </Text>
          <Text variant="bodyMd">{text('giveBody')}</Text>
        </Column>
        {isCanada && isKelmsItForwardOn && (
          <FullMediaCard
            image={{ source: kelmsItForwardPicture }}
            heading={text('kelmsItForward')}
            body={text('kelmsItForwardBody')}
            buttonText={text('kelmsItForwardButton')}
            onButtonPress={() => navigate(ROUTES.KELMSITFORWARD)}
          />
        )}
        {isRoundUpOn && <RoundUpCard />}
        <FullMediaCard
          image={{ source: kelmCardPicture }}
          heading={text('kelmCardCardHeader')}
          body={text('kelmCardCardBody')}
          buttonText={text('kelmCardCardButton')}
          onButtonPress={() => navigateToUrl(outsidePath(giftCardShop))}
        />
        <FullMediaCard
          image={{ source: corporatePicture }}
          heading={text('kelmCardCorpCardHeader')}
          body={text('kelmCardCorpCardBody')}
          buttonText={text('kelmCardCorpCardButton')}
          onButtonPress={() => navigateToUrl(outsidePath(corporateGiftCardShop))}
        />
        <SmallPrint
          heading="kelmCard"
          terms={isCanada ? ROUTES.KELMCARDTAC : ROUTES.KELMCARDTAC_US}
          faq={ROUTES.KELMCARDFAQ}
        />
        <SmallPrint
          heading="kelmsItForward"
          terms={ROUTES.KELMSITFORWARDTAC}
          faq={ROUTES.KELMSITFORWARDFAQ}
        />
      </Column>
    </BaseScreen>
  );
}
