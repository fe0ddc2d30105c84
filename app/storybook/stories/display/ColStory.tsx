import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { Col } from 'mobile-ui/grid/Col';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

export function ColStory() {
  const { primary, secondary, background, overlay } = defaultTheme();
  const text = (lines: string, color?: string) => (
    <Text.Caption align="center" color={color}>
      {lines}
    </Text.Caption>
  );
  return (
    <>
      <Col width={2} style={[styles.col, { height: unit(10), backgroundColor: primary }]}>
        {text('2 columns, no left pad, fixed height', Color.White)}
      </Col>
      <Col width={3} style={[styles.col, { height: unit(10), alignSelf: 'center', backgroundColor: secondary }]}>
        {text('3 columns, centered, fixed height')}
      </Col>
      <Col width={[2, 3]} leftPad={2} style={[styles.col, { aspectRatio: 3, backgroundColor: background.support }]}>
        {text('2 columns phone, left pad 2\n3 columns tablet, left pad 2\nwith aspectRatio 3/1')}
      </Col>
      <Col width={[2, 4]} leftPad={[1, 3]} style={[styles.col, { backgroundColor: overlay }]}>
        {text('2 columns phone\nleft pad 1\n4 columns tablet\nleft pad 3')}
      </Col>
    </>
  );
}

const styles = StyleSheet.create({ col: { justifyContent: 'center', marginBottom: unit(2) } });
