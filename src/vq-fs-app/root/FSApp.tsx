/*
 * Wraps App in the host's module data and the mini-app's context. App reads that context itself,
 * so FSAppProvider has to stand above it.
 */
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { FSAppProvider } from '../contexts/fsAppContext';
import { ModuleDataContext } from '../contexts/moduleDataContext';
import { App } from './App';

export function FSApp({ moduleData }: { moduleData: ModuleData }) {
  return (
    <ModuleDataContext value={moduleData}>
      <FSAppProvider>
        <App moduleData={moduleData} />
      </FSAppProvider>
    </ModuleDataContext>
  );
}
