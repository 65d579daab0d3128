/*
 * Provides the rows of the account menu and the pieces they are built from. A row is plain data,
 * an AccountListItem, and Row turns it into a pressable line with up to three slots side by side.
 * Row takes its logger and navigation functions as props, so the same component serves both a
 * virtualised list, through createRenderListItem, and SimpleList, which gets them from hooks. The
 * label helpers build the middle slot from message ids or ready text, and conditionalListItem lets
 * callers leave rows out while composing a list.
 */
import { Fragment, type ReactNode } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import type { EventLogger } from '@/core/container/appServices';
import type { Localization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import type { Destination } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/useNavigation';
import { HStack, Icons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { type SeparatorChoice, separatorFor } from '@/vq-design-system/src/components/composites/list/List';

export interface AccountListItem {
  id: string;
  testID?: string;
  leftSlot?: ReactNode;
  middleSlot?: ReactNode;
  rightSlot?: ReactNode;
  /** Stands under the three slots. */
  customElement?: ReactNode;
  /** The first of `onPress`, `navigationRoute` and `navigationPath` that is set decides what a press does. */
  onPress?: () => void;
  navigationRoute?: Destination;
  /**
   * An empty string is allowed and counts as no path, so such a row goes nowhere when pressed.
   */
  navigationPath?: Destination | '';
  eventName?: string;
  eventAttributes?: Record<string, unknown>;
}

type GoTo = (target: Destination) => unknown;

interface RowProps {
  item: AccountListItem;
  logger: Pick<EventLogger, 'event'>;
  navigateToUrl: GoTo;
  navigateToPath: GoTo;
}

function Row({ item, logger, navigateToUrl, navigateToPath }: RowProps) {
  const press = () => {
    // Logging is independent of the target and comes first, so the event is sent before any
    // navigation starts. A row without an event name still acts, but logs nothing.
    if (item.eventName) logger.event(item.eventName, item.eventAttributes, ['analytics']);
    if (item.onPress) item.onPress();
    else if (item.navigationRoute) navigateToUrl(item.navigationRoute);
    else if (item.navigationPath) navigateToPath(item.navigationPath);
  };
  return (
    <Pressable accessibilityRole="button" testID={item.testID} onPress={press}>
      <HStack space="4" alignItems="center" minHeight="56px" py="2">
        {item.leftSlot}
        {item.middleSlot}
        {item.rightSlot}
      </HStack>
      {item.customElement}
    </Pressable>
  );
}

/** The row renderer of a virtualised list. */
export const createRenderListItem =
  (logger: RowProps['logger'], navigateToUrl: GoTo, navigateToPath: GoTo) =>
  ({ item }: { item: AccountListItem }) => <Row {...{ item, logger, navigateToUrl, navigateToPath }} />;

/**
 * Ids have to be unique within a list, since React tells the rows apart by this key.
 */
export const keyListExtractor = ({ id }: AccountListItem) => id;

/** For a few rows inside a page that scrolls. */
export function SimpleList({ items, ...separator }: SeparatorChoice & { items: readonly AccountListItem[] }) {
  // Separators go before each row except the first, so three rows get two separators and a single
  // row gets none.
  const { logger } = useAppDependencies();
  const { navigateToUrl, navigateToPath } = useNavigation();
  return items.map((item, index) => (
    <Fragment key={keyListExtractor(item)}>
      {index > 0 && separatorFor(separator)}
      <Row {...{ item, logger, navigateToUrl, navigateToPath }} />
    </Fragment>
  ));
}

export interface LabelParameters {
  id?: MessageId;
  values?: Parameters<Localization['getLocalizedStringByIdWithValues']>[1];
  /** Used instead of `id` if both are given. */
  text?: string;
}

/**
 * Both lookups are optional: a caller that passes only ready text needs neither.
 */
type Texts = Partial<Pick<Localization, 'getLocalizedStringById' | 'getLocalizedStringByIdWithValues'>>;

function toLabel({ id, values, text }: LabelParameters, texts: Texts) {
  // An empty text doesn't hide an id: { text: '', id } goes on to look up the id, while { text: ''
  // } alone gives an empty label. With an id, the presence of values picks the lookup, and a
  // lookup that wasn't passed in also yields an empty label.
  if (text || !id) return text ?? '';
  return (
    (values ? texts.getLocalizedStringByIdWithValues?.(id, values) : texts.getLocalizedStringById?.(id)) ?? ''
  );
}

/**
 * The second line is drawn only if it has an id or a non-empty text, so an empty sub-label leaves
 * no blank line under the first. flex={1} lets the text take the free width and pushes the right
 * slot to the edge.
 */
export const listMiddleSlotText = ({
  labelParameters,
  subLabelParameters: sub,
  ...texts
}: Texts & { labelParameters: LabelParameters; subLabelParameters?: LabelParameters }) => (
  <VStack flex={1}>
    <Text variant="bodyMd">{toLabel(labelParameters, texts)}</Text>
    {sub?.id || sub?.text ? (
      <Text variant="bodyXs" color="secondary_1">
        {toLabel(sub, texts)}
      </Text>
    ) : null}
  </VStack>
);

/**
 * Binds the two lookups once, so that callers building many rows pass only the labels.
 */
export const createRenderListMiddleSlotText =
  (
    getLocalizedStringById: Texts['getLocalizedStringById'],
    getLocalizedStringByIdWithValues: Texts['getLocalizedStringByIdWithValues'],
  ) =>
  (labelParameters: LabelParameters, subLabelParameters?: LabelParameters) =>
    listMiddleSlotText({
      labelParameters,
      subLabelParameters,
      getLocalizedStringById,
      getLocalizedStringByIdWithValues,
    });

/** Returns the row in a list, or an empty list, so that it can be spread into a longer one. */
export const conditionalListItem = (
  item: AccountListItem,
  condition: boolean | undefined,
  needsSecondCondition = false,
  secondCondition = false,
) => (condition && (!needsSecondCondition || secondCondition) ? [item] : []);

/**
 * One element shared by the rows that use it; React elements are immutable, so it can stand in
 * several places at once.
 */
export const listArrowIcon = <Icons.ChevronRight variant="small" />;
