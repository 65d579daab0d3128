/*
 * Checks that the back arrows appear in the mobile header and work there, and that they stay away
 * when the navigator has its own. A small `Header` provides the back button's slot and draws
 * whatever component lands in it. The arrows are rendered as its children, so what a test finds
 * and presses has gone through that slot.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { type ComponentType, type PropsWithChildren, useState } from 'react';
import { getCurrentScreen, renderInNavigator } from '#tests/renderInNavigator';
import { useNativeNavigationFlag } from '@/core/experiments/nativeNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { BackArrowHistory } from './BackArrowHistory';
import { BackArrowLink } from './BackArrowLink';
import { MobileHeaderNavContext } from './mobileHeaderNavContext';
import { MobileHeaderContainer } from './mobileHeaderParts';

// Mocks the flag's hook, so that each test can set its answer with `mockReturnValue`.
jest.mock('@/core/experiments/nativeNavigation');

function Header({ children }: PropsWithChildren) {
  const [Arrow, __setBackButtonComponent] = useState<ComponentType | null>(null);
  // Kept in state so that the context value stays the same object when `Arrow` changes and the
  // header draws again.
  const [slots] = useState({ __setBackButtonComponent } as never);
  return (
    <MobileHeaderNavContext value={slots}>
      <MobileHeaderContainer>{Arrow && <Arrow />}</MobileHeaderContainer>
      {children}
    </MobileHeaderNavContext>
  );
}

const show = (arrow: ReactNode) =>
  renderInNavigator(<Header>{arrow}</Header>, [ROUTES.OFFERS], { [ROUTES.OFFERS]: 'offers' });

it('leaves the way back to a navigator that has its own', async () => {
  jest.mocked(useNativeNavigationFlag).mockReturnValue(true);
  await show(
    <>
      <BackArrowLink to={ROUTES.OFFERS} />
      <BackArrowHistory />
    </>,
  );
  // `queryByText` gives null where `getByText` would throw, which is what a check for absence
  // needs.
  expect(screen.queryByText('Back')).toBeNull();
});

describe('without such a navigator', () => {
  beforeEach(() => jest.mocked(useNativeNavigationFlag).mockReturnValue(false));

  it('the header gets an arrow to the given page', async () => {
    await show(<BackArrowLink to={ROUTES.OFFERS} />);
    // The text lies inside the link, and `fireEvent.press` climbs from it to the nearest press
    // handler.
    await fireEvent.press(screen.getByText('Back'));
    expect(getCurrentScreen()).toBe(ROUTES.OFFERS);
  });

  it('the header gets an arrow that does what the page says', async () => {
    const onPress = jest.fn();
    await show(<BackArrowHistory onPress={onPress} />);
    await fireEvent.press(screen.getByText('Back'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});
