import { LaunchDarklyHelper } from '@/core/flags/client/launchDarklyHelper';
import { updateService } from '@/platform/updates/updateService';

/** The one way to restart into a downloaded update. */
export async function reloadAsync() {
  await LaunchDarklyHelper.getInstance().launchDarkly?.close();
  await updateService.reloadAsync();
}
