import { Box } from '@/universal-components';

/** The margins around the forms. */
export const SignUpPanel = Box.withConfig({ px: '5', pt: '6', pb: '4' });
