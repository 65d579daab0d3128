import { WEB_APP_MODAL_CONTENT_MAX_WIDTH } from '@/core/constants/appConstants';
import { Header, Text, VStack } from '@/universal-components';

/** The column in which the payment screens stand. */
export const Page = VStack.withConfig({
  flexGrow: 1,
  width: 'full',
  maxWidth: WEB_APP_MODAL_CONTENT_MAX_WIDTH,
  alignSelf: 'center',
  p: '4',
  gap: '5',
});

/** Its buttons, at the foot of a short page. */
export const Actions = VStack.withConfig({ mt: 'auto', gap: '3' });

export const Section = VStack.withConfig({ gap: '2' });
export const SectionHeading = Text.withConfig({ fontWeight: 'bold' });
export const Heading = Header.withConfig({ variant: 'headerTwo', textAlign: 'center', m: '0' });
export const Info = Text.withConfig({ textAlign: 'center' });
