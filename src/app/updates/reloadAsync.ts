import { LaunchDarklyHelper } from '@/core/flags/client/launchDarklyHelper';
import { updateService } from '@/platform/updates/updateService';

/** Always restart this way: the flag service's connection has to be closed first. */
export async function reloadAsync() {
  await LaunchDarklyHelper.getInstance().launchDarkly?.close();
  await updateService.reloadAsync();
}
