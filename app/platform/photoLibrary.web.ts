/** Browsers ask when the user picks a picture. */
export const requestPhotoPermission = async (): Promise<boolean> => true;

/** Pages have no photo library: the picture stays where it is. */
export async function saveToPhotos(_path: string): Promise<void> {}
