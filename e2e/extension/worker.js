// Empty: the journey runs its own code here, as an extension can press the browser's buttons.
