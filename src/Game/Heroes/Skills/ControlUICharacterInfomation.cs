namespace Game;

/// <summary>What a hero is and can do.</summary>
public sealed partial class ControlUICharacterInfomation : AnimatorPanel;
