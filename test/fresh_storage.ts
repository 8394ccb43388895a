/** Module tests take turns in one tab. None may find what the file before it has stored. */
sessionStorage.clear();
localStorage.clear();
