using static Game.TypeResourcesValue;
using static Game.UtilityGame;

namespace Game;

/// <summary>Stamina comes back by itself, a point at a time, up to its limit.</summary>
public partial class GameManager
{
    /// <summary>The main menu counts down to the next point.</summary>
    public bool cdStamina;

    /// <summary>After a leap of so many seconds the clock may turn out to have been wrong.</summary>
    const int Leap = 3600;

    static long Balance => Ledger.GetResourceStamina;

    public bool IsFullStamina() => Balance >= MAX_STAMINA;

    /// <summary>Starts the next wait now, also when nothing is added.</summary>
    public void UpdateStamina(int value) => UpdateStamina(value, begun: 0);

    /// <param name="begun">So many seconds of the next wait are over already.</param>
    void UpdateStamina(int value, long begun)
    {
        StampStamina(begun, returned: Balance < MAX_STAMINA ? value : 0);
        if (Balance < MAX_STAMINA)
            Ledger.AddResource(
                TypeResources.Resources, (int)TypeResourcesValue.Stamina, value, ItemSources.RegenOverTime, "", isBuy: false);
    }

    public void SubStatmina(int value, string source, string sourceId)
    {
        CheckStamina();
        if (IsFullStamina()) StampStamina();
        Ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Stamina, value, source, sourceId);
    }

    /// <summary>Since the last wait began.</summary>
    public TimeSpan getTimeCDStamina()
    {
        FollowClock();
        return Clock.Utc - dataCreatePlayer!.timeSaveStamina.DateTime;
    }

    /// <summary>A clock that was wrong for a while brings no stamina, and takes none.</summary>
    void FollowClock()
    {
        var (device, now) = (dataCreatePlayer!, Clock.Utc);
        if (!device.isStaminaInUtc && !device.timeSaveStamina.IsNever)
            device.timeSaveStamina = new(device.timeSaveStamina.DateTime - (Clock.Local - now));
        device.isStaminaInUtc = true;
        var (since, other) = (device.timeSaveStamina, device.timeOtherStamina);
        if (since.IsNever) device.timeSaveStamina = new(now);
        else if (since.DateTime > now) GoBack(since, other, now);
        // It was behind.
        else if (!other.IsNever && other.DateTime > since.DateTime && other.DateTime <= now)
            (device.timeSaveStamina, device.timeOtherStamina) = (other, TimeInGame.Never);
    }

    void GoBack(TimeInGame since, TimeInGame other, DateTime now)
    {
        var (device, returned) = (dataCreatePlayer!, dataCreatePlayer!.returnedStamina);
        var hadRunAhead = (since.DateTime - now).TotalSeconds > Leap && !other.IsNever && other.DateTime <= now;
        device.timeSaveStamina = hadRunAhead && returned > 0 ? other : new(now);
        (device.timeOtherStamina, device.returnedStamina) = (hadRunAhead ? TimeInGame.Never : since, 0);
        if (hadRunAhead && returned > 0)
            Ledger.GetResource<UserResourceItem>(TypeResources.Resources)!
                .AddOrOverrideValue((int)TypeResourcesValue.Stamina, Math.Max(0, Balance - returned));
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

    /// <summary>How long it takes until all of it is back.</summary>
    public TimeSpan TimeToFullStamina
    {
        get
        {
            var periods = Math.Ceiling((MAX_STAMINA - Balance) / (double)MAX_STAMINA_REVIVE);
            return TimeSpan.FromSeconds(periods * ObjectDataManager.Instance.maxTimeCDStamina.GetSecondTime()) - getTimeCDStamina();
        }
    }

    void StampStamina(long begun = 0, int returned = 0)
    {
        FollowClock();
        var (device, since) = (dataCreatePlayer!, dataCreatePlayer!.timeSaveStamina);
        if ((Clock.Utc - since.DateTime).TotalSeconds > Leap) (device.timeOtherStamina, device.returnedStamina) = (since, returned);
        device.timeSaveStamina = new(Clock.Utc.AddSeconds(-begun));
    }
}
