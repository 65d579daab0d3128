import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { useAppDependencies } from '@/core/container/appContext';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useUIContext } from '@/core/ui-state/uiContext';
import { LanguageSelectorButton } from '@/ui/language-selector/LanguageSelectorButton';
import { LanguageSelectorContent } from '@/ui/language-selector/LanguageSelectorContent';
import { useLanguageSelector } from '@/ui/language-selector/useLanguageSelector';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useAppSheet } from '@/ui/sheet/useAppSheet';
import { Box } from '@/vq-design-system/src/components/primitives/layout/Box';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';

/** Keeps the choice of language and region ready in the app's sheet, and gives what opens it. */
export function useLanguageSheet() {
  const { formatMessage } = useIntl();
  const { logger } = useAppDependencies();
  const { routeName } = useNavigation();
  const { resetSheetContents } = useUIContext();
  const { fillSheet, openSheet, closeSheet } = useAppSheet();
  const selector = useLanguageSelector();
  const { langKey, regionKey, region, locale } = selector;
  const { region: currentRegion } = useLocale();
  const losesCart = useOrderContext().cartEntries.length > 0 && region !== currentRegion;

  const log = (event: 'modal_opened' | 'modal_closed') => {
    const attributes = { element_name: 'language selector sheet', modal_type: 'bottom_sheet' };
    logger.event(event, { ...attributes, path: routeName() }, ['analytics']);
  };
  const close = () => {
    log('modal_closed');
    closeSheet();
  };
  const setLanguageSelectorSheetOptions = (show: typeof fillSheet) =>
    show({
      bodyContent: (
        <BaseScreen
          title={formatMessage({ id: 'languageRegion' })}
          noBackButton
          noSafeArea
          primaryRightSlot={null}
          innerContentProps={{ backgroundColor: 'surface_2' }}
        >
          <Box p="4">
            <LanguageSelectorContent {...selector} />
            {losesCart && (
              <Text variant="bodyS" mt="4" accessibilityLiveRegion="polite">
                {formatMessage({ id: 'locatorChangeRegionDisclaimer' })}
              </Text>
            )}
          </Box>
        </BaseScreen>
      ),
      footerContent: (
        <LanguageSelectorButton {...selector} isDisabled={!locale} displayText="done" callback={close} />
      ),
      containerProps: { detents: ['77%'] },
      resetContentsOnClose: false,
    });

  const refill = useEffectEvent(() => setLanguageSelectorSheetOptions(fillSheet));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet shows the choice as it was when filled
  useEffect(() => refill(), [langKey, regionKey, region, locale]);

  const empty = useEffectEvent(resetSheetContents);
  useEffect(() => () => empty(), []);

  return () => {
    log('modal_opened');
    setLanguageSelectorSheetOptions(openSheet);
  };
}
