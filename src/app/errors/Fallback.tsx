/*
 * Draws a plain page that names the route it stands for.
 */
import { EmptyCup } from '@/ui/empty-state/EmptyCup';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';

/** Stands in for a screen that isn't there yet. */
export function Fallback({ route }: { route: { params?: object } }) {
  // The name is read from the params, not from the route itself. Without params, or without a name
  // in them, it is empty and the sentence ends after the colon.
  const name = route.params && 'name' in route.params ? String(route.params.name) : '';
  return (
    <BaseScreen title={'Something went wrong'}>
      <VStack flex={1} px="4.5" pb="8" space="4" alignItems="center" justifyContent="center">
        <EmptyCup />
        <Text textAlign="center">{`This route hasn't been set up: ${name}`}</Text>
      </VStack>
    </BaseScreen>
  );
}
