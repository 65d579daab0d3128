/*
 * Checks that LearnMoreBody shows the text of the variant it is given and does not fall back to
 * its default, the freeze.
 */
import { screen } from '@testing-library/react-native';
import { getCopy } from '../../copy/copy';
import { renderInFs } from '../../testing/renderInFs';
import { LearnMoreBody } from './LearnMoreBody';

const variants = () => getCopy().useLearnMoreSheet.variants;

// The texts are functions, so the copy is read when a test runs and not while the table is built.
it.each([
  ['identification', () => variants().identification.notAcceptedIdText],
  ['cashAccountPurpose', () => variants().cashAccountPurpose.body.text2],
] as const)('explains %s in place of the freeze', async (variant, text) => {
  await renderInFs(<LearnMoreBody variant={variant} />);
  expect(screen.getByText(text())).toBeOnTheScreen();
});
