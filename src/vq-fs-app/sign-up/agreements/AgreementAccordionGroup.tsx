import { Box } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { ListDataStatus } from '../model/agreements';
import { AgreementAccordion } from './AgreementAccordion';
import { type AgreementGroupProps, useAgreementsGroup } from './useAgreementsGroup';

export function AgreementAccordionGroup(props: AgreementGroupProps) {
  const group = useAgreementsGroup(props);
  const agreements = props.isDepositAgreementScreen ? group.depositAgreements : group.creditAgreements;
  return (
    <Box testID={getTestID('agreement-accordion-group')}>
      {agreements.map((agreement, place) => (
        <AgreementAccordion
          key={agreement.testId}
          {...agreement}
          index={String(place + 1)}
          status={props.status[place] ?? ListDataStatus.disabled}
          isExpanded={group.isExpanded[place] ?? false}
          toggleExpanded={(isExpanded) => group.handleToggleExpanded(isExpanded, place)}
          toggleCheckbox={(isChecked) => group.handleCheckbox(isChecked, place)}
          onLinkPress={(url) => group.handleLinkPress(url, agreement.title)}
        />
      ))}
    </Box>
  );
}
