/** An average as Brazilians write it: "4,85", "5". */
export const formatRating = (value = 0) => String(Math.round(value * 100) / 100).replace('.', ',');
