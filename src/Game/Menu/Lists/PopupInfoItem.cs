namespace Game;

/// <summary>Tells about one item or currency.</summary>
public sealed partial class PopupInfoItem : AnimatorPanel;
