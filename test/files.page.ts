// Stands in for files.ts in a page, whose server draws whatever it is asked for.
export const asked = new Set<string>();
export const checkFiles = async () => {};
