// biome-ignore-all lint/correctness/noComponentHookFactories: a kit is made once for each component set, when its module loads
import { createContext, type ReactNode, type Ref, use, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  type HostInstance,
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  Text as NativeText,
  type TextProps as NativeTextProps,
  StyleSheet,
} from 'react-native';
import { accessibleProps } from './device/accessibleProps';
import { announced } from './device/announced';
import { isFocusVisible, linkProps, pressedBySpace } from './device/keyboard';
import { TouchMargin, useTouchMargin } from './device/TouchMargin';
import { type KitCore, type Styled, useKit, useResolvedProps } from './kitCore';
import { pressProps } from './press';
import { type FontChoice, resolveProps, type States, type Style } from './resolve/resolveProps';
import type { LookProps } from './theme/theme';

export type TextProps = Styled<NativeTextProps> & {
  ref?: Ref<HostInstance>;
  /** The number of lines after which the text is cut. */
  noOfLines?: number;
  /** Cuts the text after its first line. */
  isTruncated?: boolean;
};

/**
 * Only elements and arrays can hold nested text. A plain string or number needs no font context
 * around it.
 */
const holdsElements = (children: ReactNode) => typeof children === 'object' && children !== null;

const SMALLEST_HEADLINE = 24;
const LARGEST_GROWN_HEADLINE = 36;

/** How far the phone's text setting may enlarge a text. Headlines are limited, or their words wouldn't fit a line. */
function growthLimit(fontSize = 0) {
  // Size 24 may grow by 36 / 24 = 1.5 and size 30 by 1.2. From 36 up the factor stays at 1, so a
  // headline is never made smaller than designed. Smaller texts, and those without a size of their
  // own, get no limit here.
  return fontSize < SMALLEST_HEADLINE ? undefined : Math.max(1, LARGEST_GROWN_HEADLINE / fontSize);
}

/** Creates a kit's text component. Text nested in text inherits font, size and colour, unless it has a variant. */
export function createText(core: KitCore, name: string, beneath?: LookProps) {
  // Each call makes its own context, so text inherits only from text made by the same call.
  const FontContext = createContext<FontChoice | undefined>(undefined);

  function Text(props: TextProps) {
    const outerFont = use(FontContext);
    // A font from the context means that this text lies within another. A variant opts out of
    // inheriting and is resolved like an outermost text.
    const isSpan = outerFont && !props.variant;
    const { style, rest, font } = useResolvedProps(
      core,
      isSpan ? '' : name,
      isSpan ? { ...outerFont, ...props } : props,
    );
    // These two are the kit's own props. They are taken out here and reach the native text as
    // numberOfLines.
    const { noOfLines, isTruncated, ...given } = accessibleProps(rest) as Partial<TextProps>;
    // Later spreads win. What lies beneath is a mere default, the given props may replace the line
    // count and growth limit, and the press props and resolved style come last.
    const text = (
      <NativeText
        {...beneath}
        {...(props.onPress && linkProps(props.onPress))}
        numberOfLines={isTruncated ? 1 : noOfLines}
        maxFontSizeMultiplier={growthLimit(StyleSheet.flatten(style)?.fontSize)}
        {...(given as NativeTextProps)}
        {...(props.onPress && pressProps(props))}
        style={style}
      />
    );
    return announced(
      props,
      holdsElements(props.children) ? <FontContext value={font}>{text}</FontContext> : text,
    );
  }
  return Text;
}

export type PressableProps = Omit<Styled<NativePressableProps>, 'children'> & {
  ref?: Ref<HostInstance>;
  isDisabled?: boolean;
  /** A function as child gets the look's props for inner parts (`_text`, `_icon` …) and the current states. */
  children?: ReactNode | ((look: LookProps, states: States) => ReactNode);
};

interface PressState {
  /**
   * May be absent, which counts as not hovered.
   */
  readonly pressed: boolean;
  readonly hovered?: boolean;
}

const AT_REST: PressState = { pressed: false };

/**
 * Creates a kit's pressable. Press and hover come from the native component's callbacks, while
 * focus is kept in state here. Together they form the states that the theme is resolved with.
 */
export function createPressable(core: KitCore, name: string, base?: Style) {
  function Pressable({ children, onFocus, onBlur, onLayout, ...props }: PressableProps) {
    const { theme, breakpoint } = useKit(core);
    // 'quiet' is focus that needn't be shown. It sets isFocused but not isFocusVisible.
    const [focus, setFocus] = useState<'none' | 'quiet' | 'visible'>('none');
    // The hook takes over the caller's onLayout, so that prop is held back from the others.
    const touchMargin = useTouchMargin(onLayout);
    // Either name disables, and the states and the native prop both use this one value.
    const isDisabled = Boolean(props.isDisabled || props.disabled);
    const statesAt = ({ pressed, hovered }: PressState): States => ({
      isPressed: pressed,
      isHovered: hovered,
      isFocused: focus !== 'none',
      isFocusVisible: focus === 'visible',
      isDisabled,
    });
    // The props for the native element come from this resting look, so press and hover change only
    // the style and what a child function receives.
    const atRest = resolveProps(theme, name, props, breakpoint, statesAt(AT_REST));
    // Reuses the resting look, so the theme is resolved again only while pressed or hovered.
    const resolve = (state: PressState) =>
      state.pressed || state.hovered ? resolveProps(theme, name, props, breakpoint, statesAt(state)) : atRest;
    // The order matters: a look or caller may replace the button role, but not the disabled flag,
    // focus handlers or style, which follow the spreads.
    return (
      <NativePressable
        accessibilityRole={props.onPress ? 'button' : undefined}
        {...touchMargin}
        {...pressedBySpace(props.onPress)}
        {...accessibleProps(atRest.rest)}
        {...pressProps(props)}
        disabled={isDisabled}
        onFocus={(event: FocusEvent) => {
          setFocus(isFocusVisible(event) ? 'visible' : 'quiet');
          onFocus?.(event);
        }}
        onBlur={(event: BlurEvent) => {
          setFocus('none');
          onBlur?.(event);
        }}
        style={(state: PressState) => (base ? [base, resolve(state).style] : resolve(state).style)}
      >
        {(state: PressState) => (
          <>
            <TouchMargin hitSlop={props.hitSlop} />
            {typeof children === 'function' ? children(resolve(state).rest, statesAt(state)) : children}
          </>
        )}
      </NativePressable>
    );
  }
  return Pressable;
}
