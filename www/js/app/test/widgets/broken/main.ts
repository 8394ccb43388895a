// Throws while it is evaluated, so importing this widget always fails.
throw new Error('This widget can not be loaded');
