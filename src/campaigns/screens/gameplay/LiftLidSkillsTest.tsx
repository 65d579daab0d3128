/*
 * Puts the campaign's multiple-choice questions to the guest one at a time and stores whether they
 * passed. `LiftLidSkillsTest` holds the place in the list and the chosen answer, while the view
 * draws them and reports each choice and submission back. A wrong answer with tries left leads to
 * the next question. A right one, or the last wrong one, goes through `finish`, which saves the
 * result before it announces or reports anything.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import Styles from '@/ui/legacy-styles/styles';
import { CloseButton } from '@/ui/modal/CloseButton';
import { Box, Header, Radio, Text, useToast, VStack } from '@/universal-components';
import { Button, ScrollView } from '@/vq-design-system/src';
import { blockStyles } from '../../gameplay-kit/blockStyles';
import { BAND_COLOR } from '../../gameplay-kit/colors';
import { displayFont, isShortWindow, onRed } from '../../gameplay-kit/parts';
import { LOCKOUT_MS } from '../../model/skillsTest';
import { useLiftTheLid } from '../../useLiftTheLid';
import { useSkillsTest } from '../../useSkillsTest';

/**
 * An upper limit: with fewer questions in the content there are fewer tries.
 */
const MAX_TRIES = 4;
/** The toast must not cover the next screen's button, unless the window is too short for anything else. */
const PASSED_PLACEMENT = isShortWindow ? 'top' : 'bottom';

export const Size = { REGULAR: 1.5, LARGE: 2 } as const;
/**
 * Object keys are strings, so 1.5 is stored as '1.5'. Looking it up by the number still works,
 * because the number is converted in the same way.
 */
const radioSizes = { [Size.REGULAR]: 'lg', [Size.LARGE]: 'xl' } as const;

const problem = blockStyles({
  normal: Text.withConfig({ ...displayFont, fontSize: '3xl', lineHeight: '38px', textAlign: 'center' }),
});

interface ViewProps {
  header: string;
  /**
   * Counts the question on screen too. At 0, the default, the line about tries is left out.
   */
  triesLeft?: number;
  questionBlock: unknown;
  /**
   * Null means that nothing is chosen yet, which keeps the submit button disabled.
   */
  selectedAnswer: string | null;
  answerChoices: readonly string[];
  handleSelect: (answer: string) => void;
  handleSubmit: () => void;
}

export function LiftLidSkillsTestView({
  header,
  triesLeft = 0,
  questionBlock,
  selectedAnswer,
  answerChoices,
  handleSelect,
  handleSubmit,
}: ViewProps) {
  const { formatMessage } = useIntl();
  // Closing goes back without submitting, so it stores no result.
  const { goBack } = useNavigation();
  // A loading flag, although it is named like a hook. It comes from the shared account context, so
  // the spinner follows the saving without a prop.
  const { useUpdateMeMutationLoading: isSaving } = useAuthContext();
  const title = formatMessage({ id: 'selectTheCorrectAnswer' });
  // An hour has 3,600,000 ms, so a lockout of 7,200,000 would read as 2 hours. The radio group's
  // key is made of its choices, such as '3,5,8', so a question with other choices mounts a fresh
  // group. An absent selection is passed as '' to keep the group controlled.
  return (
    <Box flexGrow={1} bg={Styles.color.white} zIndex={Styles.zIndex.overlay + 100}>
      <Box height="54px" px="2" justifyContent="center" alignItems="flex-start" bg={Styles.color.primary}>
        <CloseButton inverted noBackground onPress={goBack} />
      </Box>
      <VStack width="full" maxWidth={Styles.layout.smallerSectionMaxWidth} alignSelf="center" p="6" space="6">
        <VStack space="2">
          <Header testID="skills-test-header" variant="headerOne" aria-level={1} textAlign="center">
            {header}
          </Header>
          {triesLeft > 0 && (
            <Text textAlign="center">
              {formatMessage({ id: 'ltldSkillsReason' }, { tries: triesLeft, hours: LOCKOUT_MS / 3_600_000 })}
            </Text>
          )}
        </VStack>
        <SanityBlockRenderer
          testID="skills-test-math-content-block"
          aria-live="polite"
          content={questionBlock}
          blockContentOverrides={problem}
        />
        {answerChoices.length > 0 && (
          <Box borderRadius={12} overflow="hidden" bg={BAND_COLOR}>
            <Text
              testID="skills-test-question-title"
              {...onRed}
              bold
              p="3"
              textTransform="uppercase"
              bg={Styles.color.primary}
            >
              {title}
            </Text>
            <Radio.Group
              key={answerChoices.join()}
              name="answer"
              accessibilityLabel={title}
              value={selectedAnswer ?? ''}
              onChange={handleSelect}
            >
              {answerChoices.map((answer) => (
                <Radio
                  key={answer}
                  value={answer}
                  size={radioSizes[Size.REGULAR]}
                  testID={`skills-test-radio-btn-indicator-${answer}`}
                  px="5"
                  minHeight="56px"
                  space="4"
                >
                  <Text bold fontSize="xl">
                    {answer}
                  </Text>
                </Radio>
              ))}
            </Radio.Group>
          </Box>
        )}
        <Button
          testID="submit-skills-test-btn"
          variant="primary"
          isDisabled={selectedAnswer === null}
          showSpinner={isSaving}
          loadingColor={Styles.color.white}
          onPress={handleSubmit}
        >
          {formatMessage({ id: 'submitAnswer' })}
        </Button>
      </VStack>
    </Box>
  );
}

/** Asks up to four questions. It unmounts once the result is stored in the guest's record. */
export function LiftLidSkillsTest({ onPassed }: { onPassed?: () => void }) {
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  const { updateUserSkillsTestStatus } = useAuthContext();
  const { showSkillsTest } = useSkillsTest();
  const toast = useToast();
  const content = useLiftTheLid();
  // Counts from 0 and lives in this component alone, so mounting it again starts with the first
  // question.
  const [place, setPlace] = useState(0);
  const [selectedAnswer, setSelectedAnswer] = useState<string | null>(null);
  // Stands after the hooks, whose order must not change between renders.
  if (!showSkillsTest) return null;

  const questions = content?.skillsQuestionsGroup ?? [];
  // Undefined when the content has no questions; the view then gets no question and an empty list
  // of answers.
  const question = questions[place];
  // With six questions this runs 4, 3, 2, 1 as `place` goes from 0 to 3. With two questions it
  // runs 2, 1.
  const triesLeft = Math.min(MAX_TRIES, questions.length) - place;

  const finish = async (hasPassed: boolean) => {
    // Asks for an exception so that a failed save stops here: no toast, no event and no
    // `onPassed`. After a successful save the rest still runs even if the component has unmounted
    // meanwhile, since it uses values this closure already holds.
    await updateUserSkillsTestStatus({ hasPassed }, { shouldThrowException: true });
    if (hasPassed)
      toast.show({
        text: formatMessage({ id: 'ltldSkillsPassed' }),
        variant: 'positive',
        placement: PASSED_PLACEMENT,
      });
    const name = hasPassed
      ? CustomEventNames.LTLD_BUTTON_CLICK_SKILLS_CHECK_PASSED
      : CustomEventNames.LTLD_BUTTON_CLICK_SKILLS_CHECK_FAILED;
    // Question numbers are reported from 1, so `place` 2 is sent as question 3.
    const reportingArgs = {
      skillTestQuestionNumber: place + 1,
      skillTestGuestAnswer: Number(selectedAnswer),
    };
    logEvent(name, EventTypes.Other, reportingArgs);
    defaultLogger.info({ message: name, reportingArgs });
    // Comes last, as it moves the game on. A fail has no callback here; `Gameplay` notices it when
    // `showSkillsTest` turns false.
    if (hasPassed) onPassed?.();
  };
  const handleSubmit = () => {
    // The choices were turned into strings for the radio buttons, so '12' is turned back into 12
    // before the strict comparison. A question without a correct answer equals no number.
    const isCorrect = Number(selectedAnswer) === question?.correctAnswer;
    // At 1 the guest is on the last try, so a wrong answer ends the test as failed instead of
    // moving on.
    if (isCorrect || triesLeft <= 1) {
      // `updateUserSkillsTestStatus` logs a failure and tells the guest, who can then press again.
      finish(isCorrect).catch(noop);
      return;
    }
    // Without this the next question would start with the old answer chosen and the submit button
    // enabled.
    setSelectedAnswer(null);
    setPlace(place + 1);
    toast.show({
      text: formatMessage({ id: 'ltldInvalidAnswerWarning' }),
      variant: 'negative',
      placement: 'bottom',
    });
  };

  // `flexGrow` lets the content fill the screen when it is short and still scroll when it is
  // taller.
  return (
    <Box testID="lift-lid-skills-test" flex={1}>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <LiftLidSkillsTestView
          header={content?.skillsQuestionHeaderText?.locale ?? ''}
          triesLeft={triesLeft}
          questionBlock={question?.mathBlock?.localeRaw}
          selectedAnswer={selectedAnswer}
          answerChoices={question?.answersList?.map(String) ?? []}
          handleSelect={setSelectedAnswer}
          handleSubmit={handleSubmit}
        />
      </ScrollView>
    </Box>
  );
}
