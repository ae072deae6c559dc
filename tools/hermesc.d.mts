export const hermesc: string;
