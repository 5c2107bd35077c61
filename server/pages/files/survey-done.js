// Long enough to read the thanks; then the app takes the form away.
setTimeout(() => window.parent.postMessage({ survey: 'done' }, location.origin), 1500);
