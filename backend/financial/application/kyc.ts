/*
 * Serves the identity check and the customer's answers about work, income and purpose. Incoming
 * answers pass through a table of checks before they are stored in the applicant's file, and
 * personal details are merged in from the customer record when the answers are read. Asking for
 * the check's status also moves a running check on. Address and occupation searches are handed to
 * their own helpers.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import {
  type KycAnswers,
  type KycApplication,
  kycTable,
} from '../../../src/vq-fs-app/api/table/customer/kyc.ts';
import {
  AccountPurpose,
  EmploymentStatus,
  KYCSteps,
  LivingArrangement,
  SourceOfIncome,
  TimeAtJob,
} from '../../../src/vq-fs-app/application/model/applicationEnums.ts';
import type { KycAddress } from '../../../src/vq-fs-app/application/model/kycAddress.ts';
import { BadRequest, isRecord } from '../../servers/httpServer.ts';
import type { CustomerFile } from '../frame/bank.ts';
import { requireOneOf, requireText } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { findAddresses, retrieveAddress } from './addresses.ts';
import { applicantOf, stepsByAccountType } from './applicants.ts';
import { advanceIdentityCheck, issueCaptureToken, startIdentityCheck } from './identity.ts';
import { findOccupations } from './occupations.ts';

type Check<Value> = (value: unknown, name: string) => Value;

/**
 * Builds a check from a list of choices, so that checks can be nested: `listOf(oneOf(...))` tests
 * each member of a list.
 */
const oneOf =
  <Value extends string>(choices: Value[]): Check<Value> =>
  (value, name) =>
    requireOneOf(value, name, choices);

const listOf =
  <Value>(check: Check<Value>): Check<Value[]> =>
  (value, name) => {
    if (!Array.isArray(value)) throw new BadRequest(`"${name}" must be a list.`);
    return value.map((member) => check(member, name));
  };

const shortText: Check<string> = (value, name) => requireText(value, name, /^.{0,60}$/);

function amount(value: unknown, name: string) {
  // Anything but a record gives false here and fails the test below. Zero cents passes; 0.5,
  // negative and unsafely large numbers don't.
  const cents = isRecord(value) && value.valueCents;
  if (typeof cents === 'number' && Number.isSafeInteger(cents) && cents >= 0) return cad(cents);
  throw new BadRequest(`"${name}" must be an amount in whole cents.`);
}

/**
 * The mapped type demands a check for every answer, so a new one doesn't compile without an entry
 * here. The keys also serve as the list of names that a client may send.
 */
const checks: { [Name in keyof KycAnswers]-?: Check<KycAnswers[Name]> } = {
  accountPurpose: oneOf(Object.values(AccountPurpose)),
  employmentStatus: oneOf(Object.values(EmploymentStatus)),
  employerName: shortText,
  occupationType: shortText,
  jobTitle: shortText,
  timeAtJob: oneOf(Object.values(TimeAtJob)),
  yearlyIncome: amount,
  monthlyExpenses: amount,
  livingArrangement: oneOf(Object.values(LivingArrangement)),
  monthlyCreditLoanPayments: amount,
  sourceOfIncome: listOf(oneOf(Object.values(SourceOfIncome))),
};

const checkSteps = listOf(oneOf([...Object.values(KYCSteps), ...Object.values(stepsByAccountType).flat()]));

function personalFields({
  firstName,
  lastName,
  dob,
  currentAddress,
  previousAddress,
}: CustomerFile): KycApplication {
  // The address is spread after the default, so a country of its own wins.
  const inCanada = (address: object) => ({ country: 'CA', ...address }) as KycAddress;
  return {
    firstName,
    lastName,
    birthday: dob,
    ...inCanada(currentAddress),
    previousAddress: previousAddress && inCanada(previousAddress),
  };
}

export const kycEndpoints = serve(kycTable, {
  getKYCStatus({ world, user }) {
    const applicant = applicantOf(world, user);
    advanceIdentityCheck(world, applicant);
    return applicant.kyc;
  },

  patchKYCStep({ world, user, body }) {
    applicantOf(world, user).kyc.progress = checkSteps(body.progress, 'progress');
  },

  getKYCApplication({ world, user }) {
    const { answers, areDocumentsSent } = applicantOf(world, user);
    const { kelmpayId, customer } = user;
    // Later parts win: the customer's own details would override an answer of the same name.
    return { ...answers, ...(customer && personalFields(customer)), kelmpayId, areDocumentsSent };
  },

  patchKycApplication({ world, user, body }) {
    const names = Object.keys(checks) as (keyof KycAnswers)[];
    // All fields are checked before the first write, so one bad value leaves the saved answers as
    // they were.
    const checked = Object.entries(body).map(([name, value]) => [
      name,
      checks[requireOneOf(name, 'field', names)](value, name),
    ]);
    const { answers } = applicantOf(world, user);
    // What was said about one kind of work doesn't hold for another.
    if (body.employmentStatus && body.employmentStatus !== answers.employmentStatus) {
      // Deleting has to come before the assignment below: a request that changes the status and
      // names a new employer then keeps that employer.
      for (const name of ['employerName', 'occupationType', 'jobTitle', 'timeAtJob'] as const)
        delete answers[name];
    }
    Object.assign(answers, Object.fromEntries(checked));
  },

  postKYCCheck: ({ world, user }) => startIdentityCheck(world, applicantOf(world, user)),

  getKYCToken: ({ world, user }) => ({ token: issueCaptureToken(world, user) }),

  getKYCOccupation: ({ query }) => ({ codes: findOccupations(query) }),

  findAddresses: ({ query }) => ({ items: findAddresses(query) }),

  retrieveAddress: ({ params, query }) => retrieveAddress(params.id, query.language),
});
