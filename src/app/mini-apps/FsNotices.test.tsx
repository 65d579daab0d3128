/*
 * Plays tapped notices to the component through a mocked push service and collects the links that
 * it emits.
 */
import { render } from '@testing-library/react-native';
import { addEventListener } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { pushService } from '@/platform/notifications/pushService';
import { FsNotices } from './FsNotices';

jest.mock('@/platform/notifications/pushService');

/**
 * Without a trigger, a notice counts as the app's own.
 */
const notice = (path: string, trigger: { type: string } | null = null) => ({
  request: { identifier: 'one', trigger, content: { data: { url: `kelmdallowby://${path}` } } },
});

it('follows the links of tapped local notices, also of the one that started the app, and not of a push', async () => {
  const phone = jest.mocked(pushService);
  phone.registerTask.mockResolvedValue(null);
  phone.onReceived.mockReturnValue(() => {});
  // The component returns this function from its effect, so it must be one that can be called.
  phone.onTapped.mockReturnValue(() => {});
  // Only the first call yields the notice. The component calls again on each tap.
  phone.takeLastTapped.mockReturnValueOnce(notice('fs/DepositApproved'));
  const followed = jest.fn();
  // The starting notice is followed on mounting, so the listener has to be there before the
  // rendering.
  addEventListener(AppEventName.DEEPLINK, followed);

  await render(<FsNotices />);
  for (const [onTap] of phone.onTapped.mock.calls) {
    onTap(notice('fs/splashScreen'));
    onTap(notice('account', { type: 'push' }));
  }
  expect(followed.mock.calls).toEqual([[{ route: '/fs/DepositApproved' }], [{ route: '/fs/splashScreen' }]]);
});
