import { type screen, waitFor } from '@testing-library/react-native';

type Element = ReturnType<typeof screen.getByTestId>;

/**
 * Finds a button once it takes presses. `find` is one of the `findBy…` queries, since a failing `getBy…` prints the
 * whole screen each time.
 */
export const findEnabled = (find: () => Promise<Element>) =>
  waitFor(async () => {
    const button = await find();
    expect(button).toBeEnabled();
    return button;
  });
