export const OPACITIES = { mutedText: 0.5, mutedColor: 0.1, mutedBorders: 0.2, unselectedIcon: 0.7 };
