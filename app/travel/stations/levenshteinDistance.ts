/** The least number of characters to add, remove or exchange that turns one text into the other. */
export function levenshteinDistance(one: string, other: string): number {
  // `distances[i]` is the distance between the first `i` characters of `other` and the part of `one` read so far.
  const distances = new Uint16Array(other.length + 1).map((_, index) => index);
  for (let i = 1; i <= one.length; i += 1) {
    let [diagonal, left] = [i - 1, i];
    distances[0] = i;
    for (let j = 1; j <= other.length; j += 1) {
      const above = distances[j] as number;
      const exchanged = one.charCodeAt(i - 1) === other.charCodeAt(j - 1) ? diagonal : diagonal + 1;
      left = Math.min(exchanged, above + 1, left + 1);
      distances[j] = left;
      diagonal = above;
    }
  }
  return distances[other.length] as number;
}

/** The same as a Levenshtein distance of at most 1, but much faster. */
export function isAtMostOneEditApart(one: string, other: string): boolean {
  if (Math.abs(one.length - other.length) > 1) return false;
  let start = 0;
  while (start < one.length && one[start] === other[start]) start += 1;
  let [end, otherEnd] = [one.length, other.length];
  while (end > start && otherEnd > start && one[end - 1] === other[otherEnd - 1]) {
    end -= 1;
    otherEnd -= 1;
  }
  return end - start <= 1 && otherEnd - start <= 1;
}
