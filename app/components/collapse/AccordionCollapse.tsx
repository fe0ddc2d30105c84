import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Text } from 'mobile-ui/typography/Text';
import { useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Collapse } from './Collapse';
import type { CollapseId, ICollapseProps } from './ICollapseProps';

export enum AccordionRenderType {
  List = 'List',
  FlatList = 'FlatList',
}

interface IAccordionSection extends ICollapseProps {
  id: CollapseId;
}

interface IAccordionCollapseProps
  extends Pick<ICollapseProps, 'scrollToTop' | 'scrollRef' | 'disableAccording'>,
    Omit<FlatListProps<IAccordionSection>, 'data' | 'renderItem'> {
  data?: readonly IAccordionSection[];
  headerText?: string;
  headerStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  collapseStyle?: StyleProp<ViewStyle>;
  /** A `FlatList` scrolls by itself and takes the remaining props. */
  renderType?: AccordionRenderType;
}

/** Sections of which at most one is open. */
export function AccordionCollapse({
  data = [],
  headerText,
  headerStyle,
  headerTextStyle,
  collapseStyle,
  contentContainerStyle,
  renderType = AccordionRenderType.List,
  scrollToTop,
  scrollRef,
  disableAccording,
  ...listProps
}: IAccordionCollapseProps) {
  const [selected, setSelected] = useState<CollapseId | null>(null);
  const list = useRef<FlatList<IAccordionSection>>(null);
  const animated = !useReducedMotion();

  const header = headerText ? (
    <View accessibilityLabel={mobileUITranslation('COLLAPSE.LIST')} style={[styles.header, headerStyle]}>
      <Text.Headline3 role="heading" color={Color.Text.DarkGray} style={headerTextStyle}>
        {headerText}
      </Text.Headline3>
    </View>
  ) : null;

  const renderSection = (section: IAccordionSection, onScrollRequest: ICollapseProps['scrollToTop']) => (
    <Collapse
      key={`collapse-${section.id}`}
      isControlled
      selected={selected}
      onToggle={setSelected}
      scrollRef={scrollRef}
      scrollToTop={onScrollRequest}
      disableAccording={disableAccording}
      style={[styles.section, collapseStyle]}
      {...section}
    />
  );

  if (renderType === AccordionRenderType.List) {
    return (
      <View style={contentContainerStyle}>
        {header}
        {data.map((section) => renderSection(section, scrollToTop))}
      </View>
    );
  }

  // The section that has just closed moves the others, and the list knows their new places only after this layout.
  const scrollToSection = (index: number) =>
    requestAnimationFrame(() => list.current?.scrollToIndex({ index, animated }));

  return (
    <FlatList
      ref={list}
      data={data}
      extraData={selected}
      keyExtractor={(section, index) => `${index}-${section.id}`}
      renderItem={({ item, index }) => renderSection(item, () => scrollToSection(index))}
      ListHeaderComponent={header}
      contentContainerStyle={contentContainerStyle}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated })
      }
      {...listProps}
    />
  );
}

const styles = StyleSheet.create({ header: { marginVertical: unit(3) }, section: { marginBottom: unit(1.5) } });
