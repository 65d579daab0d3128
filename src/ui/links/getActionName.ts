import type { ReactNode } from 'react';
import { getTextFromChildren } from '@/kit/childrenText';

interface Named {
  'dd-action-name'?: string;
  eventName?: string;
  testID?: string;
  children?: ReactNode;
}

/** The name under which the monitoring service lists a press. */
export const getActionName = (props: Named) =>
  props['dd-action-name'] || props.eventName || props.testID || getTextFromChildren(props.children);
