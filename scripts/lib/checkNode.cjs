// Loaded first (`node -r`). Only uses old syntax, so that it also runs with old versions of Node.
var version = process.versions.node;
var parts = version.split('.').map(Number);
var oldestOf = { 20: 19, 22: 13 };

if (parts[0] < 24 && !(parts[1] >= oldestOf[parts[0]])) {
  console.error('Ravelo needs Node 20.19+, 22.13+ or 24+; this is Node ' + version + '.');
  process.exit(1);
}
