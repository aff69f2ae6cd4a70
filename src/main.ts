// Loads the modules in their fixed order, then starts the boot.
