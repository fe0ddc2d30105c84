import type { RenderRules } from '@ronradtke/react-native-markdown-display';
import { type CorvelColor, resolveColor } from 'mobile-ui/corvel/tokens/resolveColor';
import { unit } from 'mobile-ui/grid/unit';
import { READ_BY_PARTS } from 'mobile-ui/layout/READ_BY_PARTS';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Markdown } from './Markdown';
import { markdownStyles } from './markdownStyles';

interface ICustomMarkdownProps {
  content: string;
  /** The colour of bold words and bullets. */
  color?: CorvelColor;
  textColor?: CorvelColor;
  textSize?: number;
  bulletIcon?: ReactNode;
  /** Styles the text column of a list item. */
  listItemStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const DEFAULT_COLOR = 'neutral.dark.400';

/** Its parser is heavy: keep it off the first screens. */
export function CustomMarkdown({
  content,
  color,
  textColor,
  textSize,
  bulletIcon,
  listItemStyle,
  testID = 'CustomMarkdown',
}: ICustomMarkdownProps) {
  const accent = resolveColor(color || DEFAULT_COLOR);
  const style = markdownStyles(accent, resolveColor(textColor || DEFAULT_COLOR), textSize);
  const bullet = bulletIcon ?? (
    <View style={[styles.bullet, { backgroundColor: accent }]} testID={`${testID}-bullet`} />
  );

  const rules: RenderRules = {
    bullet_list: (node, children) => (
      <View key={node.key} role="list" {...READ_BY_PARTS}>
        {children}
      </View>
    ),
    list_item: (node, children) => (
      <View key={node.key} role="listitem" style={styles.item}>
        <View style={styles.bulletColumn}>{bullet}</View>
        <View style={[styles.textColumn, listItemStyle]}>{children}</View>
      </View>
    ),
  };

  return (
    <View testID={testID}>
      <Markdown style={style} rules={rules}>
        {content}
      </Markdown>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  bulletColumn: { flex: 1, alignItems: 'center' },
  textColumn: { flex: 10, paddingVertical: unit(0.25) },
  bullet: { width: unit(1), height: unit(1), borderRadius: unit(0.5) },
});
