import type { Ref } from 'react';
import type { EvaluationResult } from '@/loyalty/model/appliedIncentives';

// This chain shows none of these. They stay, so that their callers are the same for every brand.

export const Helmet = (_props: { title?: string }) => null;
export const LoyaltyRewardsBalance = (_props: { ref?: Ref<unknown> }) => null;
export const StyledIncentiveEvaluationMessage = (_props: { message: string; testID?: string }) => null;
export const StyledIncentiveEvaluationMessages = (_props: {
  incentiveEvaluationResults: EvaluationResult[];
}) => null;

/** The payment page's own pages are screens of the cart's stack. */
export const PaymentRoutes = () => null;
