import { accountFlow } from './accounts/accountFlow.ts';
import type { Flow } from './frame/flow.ts';
import { requestIdFlow } from './frame/requestIds.ts';
import { memberFlow } from './members/memberFlow.ts';
import { p2pFlow } from './p2p/p2pFlow.ts';

/** They seed in this order, so members and their accounts come first. */
export const flows: Flow[] = [
  requestIdFlow,
  memberFlow,
  accountFlow,
  p2pFlow,
  // Each further flow adds its line here.
];
