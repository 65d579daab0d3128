import type { PropsWithChildren } from 'react';
import noop from '@/core/utils/noop';
import { BranchContext } from './branchContext';

const silentService = { logBranchEvent: noop, initBranch: noop };

/** The app sends the link service no events. */
export const BranchProvider = ({ children }: PropsWithChildren) => (
  <BranchContext value={silentService}>{children}</BranchContext>
);
