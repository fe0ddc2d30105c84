import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';

const theme = defaultTheme();
const bubbles = { position: 'absolute', top: -10, width: unit(11), height: unit(11) } as const;

export const errorModalStyles = StyleSheet.create({
  holder: { position: 'absolute', top: 0, left: 0, flex: 1 },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: unit(2) },
  card: {
    width: '100%',
    maxWidth: 290,
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: Color.White,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  leftBubbles: { ...bubbles, left: -10 },
  rightBubbles: { ...bubbles, right: -15 },
  spider: { top: -4, width: unit(13), height: unit(15), marginBottom: 20 },
  title: { marginHorizontal: 17, color: theme.text.dark },
  message: { marginTop: 9, marginHorizontal: 17, color: theme.caption },
  buttonBox: { alignSelf: 'stretch', marginTop: 21, marginBottom: 27, marginHorizontal: 17 },
  button: { paddingHorizontal: 14 },
});
