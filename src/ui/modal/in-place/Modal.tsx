import { Box } from '@/universal-components';
import type { ModalProps } from '../Modal';

/** A modal's content on a screen of its own, which brings the way back. */
export const Modal = ({ showFixedHeader = false, header, children, footer }: InPlaceModalProps) => (
  <Box flexGrow={1}>
    {showFixedHeader && header}
    {children}
    {footer}
  </Box>
);

type InPlaceModalProps = ModalProps & { showFixedHeader?: boolean };
