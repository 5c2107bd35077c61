// Parts of the service worker that its library does not bring.

// Where a browser knows how, the network and the cache race: the worker takes longer to wake than a good line answers.
self.addEventListener('install', event => {
  const source = 'race-network-and-fetch-handler';
  event.addRoutes?.([
    { condition: { requestMode: 'navigate' }, source },
    { condition: { urlPattern: new URLPattern({ pathname: '/assets/*' }) }, source },
    // Questions to the services never wait for the worker.
    { condition: { requestMethod: 'POST' }, source: 'network' },
  ]);
});

// Whoever reloads a page wants the newest build, however slow the line is.
self.addEventListener('fetch', event => {
  const { mode, cache } = event.request;
  if (mode !== 'navigate' || cache !== 'no-cache') return;
  event.stopImmediatePropagation();
  event.respondWith(fetch(event.request).catch(() => caches.match('/index.html', { ignoreSearch: true })));
});

// The browser's own cache goes first for the first scripts: of those that come out of a worker's cache it prepares a
// compiled copy for later visits, and the first screen waits for that.
self.addEventListener('fetch', event => {
  const { request } = event;
  if (!/\/assets\/(index|start|nl|fr|en)-/.test(request.url)) return;
  event.stopImmediatePropagation();
  event.respondWith(
    fetch(request.url, { mode: 'same-origin', cache: 'only-if-cached' })
      .catch(() => caches.match(request.url))
      .then(kept => kept ?? fetch(request)),
  );
});
