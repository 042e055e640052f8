/** Of the dialog of a vein, and of a town, which has no seats. */
export const HEIGHT = { vein: 898, town: 160 };
