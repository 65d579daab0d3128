import type { ComponentProps, ReactNode } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { TextPlaceholder } from './TextPlaceholder';
import type { TextOverride } from './textOverride';

export type TextVariant = keyof typeof TextOverride.variants;

export type TextProps = Omit<ComponentProps<typeof kit.Text>, 'variant'> & {
  variant?: TextVariant;
  /** Keeps the text readable while the skeleton area around it is loading. */
  disableSkeleton?: boolean;
  /** The text whose extent the placeholder takes, in place of the real one's. */
  loadingText?: ReactNode;
};

export function Text({ disableSkeleton = false, loadingText, ...props }: TextProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  if (!isLoading) return <kit.Text {...props} />;
  return <TextPlaceholder {...props}>{loadingText ?? props.children}</TextPlaceholder>;
}
