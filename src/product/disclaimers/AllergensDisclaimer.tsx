/*
 * Writes the allergens of a product as one translated sentence with the names in bold, and draws
 * nothing if there are none.
 */
import { useIntl } from 'react-intl';
import type { AllergenGroup } from '@/menu/model/nutrition/allergens';
import { Text } from '@/universal-components';
import { getAllergenSentence } from '../model/facts/allergenSentence';

export function AllergensDisclaimer({ allergenGroups = [] }: { allergenGroups?: readonly AllergenGroup[] }) {
  const { formatMessage } = useIntl();
  if (allergenGroups.length === 0) return null;
  const { id, names } = getAllergenSentence(allergenGroups);
  // Each text keeps its placeholder's name, so that `formatMessage` finds the bold element for it.
  // The key is needed because the formatted sentence becomes a list of nodes.
  const values = Object.entries(names).map(([placeholder, text]) => [
    placeholder,
    <Text key={placeholder} variant="copyTwo" bold>
      {text}
    </Text>,
  ]);
  return (
    <Text testID="allergens-disclaimer" variant="copyTwo" fontSize="xs" mb="2">
      {formatMessage({ id }, Object.fromEntries(values))}
    </Text>
  );
}
