/*
 * Shows the pages that introduce sign-up, with a caption below them and two buttons in the footer.
 * The carousel hook decides the type of the main button and what the taps do, while this screen
 * builds the pages. When the carousel snaps to a page, its index goes to the hook, whose
 * `paginationIndex` selects the caption.
 */
import { Carousel, HStack, Text } from '@/vq-design-system/src';
import { CTAButton } from '../../components/controls/CTAButton';
import { TextLink } from '../../components/controls/TextLink';
import { getTestID } from '../../components/getTestID';
import { Footer } from '../../components/screen/Footer';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { useModuleData } from '../../contexts/moduleDataContext';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { HypeItem } from './HypeItem';
import { getHypeItemData } from './hypeItems';
import { SignUpCarouselCTA } from './SignUpCarouselCTA';
import { useSignUpCarousel } from './useSignUpCarousel';

export function SignUpCarouselScreen() {
  const copy = getCopy();
  const carousel = useSignUpCarousel(useModuleData());
  // Without the welcome offer there are two pages instead of three, and sendMoney moves from index
  // 2 to 1. Dots, pages and caption all use this list, so they stay in step.
  const pages = getHypeItemData(copy, carousel.welcomeOfferEnabled);
  // The header's back button uses the same handler, so both ways out behave alike.
  useBackHandler(carousel.onPressClose);

  // Only the welcome offer gets the terms link, placed inside its paragraph. An index beyond the
  // list gives an empty caption instead of an error.
  return (
    <Screen
      testID={getTestID('SignUpCarousel')}
      paddingX="0"
      header={<Header title={copy.signUpCarousel.title} navigateBack={carousel.onPressClose} />}
      footer={
        <Footer>
          <HStack space="3">
            <CTAButton
              testID={getTestID('learn-more')}
              variant="tertiary"
              label={copy.signUpCarousel.learnMoreText}
              onPress={carousel.onPressLearnMore}
              flex={1}
            />
            <SignUpCarouselCTA type={carousel.getCTAType()} onPress={carousel.onPress} />
          </HStack>
        </Footer>
      }
    >
      <Carousel
        testID={getTestID('carousel')}
        flex={undefined}
        pt="4"
        itemsInView={1}
        peek={32}
        variant="positive"
        displayDot={pages.length}
        onSnapToItem={carousel.handleIndexChanged}
      >
        {pages.map(({ key, imageSource, title, text }) => (
          <Carousel.Item key={key}>
            <HypeItem imageProps={{ source: imageSource, alt: '' }} title={title} text={text}>
              {key === 'welcomeOffer' && (
                <TextLink testID={getTestID('carousel-textlink')} onPress={carousel.onTermsApplyPress}>
                  {`*${copy.mediaCardHomePage.termsLinkLabel}.`}
                </TextLink>
              )}
            </HypeItem>
          </Carousel.Item>
        ))}
      </Carousel>
      <Text variant="bodyS" color="secondary_2" textAlign="center" px="4">
        {pages[carousel.paginationIndex]?.paginationCaption}
      </Text>
    </Screen>
  );
}
