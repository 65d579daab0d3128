import { ExitButton } from '../header/ExitButton';
import { BaseScreen, type BaseScreenProps } from './BaseScreen';

/** The shell of the ordering screens, with a way out to the home screen. */
export const OrderBaseScreen = (props: Partial<BaseScreenProps>) => (
  <BaseScreen
    variant="standard"
    title=""
    noScrollView
    primaryRightSlot={<ExitButton />}
    innerContentProps={{ backgroundColor: 'surface_2' }}
    {...props}
  />
);
