/*
 * Checks how coded errors are read from a failure, keyed for the log and turned into dialog texts.
 * The sample errors are shared by the tests, and one of them has no code.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import {
  createGqlErrorMap,
  getErrorDialogForGraphQLCode,
  graphQLErrorsIncludeExtensionCode,
  parseGraphQLErrorCodes,
} from './graphQLErrors';

const declined = { message: 'declined', extensions: { code: 'PAYMENTS_DECLINED_ERROR' } };
const uncoded = { message: 'broken' };
const late = { message: 'late', extensions: { code: 'TOO_MANY_REQUESTS' } };

it('takes the coded errors out of a failure, in order', () => {
  const failure = new CombinedGraphQLErrors({ errors: [declined, uncoded, late] });
  const coded = [
    { errorCode: 'PAYMENTS_DECLINED_ERROR', message: 'declined' },
    { errorCode: 'TOO_MANY_REQUESTS', message: 'late' },
  ];
  expect(parseGraphQLErrorCodes(failure)).toEqual(coded);
  // A plain object with an `originalError` list is the second source and must give the same
  // result.
  expect(parseGraphQLErrorCodes({ originalError: [declined, late] })).toEqual(coded);
  // An `originalError` that isn't a list counts as no errors, as do undefined and a bare string.
  for (const other of [new Error('offline'), { originalError: new Error() }, undefined, 'text']) {
    expect(parseGraphQLErrorCodes(other)).toEqual([]);
  }
});

// The number in a key is the place in the whole list, so the uncoded error in second place gets 1.
it('keys errors for the log and tests for a code', () => {
  expect(createGqlErrorMap([declined, uncoded])).toEqual({
    PAYMENTS_DECLINED_ERROR_0: declined,
    GQL_ERROR_1: uncoded,
  });
  expect(graphQLErrorsIncludeExtensionCode([uncoded, late], 'TOO_MANY_REQUESTS')).toBe(true);
  expect(graphQLErrorsIncludeExtensionCode(undefined, 'TOO_MANY_REQUESTS')).toBe(false);
});

const paymentDeclined = {
  title: 'paymentDeclinedHeading',
  body: 'paymentDeclined',
  message: 'paymentDeclined',
};

it.each([
  ['PAYMENTS_ERROR', 'x', paymentDeclined],
  ['PAYMENTS_DECLINED_ERROR', 'x', paymentDeclined],
  [
    'GRAPHQL_VALIDATION_FAILED',
    'Bad zip',
    { title: 'validationErrorHeading', body: 'Bad zip', message: 'Bad zip' },
  ],
  [
    'GRAPHQL_VALIDATION_FAILED',
    '',
    { title: 'validationErrorHeading', body: 'validationError', message: 'validationError' },
  ],
  ['LOYALTY_ERROR', 'x', undefined],
])('turns %s with the message "%s" into its dialog', (errorCode, message, dialog) => {
  // The formatter returns the id it is given, so the expected texts are message ids, except where
  // the server's own message is used.
  expect(getErrorDialogForGraphQLCode({ errorCode, message }, ({ id }) => id)).toEqual(dialog);
});
