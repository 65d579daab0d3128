/*
 * Draws the agreements of the credit or the deposit list, joining each by position to its status
 * and its open state. The hook supplies the entries and handles the taps, while the statuses
 * belong to the parent.
 */
import { Box } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { ListDataStatus } from '../model/agreements';
import { AgreementAccordion } from './AgreementAccordion';
import { type AgreementGroupProps, useAgreementsGroup } from './useAgreementsGroup';

export function AgreementAccordionGroup(props: AgreementGroupProps) {
  const group = useAgreementsGroup(props);
  // The parent's `status` must follow the order of the list chosen here, because index 0 of one is
  // paired with index 0 of the other. An entry without a status is drawn as disabled.
  const agreements = props.isDepositAgreementScreen ? group.depositAgreements : group.creditAgreements;
  return (
    <Box testID={getTestID('agreement-accordion-group')}>
      {agreements.map((agreement, index) => (
        <AgreementAccordion
          key={agreement.testId}
          {...agreement}
          index={String(index + 1)}
          status={props.status[index] ?? ListDataStatus.disabled}
          isExpanded={group.isExpanded[index] ?? false}
          toggleExpanded={(isExpanded) => group.handleToggleExpanded(isExpanded, index)}
          toggleCheckbox={(isChecked) => group.handleCheckbox(isChecked, index)}
          onLinkPress={(url) => group.handleLinkPress(url, agreement.title)}
        />
      ))}
    </Box>
  );
}
