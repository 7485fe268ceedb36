namespace Game;

/// <summary>Asks to show how a hero is built.</summary>
/// <param name="callBack">Begins a fight with the hero.</param>
public sealed record ViewFightData(DataPlayerInGamePlay data, Action? callBack)
{
    public bool isCanFight = true;

    /// <summary>The window that asks stays open below.</summary>
    public bool isKeepParent;
}
