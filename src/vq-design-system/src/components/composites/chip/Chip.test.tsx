/*
 * Checks a chip's icons, colours and height, and what a loading area around it changes.
 */
import { render, screen } from '@testing-library/react-native';
import { SkeletonArea } from '../../../skeleton/SkeletonArea';
import { colors } from '../../../theme/themeConfig';
import { Chip } from './Chip';

test('draws the icons that exist, and its label as the caller wants it', async () => {
  // The cast gets an unknown icon name past the types; the chip has to leave that icon out and
  // still draw the rest.
  await render(
    <Chip variant="default" leftIcon={'Nonsense' as never} rightIcon="Activated" _text={{ color: 'error' }}>
      Ready
    </Chip>,
  );
  expect(screen.queryByTestId('chip-left-icon')).toBeNull();
  expect(screen.getByTestId('chip-right-icon')).toBeVisible();
  expect(screen.getByText('Ready')).toHaveStyle({ color: colors.error });
  expect(screen.getByTestId('chip')).toHaveStyle({ backgroundColor: colors.secondary_6, height: 24 });
});

// Each row pairs `disableSkeleton` with the background to expect: `surface_4` covers the variant's
// colour only while the skeleton is on, and in that same case the label is absent.
test.each([
  [false, colors.surface_4],
  [true, colors.success],
])('in a loading area, with disableSkeleton %s', async (disableSkeleton, backgroundColor) => {
  await render(
    <SkeletonArea connect>
      <Chip variant="success" disableSkeleton={disableSkeleton}>
        Ready
      </Chip>
    </SkeletonArea>,
  );
  expect(screen.getByTestId('chip')).toHaveStyle({ backgroundColor });
  expect(screen.queryByText('Ready') !== null).toBe(disableSkeleton);
});
