/*
 * Shows a won prize code with a copy button, and below it the campaign's description as rich text.
 * The text renderer creates the links itself, so the reward key can't be handed to them as a prop:
 * it travels through `RewardKeyContext` to `PrizeLink`, which logs it together with the address
 * when pressed.
 */
import type { PortableTextMarkComponentProps } from '@portabletext/react';
import { createContext, use } from 'react';
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { logFailure } from '@/core/logging/logFailure';
import { outsidePath } from '@/core/navigation/destination';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { useClipboard, VStack } from '@/universal-components';
import { blockStyles } from './blockStyles';
import { CopyField } from './CopyField';
import { Content } from './parts';

const RewardKeyContext = createContext<string | undefined>(undefined);

function PrizeLink({ text, value }: PortableTextMarkComponentProps) {
  const { logEvent } = useMParticleContext();
  const rewardKey = use(RewardKeyContext);
  const rewardUrl: string | undefined = value?.href;
  // A link without an address or a text is dropped whole, so it leaves no empty or dead link
  // behind.
  if (!rewardUrl || !text) return null;
  const log = () =>
    logEvent(CustomEventNames.LTLD_PRIZE_URL_CLICKED, EventTypes.Other, { rewardUrl, rewardKey });
  return (
    <LinkBase isInline isUnderlined color={Styles.color.white} to={outsidePath(rewardUrl)} onPress={log}>
      {text}
    </LinkBase>
  );
}

const Strong = Content.withConfig({ fontWeight: 'bold' });
const paragraphs = blockStyles({ normal: Content });
/**
 * Made once at module level: component types created during a render would be new each time, and
 * React would mount the text again.
 */
const serializers = {
  marks: {
    ...blockStyles({ strong: Strong, small: Content.withConfig({ fontSize: 'sm' }) }),
    link: PrizeLink,
  },
};

interface GameplayPrizeCodeProps {
  code: string | null | undefined;
  description?: unknown;
  /**
   * Goes only into the click event; without it the event is logged with an undefined key.
   */
  rewardKey?: string;
}

export function GameplayPrizeCode({ code, description, rewardKey }: GameplayPrizeCodeProps) {
  const { formatMessage } = useIntl();
  const { onCopy } = useClipboard();
  // Without a code nothing is drawn, the description included. The check has to come after the
  // hooks, which must run in the same order on each render.
  if (!code) return null;
  const heading = formatMessage({ id: 'ltldPrizeCodeHeader' });
  return (
    <VStack width="full" maxWidth="$80" space="2" alignItems="center">
      <Strong>{heading}</Strong>
      <CopyField
        label={heading}
        value={code}
        onCopy={() => onCopy(code).catch(logFailure('A prize code could not be copied', 'warn'))}
      />
      <RewardKeyContext value={rewardKey}>
        <SanityBlockRenderer
          content={description}
          blockContentOverrides={paragraphs}
          serializers={serializers}
        />
      </RewardKeyContext>
    </VStack>
  );
}
