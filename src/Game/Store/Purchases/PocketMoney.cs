namespace Game;

/// <summary>What the practice shop is paid with. It grows each Monday by the game's clock.</summary>
[Short("c=cents m=monday f=first p=mondays pd=paid o=owed b=begun")]
public sealed class PocketMoney
{
    public const int EachMonday = 200;

    /// <summary>After a long absence the player gets the money of so many Mondays.</summary>
    const int MostMondays = 4;

    const int Week = 7;

    public int cents = 500;

    /// <summary>The last Monday by the clock as it was then.</summary>
    public TimeInGame monday = new();

    /// <summary>The number of the Monday with which it began; later ones bring money. 0 before that.</summary>
    public int first;

    /// <summary>What `first` was before the clock showed an earlier week; 0 if it never did.</summary>
    public int begun;

    /// <summary>The numbers of the Mondays that brought money. A clock may have run ahead to some of them.</summary>
    public List<int> mondays = [];

    /// <summary>So many of them are in the purse, or were spent.</summary>
    public int paid;

    /// <summary>
    /// Spent of the money of Mondays that hadn't come yet, or by other heroes of the player: what they bought for good is his,
    /// and the next Mondays pay for it.
    /// </summary>
    public int owed;

    /// <summary>Gives the money of the Mondays up to today, once, and takes that of later ones back.</summary>
    public void Collect()
    {
        const int unset = 0;
        var latest = NumberOf(Today.Now);
        if (first == unset) first = Math.Min(latest, NumberOf(monday.DateTime));
        // It was behind for a while, and not ahead when it began.
        if (mondays.Count == 0 && begun > first && begun <= latest) first = begun;
        if (latest < first)
        {
            if (mondays.Count > 0) return;
            (begun, first) = (Math.Max(begun, first), latest);
        }
        monday = new(DateOf(latest));
        for (var number = latest; number > first && latest - number < MostMondays && !mondays.Contains(number); number--) mondays.Add(number);
        var due = mondays.Count(number => number <= latest);
        Add((due - paid) * EachMonday);
        paid = due;
    }

    /// <summary>What comes until then, less what is owed.</summary>
    public int Until(DateTime end) => Math.Max(0, NumberOf(end) - NumberOf(Today.Now)) * EachMonday - owed;

    void Add(int money)
    {
        var sum = cents - owed + money;
        (cents, owed) = (Math.Max(0, sum), Math.Max(0, -sum));
    }

    static int NumberOf(DateTime day) => (int)(day.Ticks / TimeSpan.TicksPerDay / Week);

    static DateTime DateOf(int number) => new(number * Week * TimeSpan.TicksPerDay);

    /// <summary>Nobody owes more than a long absence brings.</summary>
    public void Pay(int price)
    {
        Add(-price);
        owed = Math.Min(owed, MostMondays * EachMonday);
    }
}
