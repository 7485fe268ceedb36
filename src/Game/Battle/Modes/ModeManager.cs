namespace Game;

/// Knows which kind of battle is played or prepared, and which kinds are open.
public partial class ModeManager : SingletonMonoDontDestroy<ModeManager>
{
    public TypeMode CurrentModePlay { get; set; }

    /// Hero against hero.
    public bool IsFightingMode => CurrentModePlay is TypeMode.PVPMode or TypeMode.Ladder || IsAutoMode;

    /// Both sides play by themselves.
    public bool IsAutoMode => CurrentModePlay is TypeMode.AutoDuelMode or TypeMode.AutoEventRaid or TypeMode.AutoFullTeamBattle;
}
