/** For the cards, badges and prices that present a professional. */
export const ProfessionalColors = {
  star: '#FDBE08',
  mutedStar: '#eeb300',
  price: { color: '#4B740D', backgroundColor: '#ECF5DF' },
  popular: '#FF4099',
  courtesy: { color: '#C83278', backgroundColor: '#FFE8F3' },
  suggestion: '#303640',
  profileGround: '#F1F1F1',
} as const;

/** For the cards of recommended professionals. */
export const CardColors = {
  tag: {
    default: { color: undefined, backgroundColor: '#F7F9FA', weight: '400' },
    warning: { color: '#615121', backgroundColor: '#FFF6DD', weight: '500' },
    primary: { color: '#62275C', backgroundColor: '#FDE0FA', weight: '600' },
  },
  success: '#1ED760',
  price: { color: '#291454', subColor: '#848E99' },
  rating: '#333B43',
  caption: '#5A6570',
} as const;
