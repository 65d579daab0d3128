/*
 * Keeps one file per customer with their applications, identity check and answers. The file is
 * made when it is first asked for and afterwards handed out as the same mutable object, which
 * callers change in place. Customers who already hold accounts start as if they had been through
 * the whole process, the others start blank. A small read counter lets waiting states pass after
 * repeated polling.
 */
import { randomUUID } from 'node:crypto';
import type { AccountType } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type { Application } from '../../../src/vq-fs-app/api/table/customer/applications.ts';
import type { KycAnswers, KycStatus } from '../../../src/vq-fs-app/api/table/customer/kyc.ts';
import {
  ApplicationDecision,
  ApplicationStatus,
  KYCState,
  KYCSteps,
  KYCStepsCredit,
  KYCStepsCreditSecured,
  KYCStepsDeposit,
} from '../../../src/vq-fs-app/application/model/applicationEnums.ts';
import type { World } from '../../world/world.ts';
import { accountsOf } from '../accounts/accounts.ts';
import { type BankAccount, bankOf, defineBook, type User } from '../frame/bank.ts';

/**
 * An application sits under its account type, and the key is missing until one has been made.
 */
export interface Applicant extends Partial<Record<AccountType, Application>> {
  kyc: KycStatus;
  answers: KycAnswers;
  areDocumentsSent: boolean;
  /** How often the app has asked about each open matter: see `isDue`. */
  reads: Map<string, number>;
}

export const stepsByAccountType = {
  deposit: Object.values(KYCStepsDeposit),
  credit: [...Object.values(KYCStepsCredit), ...Object.values(KYCStepsCreditSecured)],
};

const finishedApplication = ({ subAccountType, creditLimitCents }: BankAccount): Application => ({
  applicationId: randomUUID(),
  status: ApplicationStatus.Completed,
  decision: ApplicationDecision.Approved,
  isSubmitted: true,
  subAccountType,
  creditLimitCents,
});

/** A customer who was seeded with an account gets a completed application. */
function openFile(world: World, user: User): Applicant {
  const updatedAt = world.clock.now().toISOString();
  // The accounts are looked at once, when the file is opened: those that come later don't rewrite
  // it.
  const accounts = accountsOf(bankOf(world), user);
  if (accounts.length === 0) {
    return {
      kyc: { status: KYCState.notAttempted, updatedAt },
      answers: {},
      areDocumentsSent: false,
      reads: new Map(),
    };
  }
  const progress = [...Object.values(KYCSteps), ...accounts.flatMap(({ type }) => stepsByAccountType[type])];
  // The spread gives one application per account type; with two accounts of a type the later one
  // counts.
  return {
    ...Object.fromEntries(accounts.map((account) => [account.type, finishedApplication(account)])),
    kyc: { status: KYCState.cleared, progress, updatedAt },
    answers: {
      employmentStatus: 'EMPLOYED',
      employerName: 'Harbour Books',
      occupationType: 'Retail and sales',
      jobTitle: 'Store manager',
      timeAtJob: 'MORE_THAN_TWO_YEARS',
    },
    areDocumentsSent: true,
    reads: new Map(),
  };
}

const applicantsOf = defineBook(() => new Map<string, Applicant>());

export function applicantOf(world: World, user: User): Applicant {
  const applicants = applicantsOf(world);
  const applicant = applicants.get(user.id) ?? openFile(world, user);
  applicants.set(user.id, applicant);
  return applicant;
}

/** True at every second call for the same matter, so that the app's waiting screens can be seen. */
export function isDue({ reads }: Applicant, matter: string): boolean {
  // The stored count goes 1, 0, 1, 0, so the second and fourth reads are due. Matters are counted
  // apart, and asking is itself what moves the count.
  const count = (reads.get(matter) ?? 0) + 1;
  reads.set(matter, count % 2);
  return count === 2;
}
