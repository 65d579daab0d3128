import { ApolloLink } from '@apollo/client/link';
import { map } from 'rxjs';

/**
 * Without data and errors nobody can tell what has become of a request. It counts as failed: otherwise a list would look
 * empty, and a form would report success.
 */
export const failEmptyAnswers = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) =>
      answer.data || answer.errors?.length ? answer : { errors: [{ message: 'The answer was empty' }] },
    ),
  ),
);
