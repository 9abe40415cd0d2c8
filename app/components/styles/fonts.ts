/**
 * Font families by weight; each weight is a family of its own.
 */
export const fonts = {
  roboto: { regular: 'Roboto', medium: 'Roboto-Medium', bold: 'Roboto-Bold' },
  workSans: { semiBold: 'WorkSans-SemiBold', regular: 'WorkSans' },
} as const;
