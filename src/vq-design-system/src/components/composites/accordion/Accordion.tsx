import {
  Children,
  type ComponentProps,
  type ComponentType,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useState,
} from 'react';
import { View, type ViewStyle } from 'react-native';
import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useControllableState } from '@/kit/useControllableState';
import { kit } from '../../../kit';
import { AnimatedView } from '../../primitives/layout/animated';
import { Box } from '../../primitives/layout/Box';
import { AccordionContent } from './AccordionContent';
import { AccordionHeader } from './AccordionHeader';

type AccordionProps = ComponentProps<typeof Box> & {
  /** Given by an owner who decides whether the section is open. */
  expanded?: boolean;
  /** Called with the state that the guest asks for. */
  onChange?: (isOpen: boolean) => void;
};

const pick = <Props,>(children: ReactNode, type: ComponentType<Props>) =>
  Children.toArray(children).filter(
    (child): child is ReactElement<Props> => isValidElement(child) && child.type === type,
  );

/** A header that opens and closes the section under it. */
export function Accordion({ expanded, onChange, testID = 'accordion', children, ...props }: AccordionProps) {
  const { regular: duration } = kit.useTheme().animations.durations;
  const [isOpen, setIsOpen] = useControllableState({
    value: expanded,
    defaultValue: false,
    handleValueChange: onChange,
  });
  const [contentHeight, setContentHeight] = useState(0);
  const section = useAnimatedStyle(() => {
    // Without a height the content takes the room that it needs, and can be measured.
    if (isOpen && contentHeight === 0) return {};
    return { height: withTiming(isOpen ? contentHeight : 0, { duration }) };
  });

  // In a browser this keeps the tab key out of a closed section. Phones ignore these styles.
  const reachable = {
    visibility: isOpen ? 'visible' : 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: `${duration}ms`,
  } as ViewStyle;

  return (
    <Box {...props} testID={testID}>
      {pick(children, AccordionHeader).map((header) =>
        cloneElement(header, { toggleContentHandler: () => setIsOpen(!isOpen), isExpanded: isOpen }),
      )}
      <View style={reachable} aria-hidden={!isOpen}>
        <AnimatedView style={[{ overflow: 'hidden' }, section]}>
          {pick(children, AccordionContent).map((content) =>
            cloneElement(content, {
              onLayout: ({ nativeEvent }) => setContentHeight(nativeEvent.layout.height),
            }),
          )}
        </AnimatedView>
      </View>
    </Box>
  );
}

Accordion.Header = AccordionHeader;
Accordion.Content = AccordionContent;
