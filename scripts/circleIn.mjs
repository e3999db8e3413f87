/** Modules that need each other at once, if there are any: one of them finds the others empty. `asks` = what each needs. */
export function circleIn(modules) {
  const done = new Set();
  const path = [];
  function follow(id) {
    if (path.includes(id)) return path.slice(path.indexOf(id));
    if (done.has(id)) return undefined;
    path.push(id);
    const circle = modules.get(id).asks.reduce((found, next) => found ?? follow(next), undefined);
    done.add(path.pop());
    return circle;
  }
  return [...modules.keys()].reduce((found, id) => found ?? follow(id), undefined);
}
