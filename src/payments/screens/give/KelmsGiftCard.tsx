/*
 * Lays out a landing page with an introduction, a shortcut to the web shop, a carousel for each
 * entry of CAROUSELS and a closing text. The shortcut and the carousels share one handler,
 * openShop, which takes its address from the 'urls' config value. Pressing a design opens the same
 * address as the shortcut, so the shop isn't told which one was pressed.
 */
import { useConfigValue } from '@/core/config/useConfigValue';
import { useLocalization } from '@/core/locale/localizationContext';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/useNavigation';
import { getTestID } from '@/core/utils/general';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, Column, Image, QuickAction, Text } from '@/vq-design-system/src';
import cupPicture from './images/join-now.png';
import onMeDesign from './images/kelms-gift-card-this-ones-on-me.png';
import myTreatDesign from './images/kelms-gift-cards-my-treat.png';
import coreDesign from './images/kelms-gift-cars-core-digital.png';
import { KelmsGiftCardsCarousel } from './KelmsGiftCardsCarousel';

/**
 * Wraps each image in the { image } shape that the carousel's data prop expects. Built once at
 * module level, so the carousels share one array that stays the same between renders.
 */
const DESIGNS = [coreDesign, myTreatDesign, onMeDesign].map((image) => ({ image }));

/**
 * Each header is both a text id and the React key, so no two entries may share one. The sizes are
 * spread into the carousel, so their names must match its props. The proportions stay alike: 295 /
 * 177 and 150 / 90 are both about 1.67.
 */
const CAROUSELS = [
  { header: 'kelmsGiftCardFeaturedGiftCards', imgWidth: 295, imgHeight: 177 },
  { header: 'kelmsGiftCardThankYou', imgWidth: 150, imgHeight: 90 },
  { header: 'kelmsGiftCardFall', imgWidth: 150, imgHeight: 90 },
] as const;

/**
 * Kept outside the component so that the default has the same identity on every render.
 */
const noUrls = {};

const Introduction = ({ heading, body }: { heading: string; body: string }) => (
  <Column px="4" space="2">
    <Text variant="headingL" accessibilityRole="header">
      {heading}
    </Text>
    <Text variant="bodyMd">{body}</Text>
  </Column>
);

/** Shows the digital gift cards. They are bought in the web shop. */
export function KelmsGiftCard() {
  const { getLocalizedStringById: text } = useLocalization();
  const { navigateToUrl } = useNavigation();
  // The '' steps in when the config value has no giftCardShop, so openShop still has a string to
  // pass on.
  const { giftCardShop = '' } = useConfigValue<{ giftCardShop?: string }>({
    key: 'urls',
    defaultValue: noUrls,
  });
  const openShop = () => navigateToUrl(outsidePath(giftCardShop));
  return (
    <BaseScreen variant="landing" title={text('kelmsGiftCard')}>
      <Column py="4" space="5">
        <Introduction heading={text('kelmsGiftCardHeader')} body={text('kelmsGiftCardBody')} />
        <Box px="4">
          <QuickAction
            icon="ChevronRight"
            width="full"
            minHeight={108}
            leftSection={<Image source={cupPicture} alt="" width={48} height={76} />}
            _middleSectionContainer={{ alignItems: 'flex-start', pl: '2' }}
            onPress={openShop}
            testID={getTestID('send-kelms-gift-card')}
          >
            <Text variant="labelMd">{text('kelmsGiftCardQuickActionHeader')}</Text>
            <Text variant="bodyXs">{text('kelmsGiftCardQuickActionBody')}</Text>
          </QuickAction>
        </Box>
        {CAROUSELS.map(({ header, ...size }) => (
          <KelmsGiftCardsCarousel
            key={header}
            header={text(header)}
            btnLabel={text('kelmsGiftCardCarouselBtnLabel')}
            onButtonPress={openShop}
            data={DESIGNS}
            {...size}
          />
        ))}
        <Introduction heading={text('kelmsGiftCardOtherWays')} body={text('kelmsGiftCardOtherWaysBody')} />
      </Column>
    </BaseScreen>
  );
}
