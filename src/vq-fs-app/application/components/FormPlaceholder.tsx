/*
 * Stands in for a form that is loading, with a short bar for a label above a tall one for its
 * control.
 */
import { VStack } from '@/vq-design-system/src';
import { Bar, Placeholder } from '../../components/content/placeholders';

export const FormPlaceholder = ({ fields = 3 }: { fields?: number }) => (
  <Placeholder>
    <VStack space="4.5">
      {[...Array(fields).keys()].map((field) => (
        <VStack key={field} space="3">
          <Bar width="40%" />
          <Bar width="100%" height={52} />
        </VStack>
      ))}
    </VStack>
  </Placeholder>
);
