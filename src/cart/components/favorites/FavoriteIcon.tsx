import { Suspense } from 'react';
import { lazyWithNullFallback } from '@/ui/lazy/lazyWithFallback';
import { Center, Icon } from '@/universal-components';

export const Animation = lazyWithNullFallback<object>(() => import('./Animation'));

const active = { color: 'token.icon-active' };
/** Faded, because a dark heart would look selected. */
const inactive = { color: 'token.icon-disabled', opacity: 0.4 };

interface FavoriteIconProps {
  isFavorite?: boolean;
  disabled?: boolean;
  loading?: boolean;
}

export function FavoriteIcon({ isFavorite, disabled, loading }: FavoriteIconProps) {
  const look = isFavorite && !disabled ? active : inactive;
  const heart = <Icon variant="favoriteFill" size="$6" {...look} />;
  if (!loading) return heart;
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
