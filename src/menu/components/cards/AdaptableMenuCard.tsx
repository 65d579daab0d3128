/*
 * Draws one menu card: a header, an optional description and button look, and a picture on the
 * right. The link target is worked out by `getAdaptableMenuCard` before anything is drawn, and a
 * card that lacks a header, a picture or a target renders nothing. A press logs the click and then
 * goes to that same target.
 */
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames } from '@/core/analytics/eventVocabulary';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import Picture from '@/ui/picture/Picture';
import { Box, Icons, Pressable, Row, Text, VStack } from '@/vq-design-system/src';
import { AMC_VARIANT, useAdaptableMenuCardsVariant } from '../../hooks/adaptableMenuCardsExperiment';
import { maybeLocaleImages } from '../../model/contentFields';
import { getAdaptableMenuCard, type MenuCard } from './useAdaptableMenuCards';

/**
 * The card takes this as a minimum, so long text can make it taller. The loading placeholder takes
 * it as a fixed height.
 */
export const CARD_HEIGHT = 130;

/** Looks like a button. The whole card is what the guest presses. */
const CallToAction = ({ label }: { label: string }) => (
  <Row
    alignItems="center"
    space="1"
    px="3"
    py="1"
    mt="1"
    borderWidth={1}
    borderColor="primaryAccent_1"
    borderRadius="full"
  >
    <Text variant="labelS" color="primaryAccent_1">
      {label}
    </Text>
    <Icons.ArrowRight variant="small" color="primaryAccent_1" />
  </Row>
);

/** `index` counts from 1. */
export function AdaptableMenuCard({ index, ...card }: MenuCard & { index: number }) {
  const { logORXEvent } = useMParticleContext();
  const { linkTo } = useNavigation();
  const variant = useAdaptableMenuCardsVariant();
  const header = card.header?.locale;
  const image = maybeLocaleImages(card.image);
  const target = getAdaptableMenuCard(card);
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!header || !image || !target) return null;

  // The variant alone isn't enough for a button: the card's own `ctaButtonText` must be filled in
  // too.
  const hasButton = variant === AMC_VARIANT.SINGLE_WITH_CTA || variant === AMC_VARIANT.CAROUSEL_WITH_CTA;
  const press = () => {
    logORXEvent({
      name: CustomEventNames.CLICK_EVENT,
      type: EventTypes.Other,
      attributes: {
        component: ClickEventComponentNames.ADAPTABLE_MENU_CARD,
        text: header,
        position: String(index),
        componentId: card._id,
      },
    });
    // `target` can't be undefined here, because the early return above has already ruled that out.
    linkTo(outsidePath(target));
  };
  return (
    <Pressable
      accessibilityRole="link"
      onPress={press}
      flexDirection="row"
      minHeight={CARD_HEIGHT}
      bg="surface_3"
      borderRadius={8}
      shadow="0"
      testID="adaptable-menu-card"
    >
      <VStack flex={1} p="4" space="1" alignItems="flex-start" justifyContent="center">
        <Text variant="headingS" numberOfLines={3}>
          {header}
        </Text>
        {card.description?.locale ? (
          <Text variant="bodyS" color="secondary_1" numberOfLines={3}>
            {card.description.locale}
          </Text>
        ) : null}
        {hasButton && card.ctaButtonText?.locale ? <CallToAction label={card.ctaButtonText.locale} /> : null}
      </VStack>
      <Box width="35%" overflow="hidden" borderTopRightRadius={8} borderBottomRightRadius={8}>
        <Picture image={image} alt={header} position="absolute" width="100%" height="100%" />
      </Box>
    </Pressable>
  );
}
