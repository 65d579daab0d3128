import { Text, VStack } from '@/vq-design-system/src';
import type { NotFoundKind } from '../model/people/contactSearch';

const HINTS = {
  person: 'Try searching by an email address instead.',
  'phone number': 'Try searching by a person or email instead.',
  email: 'Try searching by a phone number instead.',
};

export function NoSearchResults({ notFoundString }: { notFoundString: NotFoundKind }) {
  const kind = notFoundString || 'person';
  return (
    <VStack alignItems="center" space="2" py="4.5">
      <Text variant="headingXs" textAlign="center">
        Can't find the right {kind}?
      </Text>
      <Text variant="bodyS" color="secondary_2" textAlign="center">
        {HINTS[kind]}
      </Text>
    </VStack>
  );
}
