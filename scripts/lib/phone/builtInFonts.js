const TEXT_FACES = { Light: 300, Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 };

const textFonts = Object.entries(TEXT_FACES).flatMap(([calibre, weight]) =>
  [false, true].map((isItalic) => {
    const face = `${weight}${calibre}${isItalic ? '_Italic' : ''}`;
    return {
      fontFamily: `FiraSans-${calibre}${isItalic ? 'Italic' : ''}`,
      path: `./node_modules/@expo-google-fonts/fira-sans/${face}/FiraSans_${face}.ttf`,
      weight,
      style: isItalic ? 'italic' : 'normal',
    };
  }),
);

const fonts = [
  ...textFonts,
  { fontFamily: 'icomoon', path: './mobile-ui/icons/assets/icomoon.ttf', weight: 400 },
  { fontFamily: 'corvel-icon', path: './mobile-ui/corvel/icon/assets/corvel-icon.ttf', weight: 400 },
];

/** The font plugin's options. iOS takes each name from its file; Android must be told name, weight and slant. */
module.exports = {
  ios: { fonts: fonts.map(({ path }) => path) },
  android: { fonts: fonts.map(({ fontFamily, ...definition }) => ({ fontFamily, fontDefinitions: [definition] })) },
};
