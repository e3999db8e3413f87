/**
 * Removes what Node has but Hermes hasn't, so that a test fails where a phone would. Hermes runs the app on phones. Its
 * version is in node_modules/react-native/sdks/.hermesv1version; its release notes say what a newer one adds.
 * eslint.config.js forbids the same functions and names alternatives.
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
