import { Bittersweet, GrayColors } from './palette';

/** For the three levels of emotions. */
export const MoodColors = { positive: '#1ED760', neutral: GrayColors.light[400], negative: Bittersweet.light[600] };
