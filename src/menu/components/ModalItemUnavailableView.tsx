/*
 * Lays out the dialog for an item that the store doesn't sell: a text, a picture and the item's
 * name, above one or two buttons. Texts and handlers all come in as props, so it reads no context
 * of its own.
 */
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { AlertDialog, Header, Text, VStack } from '@/universal-components';

interface ModalItemUnavailableViewProps {
  header: string;
  body: string;
  image: ContentImage;
  imageAlt: string;
  unavailableItemName: string;
  continueBtnText: string;
  selectNewBtnText: string;
  /**
   * Leaving it out shows the second button.
   */
  hideSelectNewBtn?: boolean;
  /**
   * Runs for the first button and also when the dialog is dismissed, so both have the same effect.
   */
  handleContinue: () => void;
  handleChangeStore: () => void;
}

/**
 * The dialog is open for as long as it is rendered, so the parent closes it by no longer rendering
 * it. A press on the overlay doesn't close it, which makes the guest choose an action.
 */
export const ModalItemUnavailableView = (props: ModalItemUnavailableViewProps) => (
  <Dialog
    showDialog
    closeOnOverlayClick={false}
    onDismiss={props.handleContinue}
    modalAppearanceEventMessage="Static menu item unavailable"
    testID="item-unavailable-static-menu"
    heading={props.header}
    actions={
      <VStack width="full" space="$2">
        <ActionButton fullWidth onPress={props.handleContinue}>
          {props.continueBtnText}
        </ActionButton>
        {!props.hideSelectNewBtn && (
          <ActionButton fullWidth variant={ActionButtonVariants.INVERSE} onPress={props.handleChangeStore}>
            {props.selectNewBtnText}
          </ActionButton>
        )}
      </VStack>
    }
  >
    <AlertDialog.Body>
      <VStack alignItems="center" space="$3">
        <Text textAlign="center">{props.body}</Text>
        <Picture image={props.image} alt={props.imageAlt} width={120} height={120} objectFitContain />
        <Header variant="headerThree" textAlign="center" textTransform="uppercase">
          {props.unavailableItemName}
        </Header>
      </VStack>
    </AlertDialog.Body>
  </Dialog>
);
