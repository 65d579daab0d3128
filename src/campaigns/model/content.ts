import type { GetAllLiftTheLidsQuery } from '@/api/content/generated/liftTheLid';

/** The campaign's content document. Editors may leave any member out. */
export type LiftTheLid = Partial<GetAllLiftTheLidsQuery['allLiftTheLids'][number]>;

export const findReward = (content: LiftTheLid | undefined, key: string | null | undefined) =>
  content?.rewards?.find((reward) => reward?.key === key);

/** Matches the placeholder `{{key}}`. */
export const replaceKeyRegex = (key: string) => new RegExp(`\\{\\{\\s*${key}\\s*\\}\\}`, 'g');

/** Puts the first word on a line of its own. */
export const formatHeader = (header: string) => header.replace(' ', '\n');
