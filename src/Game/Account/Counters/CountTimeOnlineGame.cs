namespace Game;

/// <summary>The game's clock: counts the seconds of this run, in all scenes, and does what comes again and again.</summary>
public sealed class CountTimeOnlineGame : Component
{
    const int Minute = 60;

    /// <summary>Seconds since the start.</summary>
    public int time;

    readonly Dictionary<int, ActionRepeatTimeOnGame> repeatActionWithTime = [];

    readonly List<(int Id, ActionRepeatTimeOnGame Action)> newActions = [];
    readonly List<int> removeActionIds = [];
    bool isInit;

    public void Init()
    {
        if (isInit) return;
        isInit = true;
        RegisterListener(0, new(Minute, SaveDataAccount));
        RegisterListener(1, new(1, IncTimeOnline));
        Every(0, 1, CountTimeInGame, real: true);
    }

    /// <summary>Each id once. It begins with the next second.</summary>
    public void RegisterListener(int actionId, ActionRepeatTimeOnGame action) => newActions.Add((actionId, action));

    /// <summary>It is over with the next second.</summary>
    public void Forget(int actionId) => removeActionIds.Add(actionId);

    void CountTimeInGame()
    {
        time++;
        if (time % Minute == 0) Deeds.Tell(QuestType.OnlineNormal, 1);
        foreach (var id in removeActionIds) repeatActionWithTime.Remove(id);
        removeActionIds.Clear();
        foreach (var (id, action) in newActions) repeatActionWithTime.TryAdd(id, action);
        newActions.Clear();
        foreach (var repeated in repeatActionWithTime.Values)
            if (repeated.IsDue(time)) Steps.InOrder(repeated.action);
    }

    static void SaveDataAccount()
    {
        if (Ledger.IsInitedDataPlayer) Hub.SaveDataPlayerCreated();
    }

    static void IncTimeOnline()
    {
        if (Ledger.IsInitedDataPlayer) Hub.dataAccount!.dataOnlineGift.timeInGameFromLastReceive++;
    }
}
