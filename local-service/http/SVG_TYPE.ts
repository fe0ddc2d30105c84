export const SVG_TYPE = 'image/svg+xml; charset=utf-8';
