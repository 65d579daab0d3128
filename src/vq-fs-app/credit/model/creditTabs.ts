import { withReverse } from '@/core/utils/general';

export const CreditTabs = withReverse({ Overview: 0, Details: 1 });
export type CreditTabs = 0 | 1;

export interface CreditTabProps {
  /** Switches to the other tab. */
  toggleTabFunc: () => void;
}
