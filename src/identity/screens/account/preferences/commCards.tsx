/*
 * Draws one communication-preference card. `CommPrefCard` looks at the card's `type` and hands the
 * whole card to one of four layouts, and each of these draws its heading and description through
 * `Frame`. No layout holds state of its own. The current value and the callback both come in on
 * the card, so a tap goes to the card's callback and shows only when new props arrive.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { outsidePath } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import LinkBase from '@/ui/links/LinkBase';
import { Checkbox, HStack, Select, Text, VStack } from '@/universal-components';
import { type CommCard, CommPrefTypes } from '../../../model/commPrefs';

/**
 * Picks from the `CommCard` union the member whose `type` is the named entry of `CommPrefTypes`,
 * so each layout sees just the fields of its own kind.
 */
type CardOf<Name extends keyof typeof CommPrefTypes> = Extract<
  CommCard,
  { type: (typeof CommPrefTypes)[Name] }
>;

/**
 * `beside` stands at the right end of the heading row, for one small control; `children` go below
 * the description, for controls that need the full width.
 */
interface FrameProps extends Pick<CommCard, 'label' | 'description'> {
  beside?: ReactNode;
  children?: ReactNode;
}

const Frame = ({ label, description, beside, children }: FrameProps) => (
  <VStack space="2" py="4">
    <HStack alignItems="center" justifyContent="space-between" space="4">
      <Text fontWeight="bold" flexShrink={1} accessibilityRole="header">
        {label}
      </Text>
      {beside}
    </HStack>
    {description ? <Text variant="copyTwo">{description}</Text> : null}
    {children}
  </VStack>
);

const CommCardBool = ({ label, description, value, onChange }: CardOf<'OptInSettingBooleanCommPref'>) => (
  <Frame
    {...{ label, description }}
    beside={<Checkbox value="CommToggle" accessibilityLabel={label} isChecked={value} onChange={onChange} />}
  />
);

function CommCardEmailPush({ label, description, ...card }: CardOf<'OptInSettingEmailAndPushCommPref'>) {
  const { formatMessage } = useIntl();
  // Makes a test ID part from the label: "News & Offers" becomes "newsoffers". The label is the
  // text shown, so the ID changes with its wording.
  const suffix = label.toLowerCase().replace(/\W/g, '');
  const boxes = [
    { name: 'CommEmail', id: 'email', isChecked: card.emailValue, onChange: card.onChangeEmail },
    { name: 'CommMobile', id: 'push', isChecked: card.pushValue, onChange: card.onChangePush },
  ] as const;
  return (
    <Frame {...{ label, description }}>
      <HStack space="6" flexWrap="wrap" minHeight={44} alignItems="center">
        {boxes.map(({ name, id, ...box }) => (
          <Checkbox
            key={name}
            value={name}
            accessibilityLabel={`${label}: ${formatMessage({ id }).toLowerCase()}`}
            testID={`${name}-${suffix}`}
            {...box}
          >
            {formatMessage({ id })}
          </Checkbox>
        ))}
      </HStack>
    </Frame>
  );
}

/** The content system has these options in English only. */
const OPTION_LABELS: Partial<Record<string, MessageId>> = {
  weekly: 'commPrefWeekly',
  monthly: 'commPrefMonthly',
};

function CommCardEnum({ label, description, options, value, onChange }: CardOf<'OptInSettingEnumCommPref'>) {
  const { formatMessage } = useIntl();
  return (
    <Frame {...{ label, description }}>
      <Select
        accessibilityLabel={label}
        placeholder={formatMessage({ id: 'pleaseSelectOne' })}
        selectedValue={value}
        onValueChange={onChange}
      >
        {options.map((option) => {
          // Only the values `weekly` and `monthly` have a message here. For another value `id` is
          // undefined, the last spread adds nothing and the option keeps its own label. The
          // translated label must come after `{...option}` to replace that one.
          const id = OPTION_LABELS[option.value];
          return <Select.Item key={option.value} {...option} {...(id && { label: formatMessage({ id }) })} />;
        })}
      </Select>
    </Frame>
  );
}

function CommCardPrivacy({ label, description, view }: CardOf<'OptInPrivacyCommPref'>) {
  // The route constant is itself a message ID, so the path of the policy page depends on the
  // guest's language.
  const page = outsidePath(useIntl().formatMessage({ id: ROUTES.PRIVACY_POLICY }));
  return (
    <Frame
      {...{ label, description }}
      beside={
        <LinkBase to={page} isUnderlined py="3" my="-3" testID="comm-privacy-view-link">
          {view}
        </LinkBase>
      }
    />
  );
}

/**
 * Each check narrows the union, so by the last line only the privacy card is left. A kind added to
 * `CommCard` needs its own check before that.
 */
export function CommPrefCard({ card }: { card: CommCard }) {
  if (card.type === CommPrefTypes.OptInSettingBooleanCommPref) return <CommCardBool {...card} />;
  if (card.type === CommPrefTypes.OptInSettingEmailAndPushCommPref) return <CommCardEmailPush {...card} />;
  if (card.type === CommPrefTypes.OptInSettingEnumCommPref) return <CommCardEnum {...card} />;
  return <CommCardPrivacy {...card} />;
}
