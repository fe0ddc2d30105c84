/** Of the buttons that offer a time. */
export const BookingColors = {
  selected: '#9069DD',
  rightNowGradient: ['#6bce00', '#32b600'],
} as const;
