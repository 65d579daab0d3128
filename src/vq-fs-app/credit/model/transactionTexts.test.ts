/*
 * Checks that names are matched exactly and unknown ones come back unchanged.
 */
import { merchantLangConvert } from './transactionTexts';

it('translates only the bank’s own names', () => {
  expect(['Loyalty Credit', 'LOYALTY CREDIT', 'constructor'].map(merchantLangConvert)).toEqual([
    'Statement credit',
    'LOYALTY CREDIT',
    'constructor',
  ]);
});
