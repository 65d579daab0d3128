import type { ROUTES } from '@/core/navigation/routes';

export const ProductWizardStep = { ProductHome: 0, ProductCustomization: 1 } as const;

/** A link's query is read as JSON, so an id made of digits arrives as a number. */
type Id = string | number;

export interface ProductRouteParams {
  /** The menu object: its type, a hyphen and its id. */
  id: string;
  isEdit?: boolean;
  isFavorite?: boolean;
  isFromCart?: boolean;
  /** True if a reward or an offer in the cart has opened the page. Adding the product then returns to the cart. */
  isFromSurprise?: boolean;
  rewardBenefitId?: Id;
  rewardId?: Id;
  currentStep?: number | string;
  slotKeyToCustomize?: string;
}

declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    [ROUTES.PRODUCT_DETAIL]: ProductRouteParams;
  }
}

const toText = (id?: Id | null) => (id == null ? undefined : String(id));

export const readRouteState = (params: Partial<ProductRouteParams>) => ({
  id: toText(params.id) ?? '',
  isEdit: Boolean(params.isEdit),
  isFavorite: Boolean(params.isFavorite),
  isFromCart: Boolean(params.isFromCart),
  isFromSurprise: Boolean(params.isFromSurprise),
  rewardBenefitId: toText(params.rewardBenefitId),
  rewardId: toText(params.rewardId),
  currentStep: Number(params.currentStep) || ProductWizardStep.ProductHome,
  slotKeyToCustomize: toText(params.slotKeyToCustomize) ?? '',
});
