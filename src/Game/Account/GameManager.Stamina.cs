using static Game.TypeResourcesValue;
using static Game.UtilityGame;

namespace Game;

/// <summary>Stamina comes back by itself, a point at a time, up to its limit.</summary>
public partial class GameManager
{
    /// <summary>The main menu counts down to the next point.</summary>
    public bool cdStamina;

    static long Balance => Ledger.GetResourceStamina;

    public bool IsFullStamina() => Balance >= MAX_STAMINA;

    /// <summary>Starts the next wait now, also when nothing is added.</summary>
    public void UpdateStamina(int value) => UpdateStamina(value, begun: 0);

    /// <param name="begun">So many seconds of the next wait are over already.</param>
    void UpdateStamina(int value, long begun)
    {
        StampStamina(begun);
        if (Balance < MAX_STAMINA)
            Ledger.AddResource(
                TypeResources.Resources, (int)TypeResourcesValue.Stamina, value, ItemSources.RegenOverTime, "", isBuy: false);
    }

    public void SubStatmina(int value, string source, string sourceId)
    {
        if (IsFullStamina()) StampStamina();
        Ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Stamina, value, source, sourceId);
    }

    /// <summary>Since the last wait began. A clock that was set back begins a new one.</summary>
    public TimeSpan getTimeCDStamina()
    {
        var since = dataCreatePlayer!.timeSaveStamina;
        if (since.IsNever || since.DateTime > Clock.Local) UpdateStamina(0);
        return Clock.Local - dataCreatePlayer.timeSaveStamina.DateTime;
    }

    /// <summary>Adds what has come back meanwhile and tells how long the next point takes.</summary>
    public TimeInGame CheckStamina()
    {
        var elapsed = (long)getTimeCDStamina().TotalSeconds;
        var period = ObjectDataManager.Instance.maxTimeCDStamina.GetSecondTime();
        var points = elapsed / period;
        var begun = elapsed - points * period;
        var left = (int)(period - begun);
        var added = Math.Min(points * MAX_STAMINA_REVIVE, MAX_STAMINA - Balance);
        if (added > 0) UpdateStamina((int)added, begun);
        return new(0, 0, 0, 0, left / 60, left % 60);
    }

    void StampStamina(long begun = 0) => dataCreatePlayer!.timeSaveStamina = new(Clock.Local.AddSeconds(-begun));
}
