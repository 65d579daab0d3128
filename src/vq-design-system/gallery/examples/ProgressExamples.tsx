/*
 * Shows the spinner in its three states and the progress circle at each of its steps. Most samples
 * are fixed by their props; Switched alone keeps state, so that the passage from one spinner state
 * to another can be watched. STATES and the colours are shared by the fixed spinners and the
 * switched one.
 */
import { useState } from 'react';
import { Button } from '../../src/components/primitives/button/Button';
import { ProgressCircle } from '../../src/components/primitives/progress-circle/ProgressCircle';
import { Spinner } from '../../src/components/primitives/spinner/Spinner';
import type { SpinnerState } from '../../src/components/primitives/spinner/spinnerStates';
import { Text } from '../../src/components/primitives/text/Text';
import { Example } from '../Example';

const STATES = ['loading', 'success', 'fail'] as const;
const colors = { loadingColor: 'secondary', successColor: 'success', failColor: 'error' };

/**
 * A button sets the state, the same Spinner instance gets it as a new prop, and what it reports
 * through onAnimationFinished is written below. That text isn't cleared on a press, so it shows
 * the last report until the next one arrives.
 */
function Switched() {
  const [state, setState] = useState<SpinnerState>('loading');
  const [finished, setFinished] = useState('');
  return (
    <>
      <Spinner {...colors} spinnerState={state} width={96} onAnimationFinished={setFinished} />
      {STATES.map((next) => (
        <Button key={next} variant="secondary" size="small" onPress={() => setState(next)}>
          {next}
        </Button>
      ))}
      <Text variant="bodyS">{`Finished: ${finished}`}</Text>
    </>
  );
}

/**
 * The spinners are drawn at a width of 64px and then at their default size. The two lists may use
 * the same keys because each array has its own key scope. The circles run from 0 to 5, six for
 * five steps, so both the empty and the full one are seen.
 */
export const ProgressExamples = () => (
  <>
    <Example title="Spinner: loading, success, fail" isRow>
      {STATES.map((state) => (
        <Spinner key={state} {...colors} spinnerState={state} width="64px" />
      ))}
      {STATES.map((state) => (
        <Spinner key={state} {...colors} spinnerState={state} />
      ))}
    </Example>
    <Example title="Spinner, switched" isRow>
      <Switched />
    </Example>
    <Example title="Progress circle, 5 steps" isRow>
      {[0, 1, 2, 3, 4, 5].map((step) => (
        <ProgressCircle key={step} steps={5} currentStep={step} size="5.5" />
      ))}
    </Example>
    <Example title="Smallest and large" isRow>
      <ProgressCircle steps={3} currentStep={1} />
      <ProgressCircle steps={3} currentStep={2} size={96} strokeWidth={10} progressColor="success" />
    </Example>
  </>
);
