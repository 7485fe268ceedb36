namespace Game;

/// <summary>What a shop for practice is paid with. It is the player's own, and grows on Mondays by the game's clock.</summary>
[Short("c=cents m=monday")]
public sealed class PocketMoney
{
    public const int EachMonday = 200;

    /// <summary>Whoever stays away longer finds no more than these.</summary>
    const int MostMondays = 4;

    const int Week = 7;

    public int cents = 500;

    /// <summary>The last one that was paid. It lies ahead for a new purse, and after a clock that ran ahead.</summary>
    public TimeInGame monday = new();

    public void Collect()
    {
        var today = Today.Now.Date;
        var latest = today.AddDays(-(((int)today.DayOfWeek + Week - 1) % Week));
        var weeks = (latest - monday.DateTime.Date).Days / Week;
        if (weeks == 0) return;
        cents += Math.Clamp(weeks, 0, MostMondays) * EachMonday;
        monday = new(latest);
    }

    public void Pay(int price) => cents = Math.Max(0, cents - price);
}
