/*
 * Builds the language and region picker as content for the app's shared sheet, and returns a
 * function that logs and opens it. One builder serves both paths: the effect hands it `fillSheet`
 * whenever the choice changes, and the returned function hands it `openSheet`. `ownBody` holds the
 * element given to the sheet last, by which the hook tells its own content from another's.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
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
  const { sheetOpen, sheetOptions, resetSheetContents } = useUIContext();
  const { fillSheet, openSheet, closeSheet } = useAppSheet();
  const selector = useLanguageSelector();
  const { langKey, regionKey, region, locale } = selector;
  const { region: currentRegion } = useLocale();
  const ownBody = useRef<ReactNode>(undefined);
  // The disclaimer needs both a filled cart and a picked region other than the current one. A
  // change of language alone doesn't show it.
  const losesCart = useOrderContext().cartEntries.length > 0 && region !== currentRegion;

  const log = (event: 'modal_opened' | 'modal_closed') => {
    const attributes = { element_name: 'language selector sheet', modal_type: 'bottom_sheet' };
    logger.event(event, { ...attributes, path: routeName() }, ['analytics']);
  };
  const close = () => {
    log('modal_closed');
    closeSheet();
  };
  const setLanguageSelectorSheetOptions = (show: typeof fillSheet) => {
    // Kept before it is handed over because `refill` compares by identity: each call makes a new
    // element, and only this one counts as ours.
    ownBody.current = (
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
    );
    show({
      bodyContent: ownBody.current,
      footerContent: (
        <LanguageSelectorButton {...selector} isDisabled={!locale} displayText="done" callback={close} />
      ),
      containerProps: { detents: ['77%'] },
      resetContentsOnClose: false,
    });
  };

  // The sheet may be open with something else, such as the notice that the phone is offline.
  const refill = useEffectEvent(() => {
    // A closed sheet is free to fill. An open one is refilled only if it still shows our last
    // element, or the picker would replace what the guest is reading.
    const isTaken = sheetOpen && sheetOptions.sheetContent.bodyContent !== ownBody.current;
    if (!isTaken) setLanguageSelectorSheetOptions(fillSheet);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sheet shows the choice as it was when filled
  useEffect(() => refill(), [langKey, regionKey, region, locale]);

  // If nothing was ever put in the sheet from here, there is nothing to take out.
  const empty = useEffectEvent(() => {
    if (ownBody.current) resetSheetContents(ownBody.current);
  });
  // The empty list makes the cleanup run on unmount and not after each refill. The effect event
  // reads the ref at that moment, so it names the latest element.
  useEffect(() => () => empty(), []);

  return () => {
    log('modal_opened');
    setLanguageSelectorSheetOptions(openSheet);
  };
}
