import { os } from 'app/platform/os';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Easing } from 'react-native';

export const INPUT_HEIGHT = unit(6.5);
export const INPUT_RADIUS = unit(1);

export const LABEL_SIZE_NATURAL = 16;
export const LABEL_SIZE_FOCUSED = 12;
export const LABEL_FOCUSED_POSITION = unit(os.name === 'ios' ? -3.9 : -4.2);

export const BACKGROUND_NATURAL = Color.Background.White;
export const BACKGROUND_DISABLED = Color.Background[300];
export const BACKGROUND_FOCUSED = Color.Majorelle[100];

export const VALUE_COLOR_NATURAL = Color.Text.MediumGray;
export const VALUE_COLOR_DISABLED = Color.Text.SoftGray;

export const ANIMATION_EASING = Easing.bezier(0.65, 0.21, 0.15, 1);
export const ANIMATION_DURATION = 200;

export const ICON_CONTAINER_SIZE = unit(3);
export const ICON_MARGIN = unit(1);

/** The left slot of the phone field, which holds the flag and its arrow. */
export const LEFT_ICON_WIDTH = unit(5);
