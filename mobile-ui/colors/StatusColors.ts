/** The traffic-light colours of a status tag, each with the colour of the text on it. */
export const StatusColors = {
  Green: { backgroundColor: '#1CA44E', color: '#FFFFFF' },
  Amber: { backgroundColor: '#FDBE08', color: '#000000' },
  Red: { backgroundColor: '#C8191E', color: '#FFFFFF' },
};
