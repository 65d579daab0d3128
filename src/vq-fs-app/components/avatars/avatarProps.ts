/*
 * Sorts a contact's text into the kind of avatar it should have, and gives back the text to draw.
 */
import { getAliasType } from '../../p2p/model/people/aliasType';

export type AvatarKind = 'tel' | 'email' | 'userName' | 'name' | 'loading';

/** What is neither a name nor yet a whole phone number. */
const isUnfinished = (alias: string) => /[\d\s]/.test(alias) && !/[a-z@,.]/i.test(alias);

export function getAvatarProps(value: string | number, image?: string | null) {
  const text = String(value);
  const result = (type: AvatarKind, alias = text) => ({ alias, type, image });
  const { type } = getAliasType(text);
  if (type === 'phoneNumber') return result('tel');
  if (type === 'email') return result('email');
  if (text.startsWith('@')) return result('userName', text.slice(1));
  // `416 55` is still loading, while the letters in `Jo 2` make it a name.
  return result(isUnfinished(text) ? 'loading' : 'name');
}
