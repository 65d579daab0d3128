/*
 * Tells the guest that a search found nobody, with a title and hint that suit what was typed.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import type { NotFoundKind } from '../model/people/contactSearch';

export function NoSearchResults({ notFoundString }: { notFoundString: NotFoundKind }) {
  // 'phone number' is shortened to its copy key and an empty kind becomes 'person'; other kinds
  // are used as keys unchanged.
  const kind = notFoundString === 'phone number' ? 'phone' : notFoundString || 'person';
  const { title, hint } = getCopy().p2pPeople.notFound[kind];
  return (
    <VStack alignItems="center" space="2" py="4.5">
      <Text variant="headingXs" textAlign="center">
        {title}
      </Text>
      <Text variant="bodyS" color="secondary_2" textAlign="center">
        {hint}
      </Text>
    </VStack>
  );
}
