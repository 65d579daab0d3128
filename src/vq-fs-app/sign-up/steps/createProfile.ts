import { accepted, statusOf } from '../../api/answers';
import { postCreateProfile } from '../../api/customer/profile';
import { getLanguage } from '../../copy/copy';

/** A profile that is there already, as after an answer that got lost, is as good as a new one. */
export async function createProfile() {
  try {
    await accepted(postCreateProfile({ language: getLanguage() }));
  } catch (error) {
    if (statusOf(error) !== 409) throw error;
  }
}
