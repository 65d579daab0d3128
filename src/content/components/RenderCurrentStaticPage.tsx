/*
 * Draws a static page by flattening its widgets and choosing a component for each by its `_type`.
 * Anchors and lists of anchor links are handled apart, since they need more than their record's
 * fields. Anchor widgets and links reach the scroll view through a context: targets are registered
 * by name, and a later request measures the target and scrolls to it.
 */
import { type ComponentProps, type ComponentType, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View, type ViewInstance } from 'react-native';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import { Box } from '@/universal-components';
import { AnchorContext, type AnchorContextValue } from '../anchorContext';
import {
  flattenWidgets,
  formatLocaleAnchorName,
  type PageWidget,
  type StaticPageRecord,
  WidgetType,
} from '../model/staticPages';
import { AccordionWidget } from '../widgets/AccordionWidget';
import { AnchorLinksWidget, AnchorWidget } from '../widgets/anchorWidgets';
import { BlockTextWidget } from '../widgets/BlockTextWidget';
import { CallToActionWidget, PreviewWidget } from '../widgets/linkWidgets';
import { pageTheme } from '../widgets/pageTheme';
import { HeaderWidget, ImageWidget, RewardsCarouselWidget } from '../widgets/pictureWidgets';
import { DonationWidget, StreamingVideoWidget, VideoWidget, WebPageWidget } from '../widgets/webWidgets';

/**
 * Stands in for kinds that have no component, so one unfamiliar widget does not stop the rest of
 * the page from being drawn.
 */
const UnknownWidget = () => <Box />;

/** Each takes its record's fields as props. */
const widgetsByKind: Partial<Record<string, ComponentType<never>>> = {
  [WidgetType.ACCORDION]: AccordionWidget,
  [WidgetType.CALL_TO_ACTION]: CallToActionWidget,
  [WidgetType.HEADER]: HeaderWidget,
  [WidgetType.IMAGE]: ImageWidget,
  [WidgetType.LOCALE_BLOCK_TEXT]: BlockTextWidget,
  [WidgetType.NUTRITION_EXPLORER]: lazyScreen(
    () => import('@/menu/nutrition/explorer/NutritionExplorerWidget'),
    'NutritionExplorerWidget',
  ),
  [WidgetType.PREVIEW]: PreviewWidget,
  [WidgetType.REWARDS_CAROUSEL]: RewardsCarouselWidget,
  [WidgetType.VIDEO]: VideoWidget,
  [WidgetType.WEB_VIEW]: WebPageWidget,
  [WidgetType.WEB_VIEW_WIDGET]: DonationWidget,
  [WidgetType.YOUTUBE]: StreamingVideoWidget,
};

function Widget({ widget, all }: { widget: PageWidget; all: readonly PageWidget[] }) {
  if (widget._type === WidgetType.ANCHOR) return <AnchorWidget id={widget.anchorName?.locale ?? ''} />;
  // The links widget gets the flattened list of the whole page, because its own record does not
  // hold the anchors.
  if (widget._type === WidgetType.ANCHOR_LINKS) return <AnchorLinksWidget widgets={all} />;
  const Component = (widgetsByKind[widget._type ?? ''] ?? UnknownWidget) as ComponentType<PageWidget>;
  return <Component {...widget} />;
}

interface Props {
  currentPage: StaticPageRecord;
  /** Style props for the page's box. */
  currentPageOverrideCss?: ComponentProps<typeof Box>;
}

/** A page's widgets, one under the other, in a scroll view that its anchors can move. */
export function RenderCurrentStaticPage({ currentPage, currentPageOverrideCss }: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const body = useRef<ViewInstance>(null);
  // Kept in a ref, since registering a target changes nothing on the screen and needs no new
  // render.
  const targets = useRef(new Map<string, View | null>());
  const widgets = flattenWidgets(currentPage.widgets);

  const anchors: AnchorContextValue = {
    formatLocaleAnchorName,
    // Stores the name as given, so it must already be formatted: the lookup below formats its own
    // name. A null element replaces the earlier one, after which scrolling to that name does
    // nothing.
    registerTarget: (name, element) => void targets.current.set(name, element),
    scrollToTarget(name, animated) {
      const target = targets.current.get(formatLocaleAnchorName(name)) as ViewInstance | null | undefined;
      // Measured against the body, `y` is the distance from the top of the content, however far
      // the page has been scrolled. A target 900 below the top yields 900, which is just what
      // `scrollTo` expects.
      if (body.current)
        target?.measureLayout(body.current, (_, y) => scrollView.current?.scrollTo({ y, animated }));
    },
  };

  // `collapsable={false}` keeps Android from flattening the body out of the native view tree,
  // where measuring needs it. A widget without a `_key` is keyed by its place in the list.
  return (
    <AnchorContext value={anchors}>
      <Box flex={1} bg={pageTheme.backgroundColor} {...currentPageOverrideCss}>
        <ScrollView ref={scrollView} tabIndex={0}>
          <View ref={body} collapsable={false}>
            {widgets.map((widget, index) => (
              <Widget key={widget._key ?? index} widget={widget} all={widgets} />
            ))}
          </View>
        </ScrollView>
      </Box>
    </AnchorContext>
  );
}
