import type { PropsWithChildren, ReactNode } from 'react';
import { Box, Icons, Text, VStack } from '@/vq-design-system/src';
import type { IconName } from '../controls/PressableIcon';

const TONES = {
  success: { icon: 'Check', ink: 'success', ground: 'interface.justGreen.8' },
  pending: { icon: 'Time', ink: 'interface.warmYellow.900', ground: 'interface.warmYellow.24' },
  failure: { icon: 'Error', ink: 'error', ground: 'interface.cautionRed.8' },
  neutral: { icon: 'Info', ink: 'secondary', ground: 'interface.coffeeBrown.8' },
} as const;

type Tone = keyof typeof TONES;

function OutcomeMark({ tone, icon }: { tone: Tone; icon?: IconName }) {
  const { ink, ground } = TONES[tone];
  const Icon = Icons[icon ?? TONES[tone].icon];
  const disc = { borderRadius: 'full', alignItems: 'center', justifyContent: 'center' } as const;
  return (
    <Box {...disc} width={120} height={120} backgroundColor={ground}>
      <Box {...disc} width={88} height={88} backgroundColor="surface_2">
        <Icon color={ink} style={{ transform: [{ scale: 1.75 }] }} />
      </Box>
    </Box>
  );
}

interface OutcomeProps extends PropsWithChildren {
  tone?: Tone;
  /** In place of the tone's own icon. */
  icon?: IconName;
  /** In place of the icon and its disc. */
  picture?: ReactNode;
  title: string;
  message?: ReactNode;
  testID?: string;
}

/** A picture over a few words, in the middle of a screen or a sheet. Its children stand under them at full width. */
export const Outcome = ({
  tone = 'success',
  icon,
  picture,
  title,
  message,
  testID,
  children,
}: OutcomeProps) => (
  <VStack flexGrow={1} justifyContent="center" space="4.5" py="4" testID={testID}>
    <Box alignItems="center">{picture ?? <OutcomeMark tone={tone} icon={icon} />}</Box>
    <VStack space="2" px="2" accessibilityLiveRegion="polite">
      <Text variant="headingL" textAlign="center" accessibilityRole="header">
        {title}
      </Text>
      {message ? (
        <Text color="secondary_1" textAlign="center">
          {message}
        </Text>
      ) : null}
    </VStack>
    {children}
  </VStack>
);
