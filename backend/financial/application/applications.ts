/*
 * Creates, submits and reads a customer's credit and deposit applications. All of it works on the
 * customer's shared applicant file, and reads go through the underwriting, which may move the
 * application on, so reading can change state. An application has to be created before it can be
 * submitted, and submission needs confirmed customer details.
 */
import { randomUUID } from 'node:crypto';
import { AccountType, SubAccountType } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import {
  type Application,
  applicationTable,
} from '../../../src/vq-fs-app/api/table/customer/applications.ts';
import {
  ApplicationDecision,
  ApplicationStatus,
} from '../../../src/vq-fs-app/application/model/applicationEnums.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { found, requireOneOf } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { applicantOf } from './applicants.ts';
import { advanceApplication, approve } from './underwriting.ts';

const newApplication = (fields?: Partial<Application>): Application => ({
  applicationId: randomUUID(),
  status: ApplicationStatus.InProgress,
  ...fields,
});

export const applicationEndpoints = serve(applicationTable, {
  getCreditApplication: ({ world, user }) => advanceApplication(world, user, 'credit'),

  getDepositApplication: ({ world, user }) => advanceApplication(world, user, 'deposit'),

  createCreditAccountApplication({ world, user, body }) {
    const subAccountType = requireOneOf(body.subAccountType, 'subAccountType', Object.values(SubAccountType));
    const applicant = applicantOf(world, user);
    const held = applicant.credit;
    // Asking again for the same card keeps the application as it stands, submitted or not.
    if (held?.subAccountType === subAccountType) return;
    // Whoever was offered the secured card instead has been checked already.
    const wasOffered = held?.decision === ApplicationDecision.DeclinedRouteToSecured;
    // Until it is submitted, an application may still be swapped for one for the other card.
    if (held?.isSubmitted && !wasOffered) throw new BadRequest('Another card has been applied for.', 409);
    // After an offer the new application starts as submitted and is approved at once, so the
    // customer doesn't submit twice.
    applicant.credit = newApplication({ subAccountType, isSubmitted: wasOffered });
    if (wasOffered) approve(applicant.credit);
  },

  createDepositAccountApplication({ world, user }) {
    // `??=` leaves an existing application alone, so a repeated request doesn't reset it.
    applicantOf(world, user).deposit ??= newApplication();
  },

  submitApplication({ world, user, params }) {
    const type = requireOneOf(params.accountType, 'accountType', Object.values(AccountType));
    const application = found(applicantOf(world, user)[type], 'application');
    if (!user.customer) throw new BadRequest('The applicant has not confirmed their details.', 409);
    application.isSubmitted = true;
  },
});
