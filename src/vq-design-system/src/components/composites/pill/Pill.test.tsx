/*
 * Checks the pill's background as it results from the variant, the loading state of the area
 * around it and a colour passed as a prop.
 */
import { render, screen } from '@testing-library/react-native';
import { SkeletonArea } from '../../../skeleton/SkeletonArea';
import { colors } from '../../../theme/themeConfig';
import { Pill, type PillProps } from './Pill';

// Name, props, whether the area is loading, expected background. The colour is the resolved one,
// not the token, and without a variant there is none.
test.each<[string, PillProps, boolean, string | undefined]>([
  ['primary', { variant: 'primary' }, false, colors.secondary],
  ['loading', { variant: 'primary' }, true, colors.surface_4],
  ['loading, but to stay real', { variant: 'primary', disableSkeleton: true }, true, colors.secondary],
  ['understated and loading', { variant: 'understated' }, true, 'transparent'],
  ['in a colour of its own', { variant: 'primary', backgroundColor: 'error_1' }, false, colors.error_1],
  ['without a variant', {}, false, undefined],
])('%s', async (_, props, isLoading, background) => {
  await render(
    <SkeletonArea connect={isLoading}>
      <Pill {...props}>Split the bill</Pill>
    </SkeletonArea>,
  );
  expect(screen.getByTestId('pill').props.style.backgroundColor).toBe(background);
});
