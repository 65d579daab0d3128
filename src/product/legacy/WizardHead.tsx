/*
 * Draws the top of a wizard step: title, price and calories, with picture, image disclaimer and
 * description added on the first step. It keeps no selections; price and calories arrive worked
 * out, the price already as text and the calories as a number formatted here.
 */
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { PriceAndCalories } from '@/menu/components/PriceAndCalories';
import type { Product } from '@/menu/model/menuObject';
import { useMenuCalories } from '@/menu/nutrition/useMenuCalories';
import { ReadMoreSanityAccordion } from '../components/ReadMoreAccordion';
import { getTitleText } from '../model/legacy/wizardUtils';
import { Description, DescriptionTitle, ImageDisclaimer, Title } from './layoutStyles';
import { Hero } from './wizardParts';

interface WizardHeadProps {
  product: Product;
  /** Later steps keep to name and price, and leave the room to their choices. */
  isFirstStep: boolean;
  /** Absent while the guest is only browsing. */
  price?: string;
  calories: number;
}

export function WizardHead({ product, isFirstStep, price, calories }: WizardHeadProps) {
  const { formatCalories } = useMenuCalories();
  // The flag decides only whether the disclaimer has a place; its text comes from the content hook
  // and may still be absent.
  const hasImageDisclaimer = useFlag(LaunchDarklyFlag.ENABLE_PRODUCT_IMAGE_DISCLAIMER);
  const { featureDisclaimers } = useFeatureDisclaimers();
  // A missing price is hidden, not shown as zero. Calories are hidden by the product's own
  // setting, whatever the number is.
  return (
    <DescriptionTitle>
      {isFirstStep && <Hero image={product.image} alt={product.imageDescription?.locale ?? ''} />}
      {isFirstStep && hasImageDisclaimer && (
        <ImageDisclaimer>{featureDisclaimers?.images?.locale}</ImageDisclaimer>
      )}
      <Title testID="product-title" mb="1">
        {getTitleText(product.name?.locale ?? '')}
      </Title>
      <PriceAndCalories
        currentPrice={price ?? ''}
        shouldHidePrice={!price}
        formattedCalories={formatCalories(calories)}
        shouldHideCalories={Boolean(product.hideCalories)}
      />
      {isFirstStep && (
        <Description>
          <ReadMoreSanityAccordion content={product.description?.localeRaw} collapsed />
        </Description>
      )}
    </DescriptionTitle>
  );
}
