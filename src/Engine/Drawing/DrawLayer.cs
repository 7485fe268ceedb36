namespace Engine;

/// <summary>Back to front.</summary>
public enum DrawLayer { Back, Default, Front, Interface, Popups }
