/*
 * Turns plain options into the slots of `TitleBar`: an arrow on the left and up to two icons on
 * the right. Each button falls back to its own navigation when it gets no handler, and the title,
 * colour and shadow pass straight through.
 */
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { PressableIcon } from '../controls/PressableIcon';
import { getTestID } from '../getTestID';
import { TitleBar, type TitleBarProps } from './TitleBar';

/** Each member is the name of its icon. */
export const RightIconEnum = { Help: 'Help', Share: 'Upload', Close: 'Close', Setting: 'Settings' } as const;
export type RightIconEnum = (typeof RightIconEnum)[keyof typeof RightIconEnum];

/**
 * Keyed by icon name, not by member name: `RightIconEnum.Share` is 'Upload', which finds
 * 'share-button'. The `Record` type makes a new icon without a test ID a compile error.
 */
const TEST_IDS: Record<RightIconEnum, string> = {
  Help: 'chatbot-button',
  Upload: 'share-button',
  Close: 'close-button',
  Settings: 'settings-button',
};

interface HeaderProps extends Pick<TitleBarProps, 'title' | 'backgroundColor' | 'shadow'> {
  /** Without it the arrow goes back one screen. */
  navigateBack?: () => void;
  isLeftIconVisible?: boolean;
  rightIconType?: RightIconEnum;
  /** Without it a help icon opens the support chat. */
  onRightIconPress?: () => void;
  rightSecondIconType?: RightIconEnum;
  onRightSecondIconPress?: () => void;
}

function RightIcon({ type, onPress }: { type: RightIconEnum; onPress?: () => void }) {
  const navigation = useFsNavigation();
  // Help alone has a fallback. Another icon without `onPress` is still drawn, but is handed no
  // handler.
  const byDefault = type === RightIconEnum.Help ? () => navigation.navigate('Chatbot') : undefined;
  return <PressableIcon variant={type} testID={getTestID(TEST_IDS[type])} onPress={onPress ?? byDefault} />;
}

/**
 * A given `onPress` replaces going back altogether, so it has to leave the screen itself if that
 * is wanted.
 */
export function BackArrow({ onPress }: { onPress?: () => void }) {
  const navigation = useFsNavigation();
  return (
    <PressableIcon
      variant="ArrowLeft"
      testID={getTestID('back-button')}
      onPress={onPress ?? (() => navigation.goBack())}
    />
  );
}

/**
 * The second icon has no effect on the first: each slot stays empty until its own icon type is
 * set.
 */
export const Header = ({
  navigateBack,
  isLeftIconVisible = true,
  rightIconType,
  onRightIconPress,
  rightSecondIconType,
  onRightSecondIconPress,
  ...bar
}: HeaderProps) => (
  <TitleBar
    {...bar}
    leftSlot={isLeftIconVisible && <BackArrow onPress={navigateBack} />}
    primaryRightSlot={rightIconType && <RightIcon type={rightIconType} onPress={onRightIconPress} />}
    secondaryRightSlot={
      rightSecondIconType && <RightIcon type={rightSecondIconType} onPress={onRightSecondIconPress} />
    }
  />
);
