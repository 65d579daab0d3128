import { applyMask } from '@/ui/inputs/mask';
import { expiryMask } from './masks';

it.each([
  ['09/27', '09/27'],
  ['9', '09'],
  ['9/27', '09/27'],
  ['1/', '01/'],
  ['12', '12'],
  ['1', '1'],
])('takes the expiry date "%s" as "%s"', (typed, expiry) => {
  expect(applyMask(typed, expiryMask)).toBe(expiry);
});
