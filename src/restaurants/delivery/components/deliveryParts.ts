import { Header, VStack } from '@/universal-components';

export const Title = Header.withConfig({ variant: 'headerOne', textAlign: 'center' });

/** A view of the flow: it fills the height, so that its buttons stand at the bottom. */
export const Page = VStack.withConfig({ flexGrow: 1, space: '4', px: '4', pt: '5', pb: '4' });

export const ButtonBlock = VStack.withConfig({
  space: '3',
  width: { base: 'full', md: '1/2' },
  alignSelf: 'center',
});
