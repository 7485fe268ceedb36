namespace Game;

/// <summary>What the practice shop is paid with. It grows each Monday by the game's clock.</summary>
[Short("c=cents m=monday")]
public sealed class PocketMoney
{
    public const int EachMonday = 200;

    /// <summary>After a long absence the player gets the money of so many Mondays.</summary>
    const int MostMondays = 4;

    const int Week = 7;

    public int cents = 500;

    /// <summary>The last Monday that was paid.</summary>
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
