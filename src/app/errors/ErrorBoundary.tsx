/*
 * Catches what is thrown while its children draw, logs it and shows an error page in their place.
 * The class does the catching, which React offers through class components, and the exported
 * function around it owns the key. A caught error switches the class to the error page, which
 * listens for tab presses. A press raises the counter, the new key discards the class with its
 * state, and the children mount afresh.
 */
import { NavigationContext } from '@react-navigation/native';
import {
  Component,
  type ErrorInfo,
  type PropsWithChildren,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { addEventListener } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { useLocalization } from '@/core/locale/localizationContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useInsets } from '@/kit/device/useInsets';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { EverydayIcons } from '@/vq-design-system/src/components/icons/everydayIcons';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Pressable } from '@/vq-design-system/src/components/primitives/pressable/Pressable';
import { describeThrown } from './describeThrown';

interface BoundaryProps extends PropsWithChildren {
  handleCaught: (thrown: unknown, info: ErrorInfo) => void;
  errorScreen: ReactNode;
}

class ErrorBoundaryClass extends Component<BoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  /**
   * React calls this while rendering, so the error page can be drawn at once. Logging is a side
   * effect and waits for componentDidCatch, which runs at the commit.
   */
  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(thrown: unknown, info: ErrorInfo) {
    this.props.handleCaught(thrown, info);
  }

  override render() {
    return this.state.hasError ? this.props.errorScreen : this.props.children;
  }
}

const report = (thrown: unknown, info: ErrorInfo) => defaultLogger.error(describeThrown(thrown, info));

/** The failed screen's header is gone, and with it the way back. */
function BackButton() {
  const { getLocalizedStringById } = useLocalization();
  const { top } = useInsets();
  // Read from the context because useNavigation throws outside a navigator. Here the value is
  // merely undefined there, and no button is drawn.
  const navigation = use(NavigationContext);
  return (
    navigation?.canGoBack() && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={getLocalizedStringById('back')}
        onPress={() => navigation.goBack()}
        position="absolute"
        top={`${top}px`}
        left="0"
        p="3"
        testID="back-button"
      >
        <EverydayIcons.ArrowLeft />
      </Pressable>
    )
  );
}

/** A press on any tab, also on the open one, draws the screen anew. The first page of a tab has no other way out. */
function ErrorPage({ onRetry }: { onRetry: () => void }) {
  const { getLocalizedStringById } = useLocalization();
  // The effect subscribes once, yet has to call the newest onRetry, as ErrorBoundary makes a new
  // closure over tries at each render.
  const retry = useEffectEvent(onRetry);
  useEffect(() => addEventListener(EventName.BOTTOM_TAB_PRESSED, () => retry()), []);
  return (
    <VStack flex={1} justifyContent="center" bg="surface_1" testID="screen-error">
      <BackButton />
      <EmptyState
        heading={getLocalizedStringById('errorBoundaryHeading')}
        subheading={getLocalizedStringById('errorBoundarySubheading')}
      />
    </VStack>
  );
}

/** Keeps the failure of one screen to that screen. */
export function ErrorBoundary({ children }: PropsWithChildren) {
  // Children that throw again after a retry are caught by the new boundary: key 0 gives way to 1,
  // then to 2, with a report each time.
  const [tries, setTries] = useState(0);
  return (
    <ErrorBoundaryClass
      key={tries}
      handleCaught={report}
      errorScreen={<ErrorPage onRetry={() => setTries(tries + 1)} />}
    >
      {children}
    </ErrorBoundaryClass>
  );
}
