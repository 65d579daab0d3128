/*
 * Lets one of three account kinds be picked in a radio row and hands it to `handler`.
 */
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { RadioRow } from './RadioRow';

const OPTIONS = [
  ['Deposit acc', AccountType.deposit],
  ['Credit acc', AccountType.credit],
  ['Secured Credit', SubAccountType.Secured],
] as const;

/**
 * The options mix values of two types, so the row is typed with their union.
 */
type Kind = AccountType | SubAccountType;

interface KycRadioButtonsProps {
  kycApplicationAccountType?: Kind;
  handler: (kind: Kind) => void;
}

export const KycRadioButtons = ({ kycApplicationAccountType, handler }: KycRadioButtonsProps) => (
  <RadioRow<Kind> options={OPTIONS} selected={kycApplicationAccountType} onSelect={handler} />
);
