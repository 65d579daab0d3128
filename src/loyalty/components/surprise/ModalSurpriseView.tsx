/*
 * Draws the surprise modal from its props and keeps no state. A press on a card and a swipe of the
 * carousel both report through `handleSelectOffer`, and the choice comes back as `selectedOffer`,
 * which marks the card and sets the carousel's position. The main button hands that offer to
 * `handleAddSurprise`; the close button and the refusal below it share `handleDismiss`.
 */
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { ResponsiveCarousel } from '@/ui/carousel/ResponsiveCarousel';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import Styles from '@/ui/legacy-styles/styles';
import { CloseButton } from '@/ui/modal/CloseButton';
import { Modal } from '@/ui/modal/Modal';
import Picture from '@/ui/picture/Picture';
import { SvgUri } from '@/ui/picture/SvgUri';
import { Box, Header, HStack, Pressable, Text, VStack } from '@/universal-components';
import type { LoyaltyOffer } from '../../model/incentives';
import { parseIncentiveData } from '../../model/parseIncentiveData';

/**
 * Shared by the modal and the carousel, so that the strip behind the cards doesn't stand out from
 * the rest.
 */
const GROUND = Styles.color.primary;
const CARD_WIDTH = 256;
const onGround = { color: Styles.color.white, textAlign: 'center' } as const;
const smallPrint = { ...onGround, fontSize: 'xs' } as const;
/**
 * Made once, outside the component: a new component type on each render would make React mount the
 * button again.
 */
const WhiteCloseButton = CloseButton.withConfig({ noBackground: false });

interface ModalSurpriseCardProps {
  offer: LoyaltyOffer;
  isSelected: boolean;
  handleSelectOffer: (offer: LoyaltyOffer) => void;
}

/**
 * One radio button of the group. It holds no state: `isSelected` comes from the parent, and a
 * press reports the whole offer, not its id.
 */
export function ModalSurpriseCard({ offer, isSelected, handleSelectOffer }: ModalSurpriseCardProps) {
  const { name, image } = parseIncentiveData(offer);
  // The name is also what a screen reader calls the radio button, so a card without it couldn't be
  // told from the others.
  if (!name || !image) return null;
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      bg={Styles.color.white}
      rounded="xl"
      overflow="hidden"
      onPress={() => handleSelectOffer(offer)}
    >
      <Picture image={image} width="100%" height="168px" objectFitContain={false} />
      <HStack p="4" space="2" alignItems="center">
        <Text flex={1} fontSize="lg" fontWeight="semibold" noOfLines={2}>
          {name}
        </Text>
        <RadioIndicator isSelected={isSelected} />
      </HStack>
    </Pressable>
  );
}

/**
 * `selectedOffer` has to be the very object that stands in `offers`, since the cards compare with
 * `===` and the carousel uses `indexOf`. An equal copy would mark no card and give the index -1.
 */
interface ModalSurpriseViewProps {
  offers: readonly LoyaltyOffer[];
  selectedOffer?: LoyaltyOffer;
  /**
   * The texts are plain strings, possibly empty, whereas the terms are block content that is
   * passed unread to its renderer, hence `unknown`.
   */
  modalContent: Record<
    'bgImage' | 'title' | 'description' | 'prompt' | 'buttonText' | 'noThanksText',
    string
  > & {
    termsText: unknown;
  };
  handleAddSurprise: (offer: LoyaltyOffer) => void;
  handleSelectOffer: (offer: LoyaltyOffer) => void;
  handleDismiss: () => void;
}

export function ModalSurpriseView(props: ModalSurpriseViewProps) {
  const { offers, selectedOffer, modalContent, handleAddSurprise, handleSelectOffer, handleDismiss } = props;
  const { bgImage, title, description, prompt, buttonText, noThanksText, termsText } = modalContent;
  // Swiping to the third card calls `snapOnItem(2)`, which selects `offers[2]`; the parent passes
  // it back, and index 2 becomes the active one. An index outside the list selects nothing.
  // Without a selection the active index is undefined, and the add button is disabled as well as
  // guarded in its handler. The picture comes before the title so that the title is drawn over it,
  // and it is hidden from screen readers as decoration. `prompt` is both shown and used as the
  // group's label.
  return (
    <Modal
      backgroundColor={GROUND}
      closeButton={WhiteCloseButton}
      onDismiss={handleDismiss}
      mParticleEventData={{ modalAppearanceEventMessage: 'Loyalty Surprise & Delight' }}
    >
      <VStack testID="surprise-modal" flexGrow={1} alignItems="center" pb="4">
        <Box width="full" minHeight="140px" px="6" justifyContent="center">
          <Box position="absolute" top="0" right="0" bottom="0" left="0" aria-hidden>
            <SvgUri uri={bgImage} width="100%" height="100%" />
          </Box>
          <Header variant="headerOne" {...onGround}>
            {title}
          </Header>
        </Box>
        <Text {...onGround} px="6">
          {description}
        </Text>
        <Text {...onGround} px="6" mt="4" fontWeight="bold">
          {prompt}
        </Text>
        <Box width="full" alignItems="center" accessibilityRole="radiogroup" accessibilityLabel={prompt}>
          <ResponsiveCarousel
            data={offers}
            keyExtractor={({ _id }) => _id}
            renderItem={({ item }) => (
              <ModalSurpriseCard
                offer={item}
                isSelected={item === selectedOffer}
                handleSelectOffer={handleSelectOffer}
              />
            )}
            snapOnItem={(index) => offers[index] && handleSelectOffer(offers[index])}
            activeItemIndex={selectedOffer && offers.indexOf(selectedOffer)}
            itemWidth={CARD_WIDTH}
            bgColor={GROUND}
            centerCards
            loop={false}
            inactiveSlideOpacity={1}
          />
        </Box>
        <VStack width="full" maxWidth="420px" mt="auto" px="6" space="2">
          <ActionButton
            testID="add-free-surprise"
            variant={ActionButtonVariants.INVERSE}
            fullWidth
            isDisabled={!selectedOffer}
            onPress={() => selectedOffer && handleAddSurprise(selectedOffer)}
          >
            {buttonText}
          </ActionButton>
          <Pressable testID="reject-surprise" accessibilityRole="button" py="3" onPress={handleDismiss}>
            <Text {...onGround} fontWeight="bold">
              {noThanksText}
            </Text>
          </Pressable>
          <SanityBlockRenderer content={termsText} textProps={smallPrint} />
        </VStack>
      </VStack>
    </Modal>
  );
}
