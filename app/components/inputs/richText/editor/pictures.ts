import { Fragment, type Node } from 'prosemirror-model';

import { nodes, type Written, withAttribute } from './schema';

/** In pixels, for the longer side: a page of small print stays readable. */
const LONGEST_SIDE = 1600;
const QUALITY = 0.8;
/** In characters, of a picture that is part of the text. */
const LARGE = 400_000;

const isLarge = ({ type, attrs }: Node) =>
  type === nodes.image &&
  attrs.attributes.src?.startsWith('data:') &&
  attrs.attributes.src.length > LARGE;

export function hasLargePicture(content: Fragment) {
  let isFound = false;
  content.descendants((node) => {
    isFound ||= isLarge(node);
  });
  return isFound;
}

async function shrink(source: string): Promise<string> {
  const picture = new Image();
  picture.src = source;
  await picture.decode();
  const { naturalWidth, naturalHeight } = picture;
  const scale = Math.min(1, LONGEST_SIDE / Math.max(naturalWidth, naturalHeight));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(naturalWidth * scale);
  canvas.height = Math.round(naturalHeight * scale);
  const paper = canvas.getContext('2d');
  if (!paper) return source;
  // What shows through would turn black.
  paper.fillStyle = 'white';
  paper.fillRect(0, 0, canvas.width, canvas.height);
  paper.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const smaller = canvas.toDataURL('image/jpeg', QUALITY);
  return smaller.length < source.length ? smaller : source;
}

/** A photo as it comes from a camera would fill the device's storage, which keeps the text until it is saved. */
export async function shrinkPictures(content: Fragment): Promise<Fragment> {
  const smaller = content.content.map(async (node) => {
    if (!isLarge(node)) return node.isLeaf ? node : node.copy(await shrinkPictures(node.content));
    const { src: source } = node.attrs.attributes;
    // One that can't be read stays as it came.
    const src = await shrink(source).catch(() => source);
    return node.type.create(withAttribute(node.attrs as Written, 'src', src), null, node.marks);
  });
  return Fragment.from(await Promise.all(smaller));
}
