/** What a request costs, in letters of code that could have come instead. */
const requestCost = 8000;

/**
 * Sorts the app's modules into files. Of each module it reads `size`, `asks` (the modules needed at once) and `late`
 * (those imported later). `start` is what the modules in `runs` need; `late` is the rest, in files: `filesOf` tells which
 * of them a late import needs, by number. The first `later` of them serve screens that come after the first.
 *
 * What the same late imports need lies together. Small files are joined where that saves more requests than it loads in
 * vain; but what the start itself imports late, the home above all, never loads anything in vain.
 */
export function sortModules(modules, runs) {
  const start = needs(modules, runs);
  const importedBy = (ids) => new Set([...ids].flatMap((id) => modules.get(id).late));
  const soon = importedBy(start);
  const users = new Map();
  for (const entry of importedBy(modules.keys()))
    for (const id of needs(modules, [entry], start)) users.set(id, [...(users.get(id) ?? []), entry]);

  const groups = new Map();
  for (const [id, entries] of users) {
    const key = entries.join();
    const group = groups.get(key) ?? {
      ids: [],
      size: 0,
      users: new Set(entries),
      soon: `${entries.filter((entry) => soon.has(entry))}`,
    };
    group.ids.push(id);
    group.size += modules.get(id).size;
    groups.set(key, group);
  }
  const files = joinSmall([...groups.values()]);
  const isForLater = (file) => [...file.users].some((entry) => !soon.has(entry));
  const later = files.filter(isForLater);
  const late = [...later, ...files.filter((file) => !isForLater(file))];
  const filesOf = (entry) => late.flatMap((file, n) => (file.users.has(entry) ? [n] : []));
  return { start: [...start], late: late.map(({ ids }) => ids), filesOf, later: later.length };
}

/** All that the modules need at once, themselves included, leaving out what is there already. */
function needs(modules, ids, there = new Set(), found = new Set()) {
  for (const id of ids)
    if (!there.has(id) && !found.has(id)) needs(modules, modules.get(id).asks, there, found.add(id));
  return found;
}

function joinSmall(files) {
  const bySize = files.sort((a, b) => a.size - b.size);
  return bySize.filter((small, n) => {
    const gains = bySize.slice(n + 1).map((other) => [gainOf(small, other), other]);
    const [gain, best] = gains.reduce((a, b) => (b[0] > a[0] ? b : a), [0]);
    if (!gain) return true;
    best.ids.push(...small.ids);
    best.size += small.size;
    best.users = new Set([...best.users, ...small.users]);
    return false;
  });
}

/** What joining two files saves in requests, less what it makes their users load in vain. */
function gainOf(a, b) {
  if (a.soon !== b.soon) return 0;
  const both = [...a.users].filter((user) => b.users.has(user)).length;
  return both * requestCost - (a.users.size - both) * b.size - (b.users.size - both) * a.size;
}
