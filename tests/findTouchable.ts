import { type screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

type Element = ReturnType<typeof screen.getByTestId>;

function takesTouches(element: Element): boolean {
  const { pointerEvents } = StyleSheet.flatten(element.props.style) ?? {};
  return pointerEvents !== 'none' && (!element.parent || takesTouches(element.parent));
}

/**
 * Finds a button that moves money, once it takes touches: not just after it has appeared. `find` is one of the
 * `findBy…` queries, since a failing `getBy…` prints the whole screen each time.
 */
export const findTouchable = (find: () => Promise<Element>) =>
  waitFor(async () => {
    const button = await find();
    expect(button).toBeEnabled();
    expect(takesTouches(button)).toBe(true);
    return button;
  });
