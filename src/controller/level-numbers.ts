/** The levels that a clip asks after, where it is shown on several and differs between them. */
export const FOREST = 4;
export const FOREST_CRAFT = 5;
export const FARM = 6;
export const FARM_CRAFT = 7;
export const LAKE = 8;
export const BEACH = 9;
