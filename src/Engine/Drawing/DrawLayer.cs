namespace Engine;

/// Back to front.
public enum DrawLayer { Back, Default, Front, Interface, Popups }
