import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { routes } from '@/core/navigation/routes';
import { TopTabs } from '../../components/TopTabs';
import { MainMenuList } from './MainMenuList';

interface MainMenuTab {
  route: string;
  label: MessageId;
  page: ReactNode;
}

export function MainMenuNavigator({ onMenuLoaded }: { onMenuLoaded?: () => void }) {
  const { formatMessage } = useIntl();
  const [chosen, setChosen] = useState<string>(routes.menu);
  const tabs: MainMenuTab[] = [
    { route: routes.menu, label: 'fullMenu', page: <MainMenuList onLoad={onMenuLoaded} /> },
  ];
  return (
    <TopTabs
      tabs={tabs.map(({ route, label }) => ({
        key: route,
        title: formatMessage({ id: label }),
        componentId: label,
      }))}
      activeKey={tabs.some(({ route }) => route === chosen) ? chosen : routes.menu}
      onChange={setChosen}
      renderPage={(key) => tabs.find(({ route }) => route === key)?.page}
    />
  );
}
