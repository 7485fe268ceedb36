namespace Game;

/// <summary>A command of the developer console that takes test mode.</summary>
public sealed class TesterCommandAttribute(string does) : CommandAttribute(does)
{
    public const string IsOff = "Test mode is off. SetCheat switches it on.";

    public override string Obstacle => Hub.isTest ? "" : IsOff;
}
