/*
 * Shows the first page of onboarding, where the guest picks a language and a region. One selector
 * object holds the choice and is spread into both the list and the button, so the two work on the
 * same state. The button calls finish, which logs the click and passes control to the caller
 * through onSubmit.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDependencies } from '@/core/container/appContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { useNavigation } from '@/core/navigation/useNavigation';
import { LanguageSelectorButton } from '@/ui/language-selector/LanguageSelectorButton';
import { LanguageSelectorContent } from '@/ui/language-selector/LanguageSelectorContent';
import { useLanguageSelector } from '@/ui/language-selector/useLanguageSelector';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Icons } from '@/vq-design-system/src/components/icons/icons';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { ScrollView, VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';

/**
 * Kept outside the component so that the hook gets the same object on each render.
 */
const nothingChosen = { langKey: '', regionKey: '' } as const;

/** Asks for language and region before anything else. Nothing is chosen for the guest. */
export function OnboardingLanguageSelector({ onSubmit }: { onSubmit: () => void }) {
  const { logger } = useAppDependencies();
  const { routeName } = useNavigation();
  const { getLocalizedStringById } = useLocalization();
  // The button's box adds the bottom inset to its own 16 pixels: an inset of 34 gives a padding of
  // 50, which keeps the button clear of the system's home bar.
  const insets = useSafeAreaInsets();
  const selector = useLanguageSelector(nothingChosen);
  // The button stays disabled while even one of these four is missing, so a language without a
  // region can't be submitted.
  const { langKey, regionKey, region, locale } = selector;

  // The attributes come last and may replace the path or the element name.
  const log = (event: string, attributes?: object) =>
    logger.event(event, { path: routeName(), element_name: 'onboarding_set_locale', ...attributes }, [
      'analytics',
    ]);
  // An effect event lets the effect below keep an empty dependency list and still use the current
  // logger and route.
  const logPage = useEffectEvent(() => log('page_loaded'));
  useEffect(() => {
    logPage();
  }, []);

  const finish = () => {
    // Logged before onSubmit, since the caller may take this page away and the event should carry
    // the route on which the button was pressed.
    log('element_clicked', { element: 'button' });
    onSubmit();
  };

  // The screen's own scrolling is off. The inner ScrollView takes the free height, so the box with
  // the button stays in view below it however long the lists are.
  return (
    <BaseScreen
      title={getLocalizedStringById('languageRegion')}
      noBackButton
      noScrollView
      primaryRightSlot={<Icons.Help />}
    >
      <ScrollView flex={1}>
        <VStack px="4" py="4.5" space="4.5">
          <VStack space="2">
            <Text variant="headingL" accessibilityRole="header">
              {getLocalizedStringById('onboardingLanguageRegionHeader')}
            </Text>
            <Text variant="bodyMd" color="secondary_1">
              {getLocalizedStringById('onboardingLanguageRegionSubheader')}
            </Text>
          </VStack>
          <LanguageSelectorContent {...selector} />
        </VStack>
      </ScrollView>
      <Box px="4" pt="4" pb={`${insets.bottom + 16}px`} bg="surface_2" shadow="stickyCTA">
        <LanguageSelectorButton
          {...selector}
          isDisabled={!langKey || !regionKey || !region || !locale}
          displayText="done"
          callback={finish}
        />
      </Box>
    </BaseScreen>
  );
}
