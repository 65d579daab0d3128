/*
 * Draws the head of the product page from the wizard context. The picture and description come
 * from the menu object, whereas the name and promotion follow the selected product, so a change of
 * selection can alter the title and leave the picture alone. The sodium flag beside the title is
 * worked out from starting selections. Window height and breakpoint set the picture's size.
 */
import { useWindowDimensions } from 'react-native';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { isCombo } from '@/menu/model/menuObject';
import { hasExcessSodium } from '@/menu/model/nutrition/nutrients';
import {
  convertModActionsToSelections,
  getSelectionsFromMenuData,
} from '@/menu/model/product/startingSelections';
import { useIsDesktopBp } from '@/ui/breakpoints/breakpoints';
import Picture from '@/ui/picture/Picture';
import { productImageProps } from '@/ui/product-list/Product';
import { BonusPoints } from '@/ui/product-list/promotions';
import { Box, designTokens, Header, HStack, Text, VStack } from '@/universal-components';
import { ReadMoreAccordion } from '../components/ReadMoreAccordion';
import { NutritionInformation } from '../disclaimers/NutritionInformation';
import { SodiumFlag } from '../disclaimers/SodiumFlag';
import { useProductWizardContext } from '../productWizardContext';
import { PriceAndCalories } from './PriceAndCalories';

const SHOW_NUTRITIONAL_INFORMATION = true;

/** Leaves room beneath the picture for the first choices. */
const PICTURE_SHARE_OF_WINDOW = 0.27;
/**
 * Serves both as the text's line height and as the accordion's collapsed height, so a folded
 * description shows one line; the two must change together.
 */
const DESCRIPTION_LINE = 23;

/**
 * Fills the top 80% of the picture box: about 173 of 216 points. Being absolute it takes no room
 * in the layout, and it is rendered before the picture so that it lies behind.
 */
const BackgroundImageColor = Box.withConfig({
  position: 'absolute',
  top: 0,
  left: 0,
  width: 'full',
  height: '80%',
  bg: designTokens['background-menu-customization-image'],
});
export const ProductBackground = () => <BackgroundImageColor />;

const ProductImageContainer = Box;
const ProductImageWrapper = Box.withConfig({
  flex: 1,
  alignItems: 'center',
  justifyContent: { base: 'flex-start', md: 'center' },
});
const StyledProductPicture = Picture.withConfig({ width: 'full', alignSelf: 'center', ...productImageProps });
const ImageDisclaimerText = Text.withConfig({
  variant: 'copyOne',
  textAlign: 'center',
  fontSize: 11,
  lineHeight: 16,
  minHeight: 16,
  px: '4',
  color: 'token.text-disabled',
});
const ProductInformationContainer = VStack.withConfig<{ isDesktop?: boolean }>(({ isDesktop }) => ({
  width: isDesktop ? '464px' : '100%',
  alignSelf: 'center',
  alignItems: 'center',
  px: '4',
}));
const TitleWrapper = HStack.withConfig({ minHeight: 44, alignItems: 'center', space: '2' });
/**
 * Shrinks within the row so that a long name is cut to its two lines instead of pushing the sodium
 * flag out.
 */
const Title = Header.withConfig({
  variant: 'headerOne',
  textAlign: 'center',
  marginBottom: '0',
  flexShrink: 1,
});

const descriptionText = { textAlign: 'center', fontSize: 14, lineHeight: DESCRIPTION_LINE } as const;

/**
 * A component of its own, so that the disclaimers hook runs only while the flag shows it.
 */
function ImageDisclaimer() {
  const { featureDisclaimers } = useFeatureDisclaimers();
  return <ImageDisclaimerText>{featureDisclaimers?.images?.locale}</ImageDisclaimerText>;
}

function ProductImage() {
  const { menuObject } = useProductWizardContext();
  const hasDisclaimer = useFlag(LaunchDarklyFlag.ENABLE_PRODUCT_IMAGE_DISCLAIMER);
  const windowHeight = useWindowDimensions().height;
  // The picture is a square sized by window height: 800 points give 216 below the desktop
  // breakpoint and 400 on desktop. The enclosing box takes the same height, which keeps the space
  // reserved while the image loads.
  const side = Math.round(windowHeight * (useIsDesktopBp() ? 0.5 : PICTURE_SHARE_OF_WINDOW));
  return (
    <ProductImageContainer>
      <Box height={side}>
        <ProductBackground />
        <ProductImageWrapper>
          <StyledProductPicture
            image={menuObject.image}
            alt={menuObject.imageDescription?.locale ?? ''}
            width={side}
            height={side}
            priority="high"
          />
        </ProductImageWrapper>
      </Box>
      {hasDisclaimer && <ImageDisclaimer />}
    </ProductImageContainer>
  );
}

/** Of the product as it usually comes in the chosen aspects. */
function useHasExcessSodium() {
  const { menuObject, selectedProduct, userSelections } = useProductWizardContext();
  // The picked aspects are the one part of the guest's selections passed on; modifiers that the
  // guest has changed are left out, so changing them does not move the flag.
  const { comboSlotSelections, modifierSelections } = getSelectionsFromMenuData({
    data: menuObject,
    pickerSelectionOverrides: userSelections.pickerAspects,
  });
  // The starting modifiers come as actions and are turned into selections before the sodium check
  // reads them.
  return hasExcessSodium({
    selectedOpt: selectedProduct,
    comboSlotSelections,
    modifierSelections: convertModActionsToSelections(modifierSelections),
  });
}

/** The head of the page: picture, name, price and description. */
export function ProductOverview() {
  const { menuObject, selectedProduct } = useProductWizardContext();
  const isDesktop = useIsDesktopBp();
  const isSalty = useHasExcessSodium();
  const description = menuObject.description?.localeRaw;
  return (
    <VStack>
      <ProductImage />
      <ProductInformationContainer isDesktop={isDesktop}>
        <BonusPoints promotion={selectedProduct.promotion} hidePoints={isCombo(selectedProduct)} />
        <TitleWrapper>
          <Title testID="product-title" numberOfLines={2} ellipsizeMode="tail">
            {selectedProduct.name?.locale ?? ''}
          </Title>
          {isSalty && <SodiumFlag size="4" />}
        </TitleWrapper>
        <PriceAndCalories />
        {description ? (
          <ReadMoreAccordion collapsedHeight={DESCRIPTION_LINE}>
            <SanityBlockRenderer content={description} textProps={descriptionText} />
          </ReadMoreAccordion>
        ) : null}
        {isDesktop && SHOW_NUTRITIONAL_INFORMATION && <NutritionInformation />}
      </ProductInformationContainer>
    </VStack>
  );
}
