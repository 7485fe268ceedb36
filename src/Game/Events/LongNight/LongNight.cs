namespace Game;

/// <summary>The winter's event of three weeks. Its coins are lost when it ends.</summary>
public static partial class LongNight
{
    /// <summary>The id of the winter chest, and of its key.</summary>
    public const int Key = 3;

    [LiveEvent]
    public static LiveEvent Row => new(LimitedEventType.Noel,
        static account => account.dataEventNoel,
        static account => account.dataEventNoel.ClearData())
    {
        Title = "long_night",
        Window = TypeWindowInMainMenu.NoelEvent,
        Spent = static (account, amount) => account.dataEventNoel.AddMoney(amount, ""),
        HasGift = static _ => HasQuest || HasInterest || HasKey || Spending.HasGift,
        TakeRest = static () => Data.spendNoelEventData.Select(Spending.Take).OfType<ItemGroup>(),
        Fault = Fault,
        Money = static () => new(TypeResourcesValue.EventCoin, 0),
    };

    public static readonly SpendingRewards Spending = new(TypeSpend.EventNoel,
        static () => Data.spendNoelEventData, static () => Progress.currentMoney, static () => Progress.rewardedListSpend);

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    static UserDataEventNoel Progress => Hub.dataAccount!.dataEventNoel;

    public static bool HasQuest => Hub.questManager!.IsCanRewardDailyQuest(DailyQuestType.Noel);

    public static bool HasInterest => Interest > 0;

    public static bool HasKey => Ledger.GetResourceKey.Exists(static key => key.idItem == Key && key.count > 0);

    /// <summary>What was spent since it began, in dollars. 0 when no price tells what a dollar is worth.</summary>
    public static float Dollars => Rate is > 0 and var rate ? Progress.currentMoney / rate : 0;

    /// <summary>What a dollar is worth in the player's currency, by the first step of the spending rewards, or by the product that costs one.</summary>
    static float Rate =>
        Data.spendNoelEventData is [var first, ..] && first.KnownPrice / first.require is > 0 and var rate
            ? rate
            : (float)Products.Dollar.Price;

    [Dot(TypeWindowInMainMenu.NoelEvent)]
    static bool HasNews() => LimitedEvents.Now.HereIn(TypeWindowInMainMenu.NoelEvent).Any(static row => row.HasNews);
}
