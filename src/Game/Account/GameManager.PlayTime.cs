namespace Game;

/// <summary>Time spent playing, battles that play by themselves, and advertising.</summary>
public partial class GameManager
{
    const float Minute = 60;

    /// <summary>Opened by a premium tier.</summary>
    public bool isActiveAutoMode;
    public bool isActivedAutoAttack, isActivedAutoSkill, isActivedAutoPVP;
    /// <summary>After a stage: on to the next one, or the same again.</summary>
    public bool isActivedAutoNextMap, isActivedAutoRepeat;

    /// <summary>How the heroes played by themselves when another took their place.</summary>
    readonly Dictionary<DataCreatePlayerInfo, (bool, bool, bool, bool, bool)> ownPlay = [];

    public bool removeAds;
    public Action? callRemoveAds;

    public void StartTimeSlotPlay()
    {
        StopTimeSlotPlay();
        Every(Minute, Minute, StartTimeMinute, real: true);
    }

    public void StopTimeSlotPlay() => Cancel(StartTimeMinute);

    public void StartTimeMinute() => GameCounter.Instance.allTimeCounterData.totalPlayedTimeMinutes++;

    /// <summary>Nobody plays by himself because another one did.</summary>
    void ChangeAuto(DataCreatePlayerInfo? from, DataCreatePlayerInfo to)
    {
        if (from != null) ownPlay[from] = (isActivedAutoAttack, isActivedAutoSkill, isActivedAutoPVP, isActivedAutoNextMap, isActivedAutoRepeat);
        (isActivedAutoAttack, isActivedAutoSkill, isActivedAutoPVP, isActivedAutoNextMap, isActivedAutoRepeat) = ownPlay.GetValueOrDefault(to);
    }

    static bool IsArena(TypeMode mode) => mode is TypeMode.Ladder or TypeMode.PVPMode;

    public void SetAutoAttack(TypeMode mode, bool isActive)
    {
        if (IsArena(mode)) isActivedAutoPVP = isActive;
        else isActivedAutoAttack = isActive;
    }

    public void SetAutoSkill(TypeMode mode, bool isActive)
    {
        if (IsArena(mode)) isActivedAutoPVP = isActive;
        else isActivedAutoSkill = isActive;
    }

    public bool IsActivedAutoAttack(TypeMode mode) => IsArena(mode) ? isActivedAutoPVP : isActivedAutoAttack;
    public bool IsActivedAutoSkill(TypeMode mode) => IsArena(mode) ? isActivedAutoPVP : isActivedAutoSkill;
    public bool IsActiveAutoMode => isActiveAutoMode || Ledger.TotalTimeAuto > 0;

    /// <summary>For good.</summary>
    public void RemoveAdInGame()
    {
        Preferences.Set(UtilityGame.RemoveAds, UtilityGame.TRUE);
        removeAds = true;
        if (UtilityGame.IsLoadedSceneMainMenu()) callRemoveAds?.Invoke();
    }

    public void SetRemoveAds() => removeAds = Preferences.Has(UtilityGame.RemoveAds);
}
