import { Color } from 'mobile-ui/colors/Color';
import { SurfaceColors } from 'mobile-ui/colors/SurfaceColors';
import { unit } from 'mobile-ui/grid/unit';
import { Dimensions, StyleSheet } from 'react-native';

const windowWidth = Dimensions.get('window').width;

export const SIDE_MARGIN = unit(2.5);
export const BALLOON_RADIUS = unit(2.5);
/** The greatest width of the user's balloon. */
const MESSAGE_MAX_WIDTH = windowWidth > 550 ? 550 : windowWidth - 2 * SIDE_MARGIN;
/** The greatest width of the bot's balloon, which leaves room for the share button. */
export const MESSAGE_MAX_CONTAINER_WIDTH = MESSAGE_MAX_WIDTH - 50;
export const BOT_BALLOON_COLOR = Color.hexToRGBA(SurfaceColors.Lavender, 0.25);

const bubble = {
  minHeight: unit(5),
  justifyContent: 'center',
  borderRadius: BALLOON_RADIUS,
  overflow: 'hidden',
} as const;

export const balloonStyles = StyleSheet.create({
  bot: {
    ...bubble,
    alignSelf: 'flex-start',
    maxWidth: MESSAGE_MAX_CONTAINER_WIDTH,
    borderBottomLeftRadius: 0,
    backgroundColor: BOT_BALLOON_COLOR,
  },
  user: {
    ...bubble,
    alignSelf: 'flex-end',
    maxWidth: MESSAGE_MAX_WIDTH,
    borderBottomRightRadius: 0,
    backgroundColor: Color.Primary,
  },
  text: { paddingVertical: unit(2), paddingHorizontal: unit(2.5) },
});
