/** Screen readers on phones go by what can be seen. */
export const CellInOrder = undefined;
