import type { NamedEntry } from 'app/services/professionals/Professional';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/corvel/Icon';
import type { GlyphName } from 'mobile-ui/corvel/icon/iconMap';
import { resolveColor } from 'mobile-ui/corvel/tokens/resolveColor';
import { unit } from 'mobile-ui/grid/unit';
import { CustomMarkdown } from 'mobile-ui/markdown/CustomMarkdown';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoldButton } from './FoldButton';

const FOLDED_ITEMS = 3;
const INK = 'neutral.dark.300';
const MARKDOWN_LOOK = { textSize: 12, color: INK, textColor: INK } as const;

interface IProfileBlockProps {
  title: string;
  titleIcon?: GlyphName;
  /** Follows the title. */
  tooltipIcon?: ReactNode;
  /** Stands under the title. */
  secondaryTitle?: ReactNode;
  rightComponent?: ReactNode;
  /** Markdown, as are the items of `list`. */
  text?: string;
  list?: string[];
  tagList?: string[];
  children?: ReactNode;
  ref?: Ref<View>;
  testID: string;
}

/** One titled section of a profile. Its lists start folded. */
export function ProfileBlock({ ref, text, list = [], tagList = [], children, testID, ...header }: IProfileBlockProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const shown = (items: string[]) => (isExpanded ? items : items.slice(0, FOLDED_ITEMS));

  return (
    <View ref={ref} style={styles.block} testID={testID}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <View style={styles.titleRow}>
            {header.titleIcon && <Icon name={header.titleIcon} size="sm" color="neutral.black" />}
            <Text.Body1 role="heading" weight="600" color={resolveColor(INK)}>
              {header.title}
            </Text.Body1>
            {header.tooltipIcon}
          </View>
          {header.secondaryTitle}
        </View>
        {header.rightComponent}
      </View>
      {text ? <CustomMarkdown {...MARKDOWN_LOOK} content={text} testID={`${testID}-block-text`} /> : null}
      {shown(list).map((item, index) => (
        <View key={item} style={styles.listRow} testID={`${testID}-block-list-${index}`}>
          <View style={styles.bullet} />
          <View style={styles.listText}>
            <CustomMarkdown {...MARKDOWN_LOOK} content={item} />
          </View>
        </View>
      ))}
      {tagList.length > 0 && (
        <View style={styles.tags}>
          {shown(tagList).map((tag, index) => (
            <View key={tag} style={styles.tag} testID={`${testID}-block-tag-list-${index}`}>
              <Text.Body3 weight="600" height={18} color={resolveColor('brand.400')}>
                {tag}
              </Text.Body3>
            </View>
          ))}
        </View>
      )}
      {Math.max(list.length, tagList.length) > FOLDED_ITEMS && (
        <FoldButton isExpanded={isExpanded} onChange={setIsExpanded} testID={`${testID}-fold`} />
      )}
      {children}
    </View>
  );
}

/** Draws nothing when there are no entries. */
export function TagBlock({ entries, ...props }: IProfileBlockProps & { entries?: NamedEntry[] }) {
  return entries?.length ? <ProfileBlock {...props} tagList={entries.map(({ name }) => name)} /> : null;
}

const styles = StyleSheet.create({
  block: { paddingVertical: unit(2), backgroundColor: Color.Background.White },
  header: { flexDirection: 'row', alignItems: 'center', gap: unit(1), paddingBottom: unit(1) },
  titles: { flex: 1, gap: unit(0.5) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  listRow: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  bullet: {
    width: unit(0.5),
    height: unit(0.5),
    borderRadius: unit(0.25),
    backgroundColor: resolveColor('brand.pure'),
  },
  listText: { flex: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: unit(1) },
  tag: {
    paddingVertical: unit(0.5),
    paddingHorizontal: unit(1),
    borderRadius: unit(2),
    backgroundColor: resolveColor('neutral.light.200'),
  },
});
