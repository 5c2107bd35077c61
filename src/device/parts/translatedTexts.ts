/**
 * A browser that translates the page replaces text nodes by `<font>` elements. React still changes and removes its
 * own text nodes, which fails when they are no longer in the page. This directs React's calls to the elements that
 * replaced them.
 */
const replacements = new WeakMap<Node, ChildNode>();

const isReplacement = (node: Node | null): node is HTMLElement => node?.nodeName === 'FONT';

/** The parent's child that is the node, contains it or replaced it. */
const findIn = (parent: Node, node: Node | null) => {
  let found = node;
  while (found && found.parentNode !== parent) found = found.parentNode ?? replacements.get(found) ?? null;
  return found;
};

const { removeChild, insertBefore } = Node.prototype;

const redirectReact = () => {
  Node.prototype.removeChild = function <Child extends Node>(this: Node, child: Child) {
    const present = findIn(this, child);
    if (present) removeChild.call(this, present);
    return child;
  };
  Node.prototype.insertBefore = function <Child extends Node>(this: Node, child: Child, next: Node | null) {
    insertBefore.call(this, child, findIn(this, next));
    return child;
  };
};

const observer = new MutationObserver(records => {
  for (const { type, target, addedNodes, removedNodes, previousSibling, nextSibling } of records) {
    // React changed a text that had been replaced: put it back, and the browser translates it again.
    if (type === 'characterData' && !target.isConnected) replacements.get(target)?.replaceWith(target);
    const replacement =
      removedNodes.length && [...addedNodes, previousSibling, nextSibling].find(isReplacement);
    if (!replacement) continue;
    if (Node.prototype.removeChild === removeChild) redirectReact();
    for (const text of removedNodes) {
      if (text.nodeType !== Node.TEXT_NODE) continue;
      replacements.set(text, replacement);
      observer.observe(text, { characterData: true });
    }
  }
});
observer.observe(document.body, { childList: true, subtree: true });
