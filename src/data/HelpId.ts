// biome-ignore format: one each on a line would be a long list of nothing
const numbers = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31,
  32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49, 50, 51, 52, 53, 54, 55, 56, 57, 58, 59, 60,
  61, 63, 65, 66, 67, 68, 69, 70, 71, 72, 73, 75, 76, 77, 78, 79, 80, 81, 82, 83, 84, 85, 86, 87, 88, 89, 90, 91, 92,
  94, 95, 98, 99, 100, 101, 102, 103, 104, 105, 106, 107, 108, 109, 110, 111, 112, 113, 114, 115, 116, 117, 120, 121,
  122, 123, 124, 125, 126, 127, 135, 136, 182, 183, 184, 189, 190, 191, 192, 193, 194, 195, 196, 197, 198, 199, 200,
  201, 202, 203, 204, 205, 206, 207, 208, 209,
] as const;

type HelpIds = { readonly [Id in (typeof numbers)[number] as `HELP_MISC_${Id}`]: Id };

/** Texts that the server explains features with. Code speaks of them by the words in `Help`. */
export const HelpId = Object.fromEntries(numbers.map((id) => [`HELP_MISC_${id}`, id])) as unknown as HelpIds;
