/** Turns "GOING OUT" and "going out" into "Going out". */
export const capitalize = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();
