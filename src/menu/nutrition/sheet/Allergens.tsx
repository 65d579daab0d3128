/*
 * Lists an item's allergens, one line for each group, with the group's wording in bold and the
 * names in normal weight.
 */
import { useIntl } from 'react-intl';
import { capitalize } from '@/core/utils/general';
import { Text, VStack } from '@/vq-design-system/src';
import { type AllergenGroup, allergenIncludesToIntlId } from '../../model/nutrition/allergens';

interface AllergensProps {
  allergenGroups?: readonly AllergenGroup[];
  variant?: 'bodyS' | 'bodyXs';
}

export function Allergens({ allergenGroups = [], variant = 'bodyS' }: AllergensProps) {
  const { formatMessage } = useIntl();
  // Leaves early so that an empty list does not leave the stack's top padding behind.
  if (allergenGroups.length === 0) return null;
  return (
    <VStack testID="allergens" space="1" pt="2">
      {allergenGroups.map(({ allergenIncludes, allergenNames }) => {
        // A group whose kind has no message is left out, and the others still show.
        const id = allergenIncludesToIntlId(allergenIncludes);
        if (!id) return null;
        // Passed into the message as an element, so the translation decides where the names stand.
        // The key is needed because `formatMessage` then returns a list of parts.
        const allergens = (
          <Text key="names" variant={variant} fontWeight="normal">
            {allergenNames.map(capitalize).join(', ')}
          </Text>
        );
        return (
          <Text key={id} variant={variant} fontWeight="bold">
            {formatMessage({ id }, { allergens })}
          </Text>
        );
      })}
    </VStack>
  );
}
