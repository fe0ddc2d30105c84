export const isSmallHeight = (height: number) => height <= 667;
