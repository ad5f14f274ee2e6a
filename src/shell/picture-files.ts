/** The two pictures that are stored as JPEG. */
const JPEGS = ['credit_screen800X480jpgcopy', 'Layer2'];

export const fileNameOf = (id: string): string => `${id}.${JPEGS.includes(id) ? 'jpg' : 'png'}`;
