/** A picture in the browser's memory as a form sends it. */
export async function picturePart(uri: string, name: string) {
  const picture = await fetch(uri);
  return new File([await picture.blob()], name, { type: 'multipart/form-data' });
}
