// In milliseconds, to read the thanks; then the app closes the form.
setTimeout(() => window.parent.postMessage({ survey: 'done' }, location.origin), 1500);
