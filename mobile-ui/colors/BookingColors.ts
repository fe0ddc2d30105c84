/** For the buttons that offer a time. */
export const BookingColors = {
  selected: '#9069DD',
  rightNowGradient: ['#6bce00', '#32b600'],
} as const;

/** For the session cards and the screens that list them. */
export const SessionCardColors = {
  text: '#384252',
  primary: '#6732D1',
  neutralDark02: '#6B7280',
  neutralColorLight: '#E5E7EB',
  backgroundColor: '#F7F9FA',
  borderColor: '#B89FEA',
  invertedBackground: '#f5f0fd',
  badgeLight: '#EEE6FC',
  badgeDark: '#5127A4',
  disabledButton: '#F0F2F5',
  destructive: '#C8191E',
  inactiveTab: '#848E99',
  veil: 'rgba(255,255,255,0.7)',
  shadow: 'rgba(31, 41, 55, 0.08)',
  outline: '#241249',
} as const;

/** For the signs that say how a change to recurring sessions has ended. */
export const RecurrenceColors = { success: '#58E38B', error: '#FF2026' } as const;
