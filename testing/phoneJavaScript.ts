/**
 * Takes away what Node has and Hermes lacks, so that a test fails where a phone would. Hermes runs the app on phones; its
 * version stands in node_modules/react-native/sdks/.hermesv1version, and its release notes tell what a newer one adds.
 * eslint.config.js names the same, with the way out.
 */
const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
const missing: [owner: object, names: string[]][] = [
  [globalThis, ['crypto', 'FinalizationRegistry', 'Iterator']],
  [Intl, ['DisplayNames', 'DurationFormat', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']],
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Promise, ['try', 'withResolvers']],
  [Set.prototype, ['union', 'intersection', 'difference', 'symmetricDifference']],
  [Set.prototype, ['isSubsetOf', 'isSupersetOf', 'isDisjointFrom']],
  [String.prototype, ['isWellFormed', 'toWellFormed']],
  [iterators, ['map', 'filter', 'flatMap', 'take', 'drop', 'reduce', 'toArray', 'forEach', 'some', 'every', 'find']],
];
for (const [owner, names] of missing) for (const name of names) Reflect.deleteProperty(owner, name);
