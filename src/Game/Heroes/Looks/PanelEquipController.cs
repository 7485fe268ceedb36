namespace Game;

/// <summary>Shows a costume on its hero.</summary>
public sealed partial class PanelEquipController : AnimatorPanel;
