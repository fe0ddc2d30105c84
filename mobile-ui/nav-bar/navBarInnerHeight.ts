import { unit } from 'mobile-ui/grid/unit';

export const navBarInnerHeight = unit(7);
