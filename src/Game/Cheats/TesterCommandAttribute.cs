namespace Game;

/// <summary>A command of the developer console that takes test mode.</summary>
public sealed class TesterCommandAttribute(string does) : CommandAttribute(does + "; in test mode")
{
    public override string Obstacle => Hub.isTest ? "" : "test mode is off. SetCheat switches it on.";
}
