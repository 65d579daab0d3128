/*
 * Models the list of agreements as an array of statuses, one for each place in the list.
 * `getAgreementNames` gives the names in list order, and `getInitialStatus` starts a list of the
 * same length. `setAccepted` returns a new array and leaves the old one alone, so the result can
 * serve as the next state. Both get their statuses from `inTurn`, which works them out afresh from
 * what has been accepted.
 */
import { withReverse } from '@/core/utils/general';

export const AgreementNames = {
  KelmsFinancialTermsAndConditions: 'KELMS_FINANCIAL_TERMS_AND_CONDITIONS',
  KelmsFinancialPrivacyPolicy: 'KELMS_FINANCIAL_PRIVACY_POLICY',
  AcknowledgePartners: 'ACKNOWLEDGE_PARTNERS',
  ConsentForPersonalizedOffers: 'CONSENT_FOR_PERSONALIZED_OFFERS',
} as const;
export type AgreementNames = (typeof AgreementNames)[keyof typeof AgreementNames];

/** The place of each agreement in the credit list. */
export const AgreementBackendIndex = withReverse({
  KELMS_FINANCIAL_TERMS_AND_CONDITIONS: 0,
  KELMS_FINANCIAL_PRIVACY_POLICY: 1,
  ACKNOWLEDGE_PARTNERS: 2,
  CONSENT_FOR_PERSONALIZED_OFFERS: 3,
});

/** The place of each agreement in the deposit list. */
export const AgreementBackendIndexV2 = withReverse({
  KELMS_FINANCIAL_PRIVACY_POLICY: 0,
  ACKNOWLEDGE_PARTNERS: 1,
});

/**
 * `finished` is 0 and therefore falsy, so compare a status with these values rather than testing
 * its truth.
 */
export const ListDataStatus = { finished: 0, active: 1, disabled: 2 } as const;
export type ListDataStatus = (typeof ListDataStatus)[keyof typeof ListDataStatus];

export const statusColors = {
  [ListDataStatus.finished]: 'interface.justGreen.900',
  [ListDataStatus.active]: 'base.coffeeBrown',
  [ListDataStatus.disabled]: 'interface.coffeeBrown.56',
} as const;

export function getAgreementNames(isDepositList: boolean) {
  const places: Partial<Record<AgreementNames, number>> = isDepositList
    ? AgreementBackendIndexV2
    : AgreementBackendIndex;
  const names: AgreementNames[] = [];
  // Each name is written to its own place, so the order comes from the chosen table and not from
  // this loop. In the deposit list the privacy policy lands at 0 and the partners at 1, and the
  // other two names are skipped.
  for (const name of Object.values(AgreementNames)) {
    const place = places[name];
    // Compared with undefined because 0 is a valid place.
    if (place !== undefined) names[place] = name;
  }
  return names;
}

/** Agreements are accepted in turn: the first that is still open is active, the open ones after it wait. */
function inTurn(accepted: readonly boolean[]) {
  // Gives -1 once all are accepted, which matches no index, so none is active.
  const next = accepted.indexOf(false);
  return accepted.map((isAccepted, index) => {
    if (isAccepted) return ListDataStatus.finished;
    return index === next ? ListDataStatus.active : ListDataStatus.disabled;
  });
}

export const getInitialStatus = (count: number) => inTurn(Array(count).fill(false));

/**
 * Reduces the statuses to accepted or not before `inTurn` runs, so active and disabled never carry
 * over. An index outside the list changes nothing.
 */
export const setAccepted = (status: readonly ListDataStatus[], index: number, isAccepted: boolean) =>
  inTurn(status.map((entry, at) => (at === index ? isAccepted : entry === ListDataStatus.finished)));

/**
 * `every` is true for an empty array, hence the check of the length: a list without entries
 * doesn't count as accepted.
 */
export const areAllAccepted = (status: readonly ListDataStatus[]) =>
  status.length > 0 && status.every((entry) => entry === ListDataStatus.finished);
