import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useAppDependencies } from '../../container/appContext';
import type { EventLogger } from '../../container/appServices';

type Fields = Record<string, unknown>;

interface PressEventProps {
  /** The method of the app's logger that a press calls. */
  eventType?: Exclude<keyof EventLogger, 'resetIdentity'>;
  eventMetaData?: Fields;
}

interface PressableProps {
  onPress?: ((event: GestureResponderEvent) => void) | null;
}

/** Makes a pressable component log each press before it acts on it. */
export function withPressEvents<Props extends PressableProps>(Pressable: ComponentType<Props>) {
  function WithPressEvents(props: Props & PressEventProps) {
    const { logger } = useAppDependencies();
    const { eventType, eventMetaData = {}, onPress } = props;

    const logAndPress = (event: GestureResponderEvent) => {
      if (eventType) logger[eventType](eventMetaData);
      onPress?.(event);
    };
    return <Pressable {...props} onPress={logAndPress} />;
  }
  WithPressEvents.displayName = `withPressEvents(${Pressable.displayName || 'Component'})`;
  return WithPressEvents;
}
