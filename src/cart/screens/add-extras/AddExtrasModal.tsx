/*
 * Shows the menu's add-on sections with the quantities that the cart holds, and writes each change
 * straight back to the cart. No selection is kept here: the map passed to AddExtras is rebuilt
 * from the cart lines on every render, so a new quantity shows once the cart has it. The button at
 * the bottom therefore only navigates to the cart's main route and has nothing to save.
 */
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useFeatureMenuAddOn } from '@/menu/hooks/useFeatureMenu';
import ActionButton from '@/ui/buttons/ActionButton';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Box, Center, Text } from '@/universal-components';
import { AddExtras, type AddOnSelections } from './AddExtras';
import { useExtras } from './useExtras';

/** Each choice goes into the cart at once. */
export function AddExtrasModal() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { sections, loading } = useFeatureMenuAddOn();
  const { findExtra, setExtraQuantity } = useExtras();

  // Options without a line in the cart are dropped by the inner flatMap. An option with _key "a"
  // and a line of quantity 2 gives { a: { quantity: 2, sectionId, data } }. The keys must differ
  // across sections, as a repeated _key would overwrite the earlier entry.
  const addOnSelections: AddOnSelections = Object.fromEntries(
    sections.flatMap(({ _id: sectionId, options }) =>
      options.flatMap(({ _key, option: data }) => {
        const line = findExtra(data);
        return line ? [[_key, { quantity: line.quantity, sectionId, data }]] : [];
      }),
    ),
  );

  return (
    <>
      {sections.length > 0 ? (
        <AddExtras
          addOnSelections={addOnSelections}
          addOns={sections}
          updateQuantityForitem={({ option }, quantity) => setExtraQuantity(option, quantity)}
        />
      ) : (
        <Center flex={1} px="6">
          {loading ? (
            <LoadingAnimation />
          ) : (
            <Text textAlign="center" variant="copyOne">
              {formatMessage({ id: 'noExtrasNow' })}
            </Text>
          )}
        </Center>
      )}
      <Box borderColor="token.border-color-default" borderTopWidth={1} px="4" py="3">
        <ActionButton fullWidth onPress={() => navigate(routes.cartMain)} testID="add-extras-done">
          {formatMessage({ id: 'done' })}
        </ActionButton>
      </Box>
    </>
  );
}
