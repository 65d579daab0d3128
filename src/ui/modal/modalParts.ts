import { Box, makeUclComponent, NbModal } from '@/universal-components';

/** A box for what a modal's body holds; callers style it. */
export const ModalContent = Box.withConfig({});

const level = { 'aria-level': 2 };

/** The room at its sides is for the modal's close button. */
export const ModalHeading = makeUclComponent(NbModal.Header).withConfig({
  ...level,
  pt: '4',
  pb: '4',
  px: '12',
  textAlign: 'center',
  fontFamily: 'heading',
  fontWeight: 'bold',
  fontSize: 'md',
  color: 'token.text-default',
});
