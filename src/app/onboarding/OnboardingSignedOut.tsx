/*
 * Presents the benefits of joining as a page with a carousel, two buttons and a close icon. The
 * ways out log the click first and then go to the home page, and the close icon also stores a
 * lasting mark. The carousel takes its slides from a fixed table, filtered by the guest's region.
 */
import { useWindowDimensions } from 'react-native';
import { useAppDependencies } from '@/core/container/appContext';
import { NEVER_EXPIRE } from '@/core/container/cache';
import { REGIONS } from '@/core/locale/localeTables';
import { useLocalization } from '@/core/locale/localizationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, Carousel, ScrollView, Text, VStack } from '@/vq-design-system/src';
import { BenefitPicture } from './BenefitPicture';
import { ActionPair, CloseIcon } from './onboardingParts';
import { useLogOnMount, useOnboardingLog } from './useOnboardingLog';

/**
 * A title has several uses: it names the message of no text here but the picture, the list key,
 * the test ids and the logged item, so it must also be a name that BenefitPicture knows. The texts
 * entry is a prefix: onboardingScanPay leads to onboardingScanPayHeader and
 * onboardingScanPaySubheader.
 */
const allSlides = [
  { title: 'kelmsRewards', texts: 'onboardingKelmsRewards' },
  { title: 'birthdayOffer', texts: 'onboardingBirthdayOffer' },
  { title: 'contestsGames', texts: 'onboardingContestGames' },
  { title: 'scanPay', texts: 'onboardingScanPay' },
  { title: 'mobileOrders', texts: 'onboardingMobileOrders' },
] as const;

/**
 * The picture's side is 36% of the window's height, up to 300. A height of 700 gives 252, while
 * 900 would give 324 and is held at 300.
 */
export function OnboardingSignedOutCarousel() {
  const { getCurrentRegion, getLocalizedStringById } = useLocalization();
  const { log } = useOnboardingLog();
  // On a low screen the text and the dots must fit under the picture.
  const size = Math.min(300, Math.round(useWindowDimensions().height * 0.36));
  // The contests slide is shown in the CA region alone; elsewhere four slides remain.
  const slides = allSlides.filter(
    ({ title }) => title !== 'contestsGames' || getCurrentRegion() === REGIONS.CA,
  );
  // The dots and the logged titles go by the filtered list, because the carousel's index counts
  // the slides shown. With allSlides, the index 2 would report contests where the guest sees scan
  // and pay.
  return (
    <Carousel
      flex={undefined}
      itemsInView={1}
      displayDot={slides.length}
      variant="positive"
      onSnapToItem={(index) =>
        log('element_swiped', { element: 'carousel_item', item_title: slides[index]?.title })
      }
    >
      {slides.map(({ title, texts }) => (
        <Carousel.Item key={title}>
          <VStack px="4.5" space="3" width="full">
            <BenefitPicture name={title} size={size} testID={`carousel-item-image-${title}`} />
            <Text
              variant="headingMd"
              textAlign="center"
              mt="4"
              accessibilityRole="header"
              testID={`carousel-item-header-${title}`}
            >
              {getLocalizedStringById(`${texts}Header`)}
            </Text>
            <Text
              variant="bodyMd"
              color="secondary_1"
              textAlign="center"
              testID={`carousel-item-subheader-${title}`}
            >
              {getLocalizedStringById(`${texts}Subheader`)}
            </Text>
          </VStack>
        </Carousel.Item>
      ))}
    </Carousel>
  );
}

export function OnboardingSignedOutCta() {
  const { navigate } = useNavigation();
  const { logClick } = useOnboardingLog();
  // Returns a press handler for the given name, so both buttons share one path home and differ
  // only in what they log.
  const leave = (elementName: string) => () => {
    // The log reads the current route, so this has to come before navigate for the event to name
    // this page.
    logClick(elementName);
    navigate(ROUTES.HOME);
  };
  return (
    <Box p="4">
      <ActionPair
        tertiary={{
          label: 'maybeLater',
          testID: 'button-onboarding-signed-out-page-maybe-later',
          onPress: leave('onboarding_signed_out_maybe_later'),
        }}
        primary={{
          label: 'getStarted',
          testID: 'button-onboarding-signed-out-page-get-started',
          onPress: leave('onboarding_signed_out_get_started'),
        }}
      />
    </Box>
  );
}

/** What joining brings, slide by slide. */
export function OnboardingSignedOut() {
  const { getLocalizedStringById } = useLocalization();
  const { cache } = useAppDependencies();
  const { navigate } = useNavigation();
  const { logClick } = useOnboardingLog();
  // Runs once per mount, so swiping or rendering again doesn't count as another page load.
  useLogOnMount('page_loaded');
  const close = () => {
    logClick('onboarding_signed_out_close', 'icon');
    // JoinNowOnce reads this key as a boolean on its first render and then leaves the sheet out.
    // Key and type must stay the same in both places.
    cache.set('onboardedSignedOut', true, NEVER_EXPIRE);
    navigate(ROUTES.HOME);
  };
  // With flexGrow the content fills at least the whole height, so a short carousel is centred and
  // a tall one can still scroll.
  return (
    <BaseScreen
      title={getLocalizedStringById('exploreBenefits')}
      transparent
      noBackButton
      noScrollView
      primaryRightSlot={<CloseIcon onPress={close} />}
    >
      <ScrollView flex={1} contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        <OnboardingSignedOutCarousel />
      </ScrollView>
      <OnboardingSignedOutCta />
    </BaseScreen>
  );
}
