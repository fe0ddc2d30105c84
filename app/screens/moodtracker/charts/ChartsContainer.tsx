import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface PrefixedText {
  prefix: string;
  text: string;
}

type FooterItem = string | PrefixedText | ReactElement;

export interface IChartCardProps {
  header?: string | ReactElement;
  footer?: FooterItem | FooterItem[];
}

/** The card around a chart. An empty one has no header, and leaves its whole width to a picture. */
export function ChartsContainer({
  header,
  footer,
  isEmpty = false,
  children,
}: IChartCardProps & { isEmpty?: boolean; children: ReactNode }) {
  return (
    <View style={styles.card}>
      {header && !isEmpty ? (
        <View style={[styles.block, styles.header]} testID="ChartsContainer-Header">
          {typeof header === 'string' ? (
            <Text.Subtitle3 role="heading" color={Color.Text.DarkGray} testID="ChartsContainer-HeaderText">
              {header}
            </Text.Subtitle3>
          ) : (
            header
          )}
        </View>
      ) : null}
      <View style={!isEmpty && styles.content}>{children}</View>
      {footer ? (
        <View testID="ChartsContainer-Footer">
          {[footer].flat().map((item, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: the items have no names, and never change places.
              key={index}
              style={[styles.block, styles.footer]}
              testID={`ChartsContainer-FooterItem${Array.isArray(footer) ? `-${index}` : ''}`}
            >
              <FooterContent item={item} index={index} />
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

function FooterContent({ item, index }: { item: FooterItem; index: number }) {
  if (typeof item === 'string') {
    return (
      <Text.Body2 color={Color.Text.MediumGray} testID={`ChartsContainer-FooterText-${index}`}>
        {item}
      </Text.Body2>
    );
  }
  if (!('prefix' in item)) return item;
  return (
    <View style={styles.prefixed} testID={`ChartsContainer-FooterChart-${index}`}>
      <View style={styles.badge}>
        <Text.Subtitle3 color={Color.Bittersweet[900]}>{item.prefix}</Text.Subtitle3>
      </View>
      <Text.Body2 color={Color.Text.MediumGray} style={styles.text}>
        {item.text}
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: unit(2), backgroundColor: Color.White },
  content: { padding: unit(2) },
  block: { marginHorizontal: unit(2), paddingVertical: unit(2), borderColor: Color.Grays[400] },
  header: { borderBottomWidth: 1 },
  footer: { borderTopWidth: 1 },
  prefixed: { flexDirection: 'row', alignItems: 'center', gap: unit(1.5) },
  badge: {
    width: unit(5),
    height: unit(5),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit(2.5),
    backgroundColor: Color.Bittersweet[100],
  },
  text: { flex: 1 },
});
