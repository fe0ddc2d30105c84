import type { FontWeight } from 'mobile-ui/typography/fontFace';

export interface ITagColors {
  backgroundColor: string;
  color?: string;
  weight: FontWeight;
  borderColor?: string;
  borderWidth?: number;
}

export const TagColors = {
  default: { backgroundColor: '#F7F9FA', weight: '400' },
  light: {
    backgroundColor: '#ffffff',
    weight: '400',
    borderColor: '#E9ECEF',
    borderWidth: 1,
    active: {
      button: { borderColor: '#6732D1', borderWidth: 2 },
      default: { backgroundColor: '#6732D1', color: '#ffffff', borderColor: undefined, borderWidth: 0 },
    },
  },
  warning: { backgroundColor: '#FFF6DD', color: '#615121', weight: '500' },
  primary: { backgroundColor: '#FDE0FA', color: '#62275C', weight: '600' },
  positive: { backgroundColor: '#C2ECC5', color: '#245627', weight: '600' },
  complementary: { backgroundColor: '#DF3CCF', color: '#ffffff', weight: '600' },
  attention: { backgroundColor: '#FF958E', color: '#6b2e2a', weight: '600' },
} as const;

export type TagVariant = Exclude<keyof typeof TagColors, 'default'>;
