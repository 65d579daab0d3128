import { BaseScreen, type BaseScreenProps } from '../../components/screen/BaseScreen';

/** The frame of the profile's and the security screens: a way back, and nothing to close. */
export const SettingsScreen = (props: BaseScreenProps) => (
  <BaseScreen variant="standard" shadow="1" paddingX="4" rightSlotDefaultClose={false} {...props} />
);
