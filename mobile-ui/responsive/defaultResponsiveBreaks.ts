import type { IResponsiveScreenBreaks } from 'mobile-ui/types';

export const defaultResponsiveBreaks: IResponsiveScreenBreaks = { small: 640, medium: 750, large: 828 };
