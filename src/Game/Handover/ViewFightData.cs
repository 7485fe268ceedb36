namespace Game;

/// <summary>Asks to show how a hero is built.</summary>
/// <param name="callBack">Begins a fight with him.</param>
public sealed record ViewFightData(DataPlayerInGamePlay data, Action? callBack)
{
    public bool isCanFight = true;

    /// <summary>The window that asks stays below.</summary>
    public bool isKeepParent;
}
