type Step = 'startUp' | 'postSignIn' | 'logout';

export interface RunningStep {
  /** False once another step has started or the guest has left. Check it after each wait, and stop if it is false. */
  isCurrent(): boolean;
  end(): void;
}

/** Only one of the steps that move the guest between signed in and signed out runs at a time. */
export class SessionSteps {
  running: Step | undefined;
  private count = 0;

  begin(step: Step): RunningStep {
    this.running = step;
    this.count += 1;
    const own = this.count;
    const isCurrent = () => this.count === own;
    return {
      isCurrent,
      end: () => {
        if (isCurrent()) this.running = undefined;
      },
    };
  }

  cancel() {
    this.running = undefined;
    this.count += 1;
  }
}
