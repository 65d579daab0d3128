/*
 * Draws the prizes part of the landing page, with a button that switches to the full prizes tab,
 * and the sponsors below it. `readContent` flattens the campaign content into plain props, and one
 * of two views lays them out depending on the breakpoint. Both views take the same props, so they
 * can be exchanged freely, and each ignores the images meant for the other.
 */
import {
  getDescriptionFromSanityLocaleImages as descriptionOf,
  getFirstStringInLocaleBlockContent,
  getAppImageFromSanityLocaleImages as imageOf,
} from '@/loyalty/model/blockContent';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import Picture from '@/ui/picture/Picture';
import { Box } from '@/universal-components';
import { GameplayButton } from '../../gameplay-kit/buttons';
import { GameplayBackgroundGradient } from '../../gameplay-kit/GameplayBackground';
import { LTLD_SECTION } from '../../model/constants';
import type { LiftTheLid } from '../../model/content';
import {
  AirplaneSeparator,
  BoxImage,
  Content,
  DailyPrizeBox,
  ExpandingPicture,
  HeadlineAndButtonWrapper,
  LeftRibbon,
  PrizesHeader,
  PrizesLandingPageWrapper,
  PrizesLandingStats,
  PrizesText,
  PrizesTextBlock,
  RightRibbon,
  renderHeaderText,
  renderText,
  Sponsors,
  SponsorsDesktop,
  SponsorsTitle,
} from './landingParts';

/**
 * Resolves images, descriptions and texts in one place, so the views do not touch the content's
 * nested shape. The button label is reduced to its first string, while header, separator and text
 * block stay as block content for formatted rendering. There is no separate description for the
 * desktop images; the wide view reuses the ones read here.
 */
const readContent = (content: LiftTheLid) => ({
  airplaneImage: imageOf(content.planeImage),
  airplaneImageDescription: descriptionOf(content.planeImage),
  buttonLabel: getFirstStringInLocaleBlockContent(content.prizesButtonText),
  prizesImage: imageOf(content.prizesImage),
  prizesImageDescription: descriptionOf(content.prizesImage),
  desktopPrizesImage: imageOf(content.desktopPrizesImage),
  sponsorsImage: imageOf(content.sponsorsImage),
  sponsorsImageDescription: descriptionOf(content.sponsorsImage),
  desktopSponsorsImage: imageOf(content.desktopSponsorsImage),
  sponsorsTitle: content.sponsorTitle?.locale,
  prizesHeader: content.prizesHeader?.localeRaw,
  prizesSeparator: content.prizesSeparator?.localeRaw,
  prizesTextBlock: content.prizesTextBlock?.localeRaw,
});

/**
 * Derived from the return type of `readContent`, so a field added there becomes available in both
 * views without a second declaration.
 */
type ViewProps = ReturnType<typeof readContent> & { onButtonPress: () => void };

/**
 * Small-screen form: headline and button first, then the prize picture, then the box with the
 * stats, the airplane and the text, stacked in a column. The ribbons come before the content in
 * the tree, which by default paints them beneath whatever overlaps them. The sponsors stand
 * outside the gradient, on the page's own background.
 */
const PrizesLandingPageView = (props: ViewProps) => (
  <>
    <GameplayBackgroundGradient>
      <RightRibbon />
      <LeftRibbon />
      <PrizesLandingPageWrapper testID="prizes-landing-page-container" pb="10">
        <HeadlineAndButtonWrapper>
          {renderHeaderText(props.prizesHeader)}
          {renderText(props.prizesSeparator)}
          <GameplayButton onPress={props.onButtonPress}>{props.buttonLabel}</GameplayButton>
        </HeadlineAndButtonWrapper>
        <ExpandingPicture image={props.prizesImage} alt={props.prizesImageDescription} height={260} />
        <DailyPrizeBox width="full" px="4">
          <PrizesLandingStats />
          <AirplaneSeparator image={props.airplaneImage} alt={props.airplaneImageDescription} />
          <PrizesText content={props.prizesTextBlock} />
        </DailyPrizeBox>
      </PrizesLandingPageWrapper>
    </GameplayBackgroundGradient>
    <Box pt="6" pb="2">
      <SponsorsTitle>{props.sponsorsTitle}</SponsorsTitle>
      <Sponsors image={props.sponsorsImage} alt={props.sponsorsImageDescription} />
    </Box>
  </>
);

/**
 * Wide form: the wrapper becomes a row with the headline and button on one side and the stats with
 * the text beside them. The right margin of 33% on the second column keeps a third of the row's
 * width clear of text, next to `BoxImage`, whose picture fills it completely. The ribbons and the
 * airplane separator are left out here.
 */
const PrizesLandingPageViewDesktop = (props: ViewProps) => (
  <>
    <GameplayBackgroundGradient>
      <PrizesLandingPageWrapper testID="prizes-landing-page-container" flexDirection="row">
        <Content p="6">
          <PrizesTextBlock>
            <PrizesHeader content={props.prizesHeader} />
            <PrizesHeader content={props.prizesSeparator} />
          </PrizesTextBlock>
          <GameplayButton onPress={props.onButtonPress}>{props.buttonLabel}</GameplayButton>
        </Content>
        <Content alignItems="center" mr="33%">
          <PrizesLandingStats />
          <PrizesText mt="4" content={props.prizesTextBlock} />
        </Content>
        <BoxImage>
          <Picture
            image={props.desktopPrizesImage}
            alt={props.prizesImageDescription}
            width="full"
            height="full"
          />
        </BoxImage>
      </PrizesLandingPageWrapper>
    </GameplayBackgroundGradient>
    <SponsorsDesktop>
      <SponsorsTitle>{props.sponsorsTitle}</SponsorsTitle>
      <Sponsors image={props.desktopSponsorsImage} alt={props.sponsorsImageDescription} />
    </SponsorsDesktop>
  </>
);

interface PrizesLandingPageProps {
  /**
   * Required, unlike in the prizes tab: `readContent` reads its fields directly, so the content
   * must have loaded before this is rendered.
   */
  liftTheLidData: LiftTheLid;
  setActiveSection: (section: LTLD_SECTION) => void;
}

/**
 * Connects the content and the tab switch to whichever view fits the screen.
 */
export function PrizesLandingPage({ liftTheLidData, setActiveSection }: PrizesLandingPageProps) {
  // Both candidates are module-level components, so the choice is stable between renders. Crossing
  // the breakpoint changes the component type, and React then unmounts one view and mounts the
  // other.
  const View = useIsMobileBp() ? PrizesLandingPageView : PrizesLandingPageViewDesktop;
  // The views know just `onButtonPress`; which section the press leads to is decided here, once
  // for both layouts.
  return (
    <View {...readContent(liftTheLidData)} onButtonPress={() => setActiveSection(LTLD_SECTION.PRIZES)} />
  );
}
