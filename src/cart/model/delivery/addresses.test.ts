/*
 * Checks that the English and French pickup texts show the date before the time and leave no brace
 * of an unfilled placeholder.
 */
import { createIntl } from 'react-intl';
import english from '@/core/locale/messages/en';
import french from '@/core/locale/messages/fr';
import { getLocalizedDateTime } from './addresses';

it.each([
  ['en-CA', english],
  ['fr-CA', french],
])('fills every gap of the pickup time’s text in %s', (locale, messages) => {
  const { formatMessage } = createIntl({ locale, messages });
  expect(getLocalizedDateTime({ date: '2 March', time: '7:30' }, formatMessage)).toMatch(
    /^[^{]*2 March[^{]*7:30[^{]*$/,
  );
});
