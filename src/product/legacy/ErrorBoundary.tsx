/*
 * Catches errors thrown while its children are drawn, logs them and shows a message in their
 * place. React first calls `getDerivedStateFromError`, which switches to the message, and then
 * `componentDidCatch`, which logs and adds the component stack. Outside production the details are
 * shown as well.
 */
import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { FormattedMessage } from 'react-intl';
import { isProduction } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { Box, Header, Text } from '@/universal-components';

interface State {
  /**
   * Nothing here clears it: the message stays until the boundary is mounted anew, for instance
   * under another key.
   */
  error?: Error;
  info?: ErrorInfo;
}

/** Keeps a product that fails to draw from taking the rest of the wizard with it. */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = {};

  /**
   * Runs during rendering, so it must have no side effects; logging waits for `componentDidCatch`.
   */
  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override componentDidCatch(error: Error, info: ErrorInfo) {
    defaultLogger.error({ message: error.message, error });
    // Merged into the state, so `error` stays. Until this second draw, the error's own stack
    // stands in for the component stack.
    this.setState({ info });
  }

  override render() {
    const { error, info } = this.state;
    if (!error) return this.props.children;
    return (
      <Box alignItems="center" py="4">
        <Header variant="headerTwo" textAlign="center">
          <FormattedMessage id="somethingWrong" />
        </Header>
        <Text variant="copyOne" textAlign="center">
          <FormattedMessage id="productViewFailed" />
        </Text>
        {!isProduction && (
          <Text variant="copyTwo" textAlign="center" mt="4">
            <Header variant="headerFour">{error.message}</Header>
            {info?.componentStack ?? error.stack}
          </Text>
        )}
      </Box>
    );
  }
}
