namespace Game;

/// <summary>Whose work the game stands on.</summary>
public sealed class ControlUICredit : StaticPanel;
