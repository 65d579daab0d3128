/*
 * Draws the two kinds of search result: an address, which is a radio button that can be selected,
 * and a group, which is a button that opens its members. Both print their text and description
 * with the matches to the search in bold.
 */
import { Box, Icons, Pressable, Radio, Text } from '@/vq-design-system/src';
import type { AddressSearchItem } from '../../../api/table/customer/kyc';
import { getCopy, Language } from '../../../copy/copy';
import { describeGroup, highlightText } from './searchResults';

const Highlighted = ({
  text,
  searchValue,
  isMuted,
}: {
  text: string;
  searchValue: string;
  isMuted?: boolean;
}) => {
  // The nested bold text gets the same look, so a match differs from its surroundings only in
  // weight. The search is trimmed as it is for the request; otherwise '12 king ' with its final
  // space would not match '12 King'. Indexes serve as keys because the runs have no identity or
  // state of their own.
  const look = isMuted ? ({ variant: 'bodyS', color: 'secondary_2' } as const) : {};
  return (
    <Text {...look}>
      {highlightText(text, searchValue.trim()).map((run, index) =>
        run.isBold ? (
          <Text key={index} {...look} fontWeight="700">
            {run.text}
          </Text>
        ) : (
          run.text
        ),
      )}
    </Text>
  );
};

interface RowProps {
  address: AddressSearchItem;
  searchValue: string;
}

export const ListItem = ({
  address,
  searchValue,
  selectedValue,
  onSelect,
}: RowProps & { selectedValue?: string; onSelect: (id: string) => void }) => (
  <Radio
    value={address.id}
    selectedValue={selectedValue}
    onPress={onSelect}
    flexDirection="row-reverse"
    justifyContent="space-between"
    py="3"
  >
    <Box>
      <Highlighted text={address.text} searchValue={searchValue} />
      <Highlighted text={address.description} searchValue={searchValue} isMuted />
    </Box>
  </Radio>
);

/**
 * Hands back the search text along with the id, because opening a group repeats the search with
 * the group's id added.
 */
export const ListGroupItem = ({
  address,
  searchValue,
  onPress,
  language = Language.En,
}: RowProps & { onPress: (searchValue: string, id: string) => void; language?: Language }) => (
  <Pressable
    accessibilityRole="button"
    flexDirection="row"
    alignItems="center"
    py="3"
    onPress={() => onPress(searchValue, address.id)}
  >
    <Box flex={1}>
      <Highlighted text={address.text} searchValue={searchValue} />
      <Highlighted text={describeGroup(address.description)} searchValue={searchValue} isMuted />
    </Box>
    <Text variant="labelS">{getCopy(language).residentialAddressScreen.listGroupRightLabel}</Text>
    <Icons.ChevronRight />
  </Pressable>
);
