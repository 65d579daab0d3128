/*
 * Gathers the member endpoints, their seed and the two document routes into one `Flow`. It holds
 * no logic of its own: endpoints added to one of the spread lists come along, while a new list
 * must be added here.
 */
import type { Flow } from '../frame/flow.ts';
import { agreementEndpoints, agreementFiles } from './agreements.ts';
import { customerEndpoints } from './customers.ts';
import { notificationEndpoints, supportEndpoints } from './notifications.ts';
import { consentEndpoints, profileEndpoints } from './profiles.ts';
import { sampleDocument } from './sampleDocument.ts';
import { seedMembers } from './seedMembers.ts';
import { userEndpoints } from './users.ts';

export const memberFlow: Flow = {
  endpoints: [
    ...userEndpoints,
    ...profileEndpoints,
    ...consentEndpoints,
    ...customerEndpoints,
    ...agreementEndpoints,
    ...notificationEndpoints,
    ...supportEndpoints,
  ],
  seed: seedMembers,
  pages: () => [agreementFiles, sampleDocument],
};
