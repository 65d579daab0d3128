import { accountFlow } from './accounts/accountFlow.ts';
import { applicationFlow } from './application/applicationFlow.ts';
import { bankLinkFlow } from './bank-link/bankLinkFlow.ts';
import { cardFormFlow } from './card-forms/cardFormFlow.ts';
import { creditFlow } from './credit/creditFlow.ts';
import { everydayFlow } from './everyday/everydayFlow.ts';
import type { Flow } from './frame/flow.ts';
import { requestIdFlow } from './frame/requestIds.ts';
import { memberFlow } from './members/memberFlow.ts';
import { photoFlow } from './members/photoFlow.ts';
import { p2pFlow } from './p2p/p2pFlow.ts';

/** They seed in this order, so members and their accounts come first. */
export const flows: Flow[] = [
  requestIdFlow,
  memberFlow,
  photoFlow,
  accountFlow,
  everydayFlow,
  p2pFlow,
  creditFlow,
  cardFormFlow,
  bankLinkFlow,
  applicationFlow,
  // Each further flow adds its line here.
];
