/*
 * Draws a vertical timeline: a marker for each step, joined by lines, with a title and subtitle
 * beside it. Colours follow from a step's status and its position in the array, so callers must
 * pass the steps in the order they happen.
 */
import { Box, HStack, Icons, Text } from '@/vq-design-system/src';
import { SecuredFundingAttemptStatus } from '../../application/model/applicationEnums';
import { getTestID } from '../../components/getTestID';

/**
 * The title is also the React key in the list, so no two steps of one list may share it.
 */
export interface FundingStep {
  status: SecuredFundingAttemptStatus;
  title: string;
  subtitle: string;
}

const { Completed, Failed, InProgress } = SecuredFundingAttemptStatus;
const DARK = 'base.coffeeBrown';
const LIGHT = 'interface.coffeeBrown.24';
const MUTED = 'interface.coffeeBrown.56';
const RED = 'base.alwaysRed';

function Marker({ status }: Pick<FundingStep, 'status'>) {
  const disc = {
    width: 28,
    height: 28,
    borderRadius: 'full',
    alignItems: 'center',
    justifyContent: 'center',
  } as const;
  // Any status other than Completed or Failed gets the open ring, so a step under way looks the
  // same as one not begun.
  if (status !== Completed && status !== Failed) {
    return <Box {...disc} borderWidth={2} borderColor={LIGHT} testID={getTestID('step-open')} />;
  }
  const Mark = status === Completed ? Icons.Check : Icons.Close;
  return (
    <Box
      {...disc}
      backgroundColor={status === Completed ? DARK : RED}
      testID={getTestID(status === Completed ? 'step-completed' : 'step-failed')}
    >
      <Mark variant="small" color="base.freshWhite" />
    </Box>
  );
}

export const CreditFundsPendingSteps = ({ steps }: { steps: FundingStep[] }) => (
  <Box>
    {steps.map(({ status, title, subtitle }, index) => {
      // Two neighbours each draw half of the line between them. For Completed, Failed, InProgress
      // the first join is dark on both sides and the second is light on both sides, so the dark
      // line ends at the failed step.
      const lineAbove = status === InProgress ? LIGHT : DARK;
      const lineBelow = status === Completed ? DARK : LIGHT;
      // The last two steps are muted whatever their status. Of four steps the first two are dark,
      // of three just the first.
      const ink = index >= steps.length - 2 ? MUTED : DARK;
      return (
        <HStack key={title} space="4">
          <Box alignItems="center">
            <Box width={2} height={10} backgroundColor={index === 0 ? 'transparent' : lineAbove} />
            <Marker status={status} />
            <Box
              width={2}
              flex={1}
              backgroundColor={index === steps.length - 1 ? 'transparent' : lineBelow}
            />
          </Box>
          <Box flex={1} py="3">
            <Text variant="headingXs" color={status === Failed ? RED : ink}>
              {title}
            </Text>
            <Text variant="bodyS" color={ink}>
              {subtitle}
            </Text>
          </Box>
        </HStack>
      );
    })}
  </Box>
);
