import type { Ref } from 'react';
import type { EvaluationResult } from '@/loyalty/model/appliedIncentives';

// Pieces that other brands of the group draw here. This chain has none of them.

export const Helmet = (_props: { title?: string }) => null;
export const LoyaltyRewardsBalance = (_props: { ref?: Ref<unknown> }) => null;
export const StyledIncentiveEvaluationMessage = (_props: { message: string; testID?: string }) => null;
export const StyledIncentiveEvaluationMessages = (_props: {
  incentiveEvaluationResults: EvaluationResult[];
}) => null;

/** Here the payment page's child pages are screens of the cart's navigator. */
export const PaymentRoutes = () => null;
