// Dresses a stage page in the layout that its address names: "kit.html?layout=w320".
const layout = new URLSearchParams(location.search).get('layout') ?? 'browser';
document.write(`<link rel="stylesheet" href="main_${layout}.css" />`);
document.documentElement.className = layout;
sessionStorage.setItem('LayoutTargetName', layout);
