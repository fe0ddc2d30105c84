export const fontFamily = 'FiraSans';
