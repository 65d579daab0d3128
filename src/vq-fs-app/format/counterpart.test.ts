/*
 * Checks which field names the other party, and how that name is classified.
 */
import { getUserNameAndType } from './counterpart';

// A row without an amount counts as 0, so the last two cases look at the sender.
test.each([
  [{ type: 'spend', description: 'Bakery', sender: { alias: 'jo' } }, 'Bakery', 'userName'],
  [{ amount: { valueCents: 500 }, sender: { alias: 'jo', name: 'Jo' } }, '@jo', 'userName'],
  [{ amount: { valueCents: -500 }, receiver: { name: '+14165550123' } }, '(416) 555-0123', 'tel'],
  [{ senderId: 'jo@example.com' }, 'jo@example.com', 'email'],
  [{ sender: {} }, '@', 'userName'],
])('names the other party of %j', (row, userName, userNameType) => {
  expect(getUserNameAndType(row)).toEqual({ userName, userNameType });
});
