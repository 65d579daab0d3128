/*
 * Shows the smaller controls, with handlers that imitate slow work, a failure and a change of
 * language. The inner IntlContext stands in for Frame's around the LocaleSwitcher alone.
 */
import { IntlContext } from '@/core/locale/intlContext';
import { pause } from '@/core/utils/general';
import noop from '@/core/utils/noop';
import { Example } from '@/universal-components/gallery/Example';
import { BusyButton } from '../controls/BusyButton';
import { LoadingAnimation } from '../controls/LoadingAnimation';
import { LocaleSwitcher } from '../controls/LocaleSwitcher';
import { RoundUpCard } from '../controls/RoundUpCard';
import UnstyledButton from '../controls/UnstyledButton';
import { Frame } from './Frame';

const codes = ['en-CA', 'fr-CA', 'en-US'];
/**
 * Choosing a locale has no effect, as the setter does nothing. The codes include two languages
 * within one region and one language in two regions.
 */
const locales = { supportedLocales: codes.map((code) => ({ code })), setCurrentLocale: noop };

const wait = () => pause(2000);
/**
 * Rejects after the same pause as wait, so the two busy buttons differ in their outcome and not in
 * their time.
 */
const fail = () => wait().then(() => Promise.reject(new Error('The kitchen is closed')));

/**
 * The look is bound once, outside the component, so the type of Plain stays the same between draws
 * and React doesn't mount it anew.
 */
const Plain = UnstyledButton.withConfig({ bg: 'coffeeBrown', p: '4', rounded: 'lg' });

export const ControlExamples = () => (
  <Frame>
    <Example title="Busy button">
      <BusyButton variant="primary" onPress={wait}>
        Redeem
      </BusyButton>
      <BusyButton variant="primary" onPress={fail}>
        Redeem, in vain
      </BusyButton>
    </Example>
    <Example title="Unstyled button">
      <UnstyledButton>As it comes</UnstyledButton>
      <Plain _text={{ color: 'white' }}>With a look of its own</Plain>
    </Example>
    <Example title="Languages and regions">
      <IntlContext value={locales as never}>
        <LocaleSwitcher />
      </IntlContext>
    </Example>
    <Example title="Card of the round-up programme">
      <RoundUpCard />
    </Example>
    <Example title="Loading" isRow>
      <LoadingAnimation />
    </Example>
  </Frame>
);
