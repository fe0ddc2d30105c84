import type { ColorModeSet } from 'mobile-ui/types';

// The dark mode has no colours of its own yet.
const inBothModes = <Table>(table: Table): ColorModeSet<Table> => ({ light: table, dark: table });

export const MajorelleBlue = inBothModes({
  100: '#E7DDFD',
  200: '#CFBCFC',
  300: '#B399F8',
  400: '#9A7EF1',
  500: '#7655E9',
  600: '#593EC8',
  700: '#402AA7',
  800: '#2B1B87',
  900: '#1C106F',
});

export const Bittersweet = inBothModes({
  100: '#FFEBDF',
  200: '#FFD3BF',
  300: '#FFB5A0',
  400: '#FF9988',
  500: '#FF6B61',
  600: '#DB4649',
  700: '#B7303E',
  800: '#931E34',
  900: '#7A122E',
});

export const DarkTurquoise = inBothModes({
  100: '#CFFCED',
  200: '#A1FAE4',
  300: '#71F1DD',
  400: '#4CE4D9',
  500: '#18D1D3',
  600: '#11A5B5',
  700: '#0C7E97',
  800: '#075B7A',
  900: '#044265',
});

export const CyberYellow = inBothModes({
  100: '#FEF9CB',
  200: '#FEF198',
  300: '#FEE765',
  400: '#FEDE3F',
  500: '#FECE00',
  600: '#DAAC00',
  700: '#B68D00',
  800: '#936E00',
  900: '#795900',
});

const grays = {
  0: '#FFFFFF',
  200: '#F8F9FA',
  300: '#F1F3F5',
  400: '#E9ECEF',
  500: '#DEE2E6',
  600: '#CED4DA',
  700: '#ADB5BD',
  800: '#868E96',
  900: '#495057',
  1000: '#343A40',
  1100: '#212529',
};
export const GrayColors = inBothModes(grays);

export const SemanticColors = inBothModes({
  Success: '#28DF99',
  Info: '#1DCEF2',
  Warning: '#FCAB41',
  Danger: '#DD2C00',
});

export const Gradients = inBothModes({
  Grad1: ['#CFBCFC', '#8EC5FC'],
  Grad2: ['#7655E9', 'rgba(118, 85, 233, 0.7)'],
  Grad3: ['#7655E9', '#CFBCFC'],
} as const);

export const TextColors = inBothModes({
  DarkGray: grays[1100],
  MediumGray: grays[900],
  SoftGray: grays[800],
  LightGray: grays[500],
  White: grays[0],
  PhthaloGreen: '#0E3823',
  SlateGray: '#6B7280',
});

export const BackgroundColors = inBothModes({
  White: grays[0],
  0: grays[0],
  100: grays[200],
  200: grays[300],
  300: grays[400],
  400: grays[600],
  500: grays[700],
  Mist: '#F7F9FA',
  Slate: '#384252',
  Charcoal: '#1F2937',
  Midnight: '#162637',
  Ultramarine: '#2255FF',
});

export const Shadows = inBothModes({
  Box: {
    shadowColor: '#000000',
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.39,
    shadowRadius: 5.3,
    elevation: 13,
  },
  Card: {
    shadowColor: 'rgba(77, 92, 101, 0.15)',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 1,
    shadowRadius: 4,
    elevation: 5,
  },
});
