import { useGetAllLiftTheLidsQuery } from '@/api/content/generated/liftTheLid.hooks';
import type { LiftTheLid } from './model/content';

/** The campaign's texts and pictures, once they have come. One answer serves every caller. */
export const useLiftTheLid = (): LiftTheLid | undefined =>
  useGetAllLiftTheLidsQuery({}).data?.allLiftTheLids[0];
