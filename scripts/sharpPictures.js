/** A browser always asks for a picture's lowest density. What it gets is the double one, so that it looks sharp. */
module.exports = (asset) => {
  const double = asset.files[asset.scales.indexOf(2)];
  return double ? { ...asset, files: [double, ...asset.files.slice(1)] } : asset;
};
