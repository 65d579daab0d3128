import {
  type ComponentProps,
  type ComponentType,
  memo,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
} from 'react';
import { useRoute } from '@/core/navigation/useRoute';
import { nullNoop } from '@/core/utils/noop';
import { Box, designTokens, HStack } from '@/universal-components';
import { FIXED_STICKY_FOOTER_HEIGHT, MobileFooterContext } from '../mobileFooterContext';

/** Makes a component that draws nothing where it stands, and shows the given one in the footer instead. */
export function portalToFooter<Props extends object>(Component: ComponentType<Props>) {
  // One prop with all of them, so that the effect runs only when one has changed.
  function Publisher({ footerProps }: { footerProps: Props }) {
    const { __setFooterComponent: setFooter } = useContext(MobileFooterContext);
    const { pathname } = useRoute();
    const publish = useEffectEvent((props: Props) => setFooter(<Component {...props} />, pathname));
    useEffect(() => publish(footerProps), [footerProps]);
    useEffect(() => () => setFooter(null), [setFooter]);
    return null;
  }
  const PortalToFooter = (props: Props) => <Publisher footerProps={props} />;
  return memo(PortalToFooter);
}

export const StickyBoxChild = Box.withConfig({ alignItems: 'center', justifyContent: 'center' });

interface FooterProps {
  /** `spaces` is the element's share of the width. */
  elements: readonly { element: ReactNode; spaces?: number }[];
  padding?: ComponentProps<typeof HStack>['padding'];
  boxProps?: ComponentProps<typeof HStack>;
}

export const DialogFooter = ({ elements, padding, boxProps }: FooterProps) => (
  <HStack
    testID="sticky-footer-banner"
    width="full"
    minHeight={FIXED_STICKY_FOOTER_HEIGHT}
    padding={padding}
    bg={designTokens['background-pattern']}
    {...boxProps}
  >
    {elements.map(({ element, spaces = 1 }, index) => (
      <StickyBoxChild key={index} flex={spaces} mr={index < elements.length - 1 ? '4' : '0'}>
        {element}
      </StickyBoxChild>
    ))}
  </HStack>
);

export const StickyFooter = portalToFooter(DialogFooter);

/** Shows nothing at the bottom of the screen, not even the usual footer. */
export const HiddenFooter = portalToFooter(nullNoop);
