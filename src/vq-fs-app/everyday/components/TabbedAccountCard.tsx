/*
 * Switches between an overview and details, by the guest's press or by the caller's `tabIndex`.
 */
import { type ReactNode, useState } from 'react';
import { Card, Tabs } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';

export type AccountTab = 0 | 1;

interface TabbedAccountCardProps {
  /** The tab to begin with, and to go to whenever this changes. */
  tabIndex?: AccountTab;
  overview: ReactNode;
  details: ReactNode;
  onTabChange?: (tab: AccountTab) => void;
}

export function TabbedAccountCard({ tabIndex = 0, overview, details, onTabChange }: TabbedAccountCardProps) {
  const copy = getCopy().everydayAccount;
  // `asked` is the `tabIndex` that the selection was made under. With `tabIndex` 1, a press on the
  // first tab gives asked 1 and selected 0, which stands until the caller passes another value.
  const [choice, setChoice] = useState({ asked: tabIndex, selected: tabIndex });
  // Set while rendering, so the old tab is never painted first.
  if (choice.asked !== tabIndex) setChoice({ asked: tabIndex, selected: tabIndex });

  function select(index: number) {
    const selected = index === 1 ? 1 : 0;
    setChoice({ asked: tabIndex, selected });
    onTabChange?.(selected);
  }

  return (
    <Card p="4" rowGap="4">
      <Tabs variant="pill" alignSelf="center" selectedIndex={choice.selected} onTabPress={select}>
        <Tabs.Tab>{copy.overview}</Tabs.Tab>
        <Tabs.Tab>{copy.details}</Tabs.Tab>
      </Tabs>
      {choice.selected === 1 ? details : overview}
    </Card>
  );
}
