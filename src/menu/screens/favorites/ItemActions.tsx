/*
 * Draws the text buttons for editing and removing, shared by the favourite cards and the editor's
 * lines. It holds no state and just calls back.
 */
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import { HStack } from '@/universal-components';

/**
 * Made once at module level, since a component type created during rendering would be mounted anew
 * each time. The minimum height keeps the small button easy to touch.
 */
const TextButton = ActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  size: ActionButtonSizes.SMALL,
  minHeight: 44,
  px: '2',
  _text: { color: Styles.color.primary },
});

interface ItemActionsProps {
  /**
   * Hides Edit alone; Remove stays.
   */
  showEdit?: boolean;
  onEdit: () => void;
  onRemove: () => void;
}

export function ItemActions({ showEdit = true, onEdit, onRemove }: ItemActionsProps) {
  const { formatMessage } = useIntl();
  return (
    <HStack testID="item-actions" px="1" space="1">
      {showEdit && (
        <TextButton testID="edit-item-action" onPress={onEdit}>
          {formatMessage({ id: 'edit' })}
        </TextButton>
      )}
      <TextButton testID="remove-item-action" onPress={onRemove}>
        {formatMessage({ id: 'remove' })}
      </TextButton>
    </HStack>
  );
}
