/*
 * Checks that global and import are identical, and that layout tables read both ways.
 */
import { LayoutWidth, ZIndex } from './layout';
import Styles from './styles';

it('is one object, as a global and as an import', () => {
  expect(globalThis.Styles).toBe(Styles);
  expect([ZIndex[400], ZIndex.OVERLAY, LayoutWidth[600]]).toEqual(['OVERLAY', 400, 'SMALL']);
});
