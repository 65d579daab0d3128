/*
 * Opens a support case through a GraphQL mutation and keeps track of how far that got. Each
 * attempt moves the state to LOADING and then to SUCCESS with a reference, or to ERROR with a text
 * that may be empty. The logging hook is separate, and the caller runs it once it has the
 * reference.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { SupportCaseInput } from '@/api/main/generated/schema';
import { useCreateSupportCaseMutation } from '@/api/main/generated/support.hooks';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { getErrorDialogForGraphQLCode, parseGraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { SupportIssue } from '../../useSupportTopic';

/**
 * Maps names to numbers and back, so `CreateCaseState[1]` is 'LOADING'. ERROR is 0 and thus falsy:
 * compare with `===` and don't test for truth.
 */
export const CreateCaseState = {
  ERROR: 0,
  LOADING: 1,
  SUCCESS: 2,
  DEFAULT: 3,
  0: 'ERROR',
  1: 'LOADING',
  2: 'SUCCESS',
  3: 'DEFAULT',
} as const;
/**
 * Picks the numeric keys of the reverse mapping, which gives 0 | 1 | 2 | 3.
 */
export type CreateCaseState = Extract<keyof typeof CreateCaseState, number>;

export function useKnowledgeForceCaseCreation() {
  const { formatMessage } = useIntl();
  const [send] = useCreateSupportCaseMutation();
  const [caseReferenceNumber, setCaseReferenceNumber] = useState<string | null>(null);
  const [createCaseState, setCreateCaseState] = useState<CreateCaseState>(CreateCaseState.DEFAULT);
  const [createCaseError, setCreateCaseError] = useState('');

  const create = async (caseInfo: SupportCaseInput) => {
    const { data } = await send({ variables: { caseInfo } });
    // An answer without data takes the same path through `fail` as a rejected request.
    if (!data) throw new Error('The answer holds no case');
    setCaseReferenceNumber(data.createSupportCase.caseId);
    setCreateCaseState(CreateCaseState.SUCCESS);
    return data.createSupportCase.caseId;
  };
  const fail = (failure: Error) => {
    const [code] = parseGraphQLErrorCodes(failure);
    // Only the first error code counts. Without a code or a text for it the message is '', and the
    // feedback component falls back to its general one.
    setCreateCaseError((code && getErrorDialogForGraphQLCode(code, formatMessage)?.message) ?? '');
    defaultLogger.error(`Failed to create knowledge force support case: ${failure.message}`);
    setCreateCaseState(CreateCaseState.ERROR);
    return null;
  };
  /** Gives the case's id, or null when none was opened. */
  const createSupportCase = useStableCallback((caseInfo: SupportCaseInput) => {
    // The message of an earlier attempt is cleared before the new one starts. The returned promise
    // resolves to null on failure, so callers test the result instead of catching.
    setCreateCaseState(CreateCaseState.LOADING);
    setCreateCaseError('');
    return create(caseInfo).catch(fail);
  });
  return { caseReferenceNumber, createCaseState, createSupportCase, createCaseError };
}

interface Submission {
  userIssue?: Pick<SupportIssue, 'knowledgeForceIssueId' | 'name'>;
  formData: { comments: string };
  caseRefNumber: string;
}

export function useKnowledgeForceCaseCreationLogging() {
  const { logEvent } = useMParticleContext();
  return {
    logSupportFormSubmission: ({ userIssue, formData, caseRefNumber }: Submission) =>
      logEvent(CustomEventNames.SUPPORT_FORM_SUBMIT, EventTypes.Other, {
        'Issue ID': userIssue ? userIssue.knowledgeForceIssueId : 'No Issue Id',
        'Issue Name': userIssue ? userIssue.name?.locale : 'Untitled',
        'Issue Description': formData.comments,
        'Dodivadazov Reference': caseRefNumber,
      }),
  };
}
