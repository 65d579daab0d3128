/*
 * Checks the account operations against a mocked user pool: what signing up and updating hand
 * over, and that a sign-out is announced on the event bus even if the pool fails.
 */
import { addEventListener } from '@/core/events/eventBus';
import { CapsuleChannels } from '@/core/events/eventNames';
import { Cognito } from '@/core/session/session';
import { signOut, signUp, updateUserAttributes } from './poolAccount';

it('sends the pool only what there is to send', async () => {
  const created = jest.spyOn(Cognito, 'signUp').mockResolvedValue({ UserSub: 'ada', UserConfirmed: true });
  const updated = jest.spyOn(Cognito, 'updateAttributes').mockResolvedValue();
  const account = { username: ' Ada@Example.com ', name: 'Ada', country: 'CAN', phoneNumber: '' };

  await signUp({ ...account, wantsPromotionalEmails: false });
  expect(created.mock.calls[0]?.[0]).toMatchObject({ username: 'ada@example.com' });
  // The empty phone number leaves no attribute, and the refusal of promotional emails travels as
  // the text 'false' under nickname.
  expect(created.mock.calls[0]?.[0].attributes).toEqual({ nickname: 'false', name: 'Ada', locale: 'CAN' });

  await updateUserAttributes({ name: 'Ada', dob: null });
  await updateUserAttributes({});
  // One call for two updates: the empty one doesn't reach the pool, and the null date is dropped
  // from the first.
  expect(updated.mock.calls).toEqual([[{ name: 'Ada' }]]);
});

it('tells of the sign-out even when the pool refuses it', async () => {
  const heard = jest.fn();
  addEventListener(CapsuleChannels.AUTH, heard);
  jest.spyOn(Cognito, 'signOut').mockRejectedValue(new Error('refused'));
  await expect(signOut()).rejects.toThrow('refused');
  expect(heard).toHaveBeenCalledWith({ event: 'signOut' });
});
