/*
 * Checks how RenderTotals groups and names fees, by the text it renders.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { UIProvider } from '@/ui/ui-helpers/UIProvider';
import { RenderTotals } from './RenderTotals';

it('adds up the fees of a kind, and has a name for a kind that it doesn’t know', async () => {
  const fees = [
    { name: 'SERVICE', totalCents: 100 },
    { name: 'service', totalCents: 25 },
    { name: 'Moonlight', totalCents: 10 },
  ];
  await renderWithProviders(
    <UIProvider>
      <RenderTotals cart={{ subTotalCents: 500, fees }} />
    </UIProvider>,
  );

  // 100 and 25 add up to $1.25 although their names differ in case. The end anchor also makes sure
  // that no row follows.
  expect(screen.container).toHaveTextContent(/Service fee\$1\.25Other fee\$0\.10$/);
});
