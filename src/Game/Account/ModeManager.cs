namespace Game;

/// <summary>Knows which kind of battle is played or prepared, and which kinds are open.</summary>
public partial class ModeManager : SingletonMonoDontDestroy<ModeManager>
{
    public TypeMode CurrentModePlay { get; set; }

    /// <summary>Hero against hero.</summary>
    public bool IsFightingMode => CurrentModePlay is TypeMode.PVPMode or TypeMode.Ladder || IsAutoMode;

    /// <summary>Both sides play by themselves.</summary>
    public bool IsAutoMode => CurrentModePlay is TypeMode.AutoDuelMode or TypeMode.AutoEventRaid or TypeMode.AutoFullTeamBattle;
}
