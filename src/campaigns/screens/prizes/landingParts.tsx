/*
 * Supplies the layout pieces, text renderers, ribbons and prize counter from which a prizes
 * landing page is put together. The styled boxes are presets made with withConfig and hold no
 * state. Both text renderers go through one helper that reduces editorial blocks to a key and a
 * string, and they differ in what they do with a block that has no text. The counter is the one
 * part that fetches data.
 */
import { useIntl } from 'react-intl';
import Svg, { Path } from 'react-native-svg';
import { useGetLoyaltyLiftTheLidPrizesStatsQuery } from '@/api/main/generated/liftTheLid.hooks';
import { toBlocks } from '@/loyalty/model/blocks';
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { Box, Center, Text, VStack } from '@/universal-components';
import { Text as DesignSystemText } from '@/vq-design-system/src';
import { DARK_BRAND_COLOR } from '../../gameplay-kit/colors';
import { onRed } from '../../gameplay-kit/parts';
import { SanityBlockContent } from '../../gameplay-kit/SanityBlockContent';

export const PrizesLandingPageWrapper = Box.withConfig({
  width: 'full',
  alignItems: 'center',
  minHeight: { md: '320px' },
});
export const Content = Box.withConfig({ flex: 1, justifyContent: 'center', alignItems: 'flex-start' });
export const PrizesTextBlock = Box.withConfig({ width: 'full', alignItems: 'flex-start', mb: '4' });
export const PrizesHeader = SanityBlockContent.withConfig({ inverted: true, flexGrow: 1 });
export const PrizesText = SanityBlockContent.withConfig({ inverted: true, centered: true });
/**
 * Absolute positioning takes the picture out of the layout flow, so it lies over the right-hand
 * third without pushing the text aside.
 */
export const BoxImage = Box.withConfig({
  position: 'absolute',
  right: 0,
  width: '1/3',
  height: '280px',
  zIndex: 1,
});
export const SponsorsDesktop = Box.withConfig({
  width: '90%',
  alignSelf: 'center',
  alignItems: 'center',
  py: '6',
});
export const SponsorsTitle = Text.withConfig({
  fontSize: 'sm',
  fontWeight: 'bold',
  fontFamily: 'body',
  letterSpacing: 2,
  textTransform: 'uppercase',
  textAlign: 'center',
  color: Styles.color.black,
});
export const Sponsors = Picture.withConfig({ alignSelf: 'center', my: '4', width: 250, height: 50 });
export const ExpandingPicture = Picture.withConfig({ width: 'full' });
export const AirplaneSeparator = ExpandingPicture.withConfig({ height: 72 });
export const DailyPrizeBox = VStack.withConfig({
  alignItems: 'center',
  justifyContent: 'center',
  space: '4',
});
export const HeadlineAndButtonWrapper = VStack.withConfig({
  mt: '64px',
  px: '6',
  space: '3',
  alignItems: 'center',
});

/**
 * Keeps just the first span of each block: a block with the spans "Win" and " big" gives "Win".
 * Content that toBlocks turns into nothing gives an empty list, and a block without a _key is
 * keyed by its position.
 */
const firstTexts = (blocks: unknown) =>
  (toBlocks(blocks) ?? []).map(({ _key, children }, index) => ({
    key: _key ?? index,
    text: children?.[0]?.text,
  }));

/**
 * A block without text still yields a heading here, an empty one, whereas renderText leaves such a
 * block out.
 */
export const renderHeaderText = (blocks: unknown) =>
  firstTexts(blocks).map(({ key, text = '' }) => (
    <DesignSystemText key={key} role="heading" variant="display" {...onRed} fontSize="28.5px">
      {text}
    </DesignSystemText>
  ));

/**
 * The weight comes after the onRed spread, so 400 wins over a weight set there.
 */
export const renderText = (blocks: unknown) =>
  firstTexts(blocks).map(({ key, text }) =>
    text ? (
      <DesignSystemText key={key} variant="headingXs" {...onRed} fontWeight={400}>
        {text}
      </DesignSystemText>
    ) : null,
  );

/**
 * Purely decorative, hence aria-hidden. Both ribbons share this and hang 30 units over their side
 * of the screen through a negative offset.
 */
const ribbon = { title: 'Confetti Background', fill: DARK_BRAND_COLOR, opacity: 0.45, 'aria-hidden': true };

export const RightRibbon = () => (
  <Svg {...ribbon} width={255} height={197} style={{ position: 'absolute', top: 120, right: -30 }}>
    <Path d="M255 0c-70 6 -96 44 -112 84c-18 46 -58 84 -143 84l10 29c96 -2 146 -46 168 -100c14 -34 34 -58 77 -62z" />
  </Svg>
);

export const LeftRibbon = () => (
  <Svg {...ribbon} width={174} height={232} style={{ position: 'absolute', top: 260, left: -30 }}>
    <Path d="M0 0c66 8 100 52 100 108c0 48 24 84 74 96l-14 28c-64 -16 -94 -62 -94 -122c0 -40 -22 -68 -66 -76z" />
  </Svg>
);

const Stat = Text.withConfig({ ...onRed, fontWeight: 'bold' });

export function PrizesLandingStats() {
  const { formatMessage, formatNumber } = useIntl();
  // Stays undefined until the query has answered. The counter then shows "-", as it does for 0;
  // 12500 is shown as "12,500" in English.
  const awarded = useGetLoyaltyLiftTheLidPrizesStatsQuery({}).data?.getLoyaltyLiftTheLidPrizesStats?.awarded;
  return (
    <Center
      testID="prizes-landing-stats-container"
      width="285.48px"
      height="109px"
      borderRadius={16}
      bg={DARK_BRAND_COLOR}
    >
      <Stat>{formatMessage({ id: 'ltldPrizesLandingHeader' })}</Stat>
      <Stat fontSize="4xl" lineHeight="42px">
        {awarded ? formatNumber(awarded) : '-'}
      </Stat>
      <Stat>{formatMessage({ id: 'ltldPrizesLandingFooter' })}</Stat>
    </Center>
  );
}
