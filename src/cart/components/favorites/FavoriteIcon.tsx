/*
 * Shows an outlined or filled heart, and swaps it for the lazily loaded animation while a change
 * is under way.
 */
import { Suspense } from 'react';
import { lazyWithNullFallback } from '@/ui/lazy/lazyWithFallback';
import { Center, Icon } from '@/universal-components';

export const Animation = lazyWithNullFallback<object>(() => import('./Animation'));

interface FavoriteIconProps {
  isFavorite?: boolean;
  disabled?: boolean;
  loading?: boolean;
}

export function FavoriteIcon({ isFavorite, disabled, loading }: FavoriteIconProps) {
  const heart = (
    <Icon
      variant={isFavorite ? 'favoriteFill' : 'favorite'}
      color="token.icon-active"
      opacity={disabled ? 0.4 : 1}
      size="$6"
    />
  );
  if (!loading) return heart;
  // The outer box keeps the heart's normal size in the layout, and the larger inner one gives the
  // beat room. The still heart stays visible until the animation has loaded.
  return (
    <Center size="$6">
      <Center size="$9">
        <Suspense fallback={heart}>
          <Animation />
        </Suspense>
      </Center>
    </Center>
  );
}
