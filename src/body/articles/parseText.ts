type Paragraph = { type: 'text' | 'boldText'; body: string };
type Picture = { type: 'image'; number: number };
/** A paragraph, a row of adjacent pictures, or the mark of a shop. */
export type Piece = Paragraph | Picture[] | { type: 'shop' };

/**
 * Parses the markup of the articles: each line is a paragraph, `<b>` makes the whole line bold, `<img_2>` is the second
 * picture.
 */
export function parseText(articleText: string): Piece[] {
  const pieces: Piece[] = [];
  for (const text of articleText.split(/\n|<img_/).filter(Boolean)) {
    const piece = readPiece(text);
    const last = pieces.at(-1);
    if (!('number' in piece)) pieces.push(piece);
    else if (Array.isArray(last)) last.push(piece);
    else pieces.push([piece]);
  }
  return pieces;
}

function readPiece(text: string): Paragraph | Picture | { type: 'shop' } {
  if (text === '<shop>') return { type: 'shop' };
  if (text.includes('<b>')) return { type: 'boldText', body: text.trim().replace(/<\s*\/?\s*b\s*>/g, '') };
  if (!text.includes('>')) return { type: 'text', body: text.trim() };
  return { type: 'image', number: Number(text.replace(/[^A-Za-z0-9]/g, '')) };
}
