export const miniPlayerHeight = 56;
