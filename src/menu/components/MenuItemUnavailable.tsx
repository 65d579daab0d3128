/*
 * Tells the guest that something can't be shown and offers one way out. The isOffer prop picks
 * both the texts and the destination: the offers list or the menu.
 */
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import ActionButton from '@/ui/buttons/ActionButton';
import { Box, Header, Text, VStack } from '@/universal-components';

/**
 * Percentages of a top margin are measured against the width of the parent, not its height, so the
 * notice moves down as the page gets wider.
 */
export const CONTAINER_SPACING_TOP = '35%';
export const CONTAINER_SPACING_TOP_DESKTOP = '20%';

/**
 * Both text tables need the same three keys, since the component reads either one through the same
 * names.
 */
const offerTexts = {
  title: 'offerNotAvailable',
  advice: 'chooseDifferentOffer',
  button: 'backToOffers',
} as const;
const itemTexts = { title: 'itemNotAvailable', advice: 'chooseDifferentItem', button: 'backToMenu' } as const;

/** Stands where a menu item, a section or an offer can't be shown. */
export function MenuItemUnavailable({ isOffer = false }: { isOffer?: boolean }) {
  const { formatMessage, locale } = useIntl();
  const { navigate } = useNavigation();
  const { selectedOffer, clearSelectedOffer } = useOffersContext();
  const { title, advice, button } = isOffer ? offerTexts : itemTexts;

  // A selected offer is cleared before navigating, so the list doesn't open with the unavailable
  // one still selected. For a plain menu item a selected offer is left alone.
  const leave = () => {
    if (isOffer && selectedOffer) clearSelectedOffer({ popToast: true });
    navigate(isOffer ? routes.offers : routes.menu);
  };

  // Titles are capitalised word by word except in French: a locale such as fr-CA keeps the text as
  // written, while en-CA is capitalised.
  return (
    <VStack
      width="full"
      alignItems="center"
      px="4"
      mt={{ base: CONTAINER_SPACING_TOP, md: CONTAINER_SPACING_TOP_DESKTOP }}
      mb={{ md: '8' }}
    >
      <Header
        variant="headerOne"
        textAlign="center"
        textTransform={locale.startsWith('fr') ? 'none' : 'capitalize'}
        testID="menu-item-unavailable-title"
      >
        {formatMessage({ id: title })}
      </Header>
      <Text variant="copyOne" textAlign="center">
        {`${formatMessage({ id: 'selectionNotAvailable' })}\n${formatMessage({ id: advice })}`}
      </Text>
      <Box width={{ base: '80%', md: '300px' }} mt="4">
        <ActionButton fullWidth onPress={leave} testID="menu-item-unavailable-cta">
          {formatMessage({ id: button })}
        </ActionButton>
      </Box>
    </VStack>
  );
}
