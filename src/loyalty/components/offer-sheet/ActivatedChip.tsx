/*
 * Labels an offer or challenge as activated or completed, with a matching icon.
 */
import { useIntl } from 'react-intl';
import { Chip } from '@/vq-design-system/src';

const green = { color: 'interface.justGreen.900' };

interface ActivatedChipProps {
  isCompleted?: boolean;
  /** Two texts, because the French word for "activated" differs for offers and challenges. */
  messageId?: 'activated' | 'challengeActivated';
  testID?: string;
}

/**
 * Completion takes precedence: with `isCompleted` set, both text and icon change and `messageId`
 * has no effect. Callers decide whether to show the chip at all.
 */
export function ActivatedChip({ isCompleted = false, messageId = 'activated', testID }: ActivatedChipProps) {
  const { formatMessage } = useIntl();
  return (
    <Chip
      testID={testID}
      alignSelf="flex-start"
      rightIcon={isCompleted ? 'CircleCheck' : 'Activated'}
      backgroundColor="interface.justGreen.8"
      px="3"
      py="1"
      _text={green}
      _icon={green}
    >
      {formatMessage({ id: isCompleted ? 'completed' : messageId })}
    </Chip>
  );
}
