import { useEffect } from 'react';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import type { Notice } from '@/platform/notifications/notificationTypes';
import { pushService } from '@/platform/notifications/pushService';
import { configureNotificationHandler } from '@/vq-fs-app/push/entryPoints';
import { useNotificationListener } from '@/vq-fs-app/push/useNotificationListener';
import { type DeepLink, getPathOfLink } from '../links/deeplinksListener';

/** Follows only notices that the app has posted itself, never a push. */
function follow(notice: Notice | undefined) {
  const url = notice?.request.trigger?.type !== 'push' && notice?.request.content.data?.url;
  if (typeof url === 'string')
    emitEvent(AppEventName.DEEPLINK, { route: getPathOfLink(url) } satisfies DeepLink);
}

/** Lets the money mini-app hear its pushes while it is closed, and opens what a tapped notice links to. */
export function FsNotices() {
  useNotificationListener();
  useEffect(() => {
    configureNotificationHandler({ showAlert: true, playSound: false, setBadge: false });
    follow(pushService.takeLastTapped());
    return pushService.onTapped((notice) => {
      // Otherwise the next mounting would follow the same notice again.
      pushService.takeLastTapped();
      follow(notice);
    });
  }, []);
  return null;
}
