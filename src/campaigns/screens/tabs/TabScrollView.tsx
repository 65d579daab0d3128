/*
 * Wraps a tab's content in a scroll view and hands the shared scroll ref to the active tab's page.
 */
import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { useInsets } from '@/kit/device/useInsets';
import { useScrollContext } from '@/ui/scroll/scrollContext';
import { useLiftLidTabsContext } from '../../liftLidTabsContext';

/** A tab's page. That of the active tab is the one that the app scrolls. */
export function TabScrollView({ section, children }: PropsWithChildren<{ section: string }>) {
  const { activeSection } = useLiftLidTabsContext();
  const { scrollRef } = useScrollContext();
  const { bottom } = useInsets();
  // An inactive page gets no ref, as several pages would otherwise compete for it. flexGrow lets
  // short content fill the page, and the bottom inset keeps the last lines clear of the screen's
  // edge.
  return (
    <ScrollView
      ref={section === activeSection ? (scrollRef as Ref<ScrollViewInstance>) : undefined}
      tabIndex={0}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
    >
      {children}
    </ScrollView>
  );
}
