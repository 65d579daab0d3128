import type { AccessibilityActionEvent } from 'react-native';

export interface HandledAccessibilityAction {
  readonly name: string;
  readonly label: string;
  handler(): void;
}

/** What an element announces as its actions, and what runs the one that a screen reader asks for. */
export function useHandledAccessibilityActions(actions: readonly HandledAccessibilityAction[]) {
  const announced = actions.map(({ name, label }) => ({ name, label }));
  const onAccessibilityAction = ({ nativeEvent }: AccessibilityActionEvent) =>
    actions.find(({ name }) => name === nativeEvent.actionName)?.handler();
  return [announced, onAccessibilityAction] as const;
}
