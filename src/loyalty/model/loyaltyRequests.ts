/*
 * Builds descriptions of GraphQL requests for loyalty content and sends nothing itself. A factory
 * returns a plain object that pairs a query with a `read`, which picks the wanted value out of the
 * answer or throws, and a `catch`, which wraps the failure in a loyalty error class. The three
 * configuration requests share one builder and differ in query, member and message. The two
 * content requests take the first document of a list and settle for an empty object when the list
 * is empty.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { QUERY_TYPE } from '@/api/apiCodes';
import { GetAllLiftTheLidsDocument, type GetAllLiftTheLidsQuery } from '@/api/content/generated/liftTheLid';
import {
  GetAllLoyaltyContentDocument,
  type GetAllLoyaltyContentQuery,
} from '@/api/content/generated/loyalty';
import {
  type Configurations,
  GetLoyaltyCategoryQuery,
  GetLoyaltyOnboardingQuickSelectTierQuery,
  GetLoyaltyTierQuery,
} from '@/api/content/loyaltyProgramme';
import {
  GetLoyaltyGooglePayPassDocument,
  type GetLoyaltyGooglePayPassQuery,
} from '@/api/main/generated/loyaltyCard';
import type { PlainRequest } from '@/api/network/networkContext';
import { CustomizableContentError, LiftTheLidError, LoyaltyError } from './loyaltyErrors';

// Requests for the network context's plain query runner.

type Answer<Data> = Partial<Data> & { errors?: unknown };

/**
 * Called in two steps: the error class and the message are bound when the request is built, the
 * cause arrives when it fails. The return type `never` says that the handler can't turn a failure
 * into a value.
 */
const failAs =
  (Failure: new (message: string, options: ErrorOptions) => Error, message: string) =>
  (cause: unknown): never => {
    throw new Failure(message, { cause });
  };

/**
 * `member` is a key of `Members`, so the type of the result follows from the field that is read.
 */
function configurationRequest<Members, Member extends keyof Members>(
  query: TypedDocumentNode<Configurations<Members>, Record<string, never>>,
  member: Member,
  message: string,
): PlainRequest<Answer<Configurations<Members>>, Members[Member]> {
  return {
    queryType: QUERY_TYPE.SanityGraphqlQuery,
    query,
    read({ errors, allLoyaltyConfigurations: [first] = [] }) {
      // Errors win over data: an answer that carries both is rejected. An undefined list and an
      // empty one both leave `first` undefined and end in the same error.
      if (errors || !first) throw errors ?? new Error('There is no loyalty configuration');
      return first[member];
    },
    catch: failAs(LoyaltyError, message),
  };
}

export const getLoyalty2_0Category = () =>
  configurationRequest(
    GetLoyaltyCategoryQuery,
    'categories',
    'An error occurred getting loyalty card categories',
  );

export const getLoyalty2_0Tier = () =>
  configurationRequest(GetLoyaltyTierQuery, 'bankMyRewardTier', 'An error occurred getting loyalty tier');

export const getLoyalty2_0OnboardingQuickSelectTier = () =>
  configurationRequest(
    GetLoyaltyOnboardingQuickSelectTierQuery,
    'onboardingQuickSelectTiers',
    'An error occurred getting loyalty onboarding quick select tiers',
  );

export const getLoyaltyCardGooglePayPass = (
  cardId: string,
): PlainRequest<Answer<GetLoyaltyGooglePayPassQuery>, string> => ({
  queryType: QUERY_TYPE.LambdaGraphqlQuery,
  query: GetLoyaltyGooglePayPassDocument,
  variables: { cardId },
  read({ errors, getLoyaltyCardGooglePass: pass }) {
    // An empty `jwt` counts as missing too, so a caller that gets a string gets one with content.
    if (errors || !pass?.jwt) throw errors ?? new Error('The answer holds no pass');
    return pass.jwt;
  },
  catch: failAs(LoyaltyError, 'An error occurred loading the loyalty card Google Pay Jwt'),
});

/**
 * Partial, because `{}` stands in when no document exists. Readers must expect each field to be
 * undefined.
 */
export type LoyaltyContent = Partial<GetAllLoyaltyContentQuery['allLoyaltyContents'][number]>;
export type LiftTheLidContent = Partial<GetAllLiftTheLidsQuery['allLiftTheLids'][number]>;

// If the list is missing, `read` throws, and the request counts as failed.

export const getLoyaltyCustomizableContent = (): PlainRequest<GetAllLoyaltyContentQuery, LoyaltyContent> => ({
  queryType: QUERY_TYPE.SanityGraphqlQuery,
  maxRetries: 3,
  query: GetAllLoyaltyContentDocument,
  read: ({ allLoyaltyContents }) => allLoyaltyContents[0] ?? {},
  catch: failAs(CustomizableContentError, 'An error occurred loading customizable loyalty content'),
});

export const getLiftTheLidContent = (): PlainRequest<GetAllLiftTheLidsQuery, LiftTheLidContent> => ({
  queryType: QUERY_TYPE.SanityGraphqlQuery,
  maxRetries: 3,
  query: GetAllLiftTheLidsDocument,
  read: ({ allLiftTheLids }) => allLiftTheLids[0] ?? {},
  catch: failAs(LiftTheLidError, 'An error occurred loading lift the lid content'),
});
