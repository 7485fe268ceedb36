/// <summary>Who may know whom among the folders of the game.</summary>
public class DirectionTests
{
    /// <summary>Each knows only those before it. All other folders stand above them: the next one to hold comes at the end.</summary>
    static readonly string[] Floors = ["Words", "Core", "Data", "Goods", "Account", "Stages"];

    /// <summary>Others can do without these: they hear through the event bus, a list or the handover.</summary>
    static readonly string[] Features = ["Arena", "Events", "Social", "Store"];

    /// <summary>It wakes them all.</summary>
    const string Start = "Start";

    /// <summary>Each feature has a record here: these the account knows.</summary>
    const string Records = "Account/Records/DataAccount.cs";

    /// <summary>Where features enter their records and windows. What these hand out may be used.</summary>
    static readonly string[] Lists =
    [
        Records,
        "Account/Records/DataCreatePlayer.cs",
        "Menu/ControlUIMainMenu.Windows.cs",
    ];

    /// <summary>Known by others today, many through a third one. It gets shorter, not longer.</summary>
    static readonly string[] Exceptions =
    [
        "ChallengesEventSelected", "EventRecord", "LimitedEventData", "ManagerFeatureMain",
        "SaveCloudManager",
        "DataFirstPurchase", "DataShop", "FirstPurchaseData", "GrowUpData", "IAPManager", "Product", "ShopItemValue",
        "DataRandomAccessory", "DataRankLadder", "FindMatchingData", "ListDataRandomAccessories", "ManagerPVPData", "OpponentFightScore",
    ];

    /// <summary>They take from the player, or give to him.</summary>
    static readonly string[] Books =
    [
        "Purchase.Try", "Purchase.TryAll", "ResourcesUtil.AddResource", "ResourcesUtil.ReceiveItem", "ResourcesUtil.ReceiveLoot", "ResourcesUtil.SubResource",
    ];

    /// <summary>Whatever has something to read or to press, but for battles.</summary>
    static readonly Type[] Windows = Array.FindAll(typeof(GameManager).Assembly.GetTypes(), static type =>
        type.IsSubclassOf(typeof(Component)) && !type.IsSubclassOf(typeof(ManagerModeBase))
        && type.GetFields().Any(static field => field.FieldType == typeof(Label) || field.FieldType == typeof(Button)));

    /// <summary>Testers tap on the purse.</summary>
    static readonly string[] ForTesters =
    [
        "Events/LongNight/ControlUIEventNoel.cs", "Menu/Bars/ControlUIPanelTop.Developer.cs", "Progression/Journey/ControlUINewJourneyAccumulate.cs",
    ];

    static readonly CodeMap Code = new(FloorOf);

    static int FloorOf(string folder) => Array.IndexOf(Floors, folder) is >= 0 and var floor ? floor : Floors.Length;

    [Fact]
    public void A_floor_knows_only_those_below_it()
    {
        var up = Code.References().Where(static reference => FloorOf(reference.From) < FloorOf(reference.To)).ToList();
        var records = up.Where(static reference => reference.File == Records).Select(static reference => reference.Type).ToHashSet();
        Assert.Equal("", Lines(up
            .Where(reference => !records.Contains(reference.Type))
            .Select(static reference => $"{reference.File} refers to {reference.Name} in {reference.To}")));
    }

    [Fact]
    public void Nobody_refers_to_a_feature_but_through_a_list()
    {
        var known = Code.References().Where(static reference => Features.Contains(Code.HomeOf(reference.Type))).ToList();
        var handedOut = known.Where(static reference => Lists.Contains(reference.File)).Select(static reference => reference.Type).ToHashSet();
        Assert.Equal("", Lines(known
            .Where(static reference => reference.From != Start && !Features.Contains(reference.From))
            .Where(reference => !handedOut.Contains(reference.Type) && !Exceptions.Contains(reference.Type.Name))
            .Select(static reference => $"{reference.File} refers to {reference.Type.Name}")));
        Assert.Subset(known.Select(static reference => reference.Type.Name).ToHashSet(), Exceptions.ToHashSet());
    }

    /// <summary>What they show was booked before by a plain class: a window that breaks loses nobody anything.</summary>
    [Fact]
    public void Windows_only_show() =>
        Assert.Equal("", Lines(Code.References()
            .Where(static reference => Books.Contains(reference.Name) && !ForTesters.Contains(reference.File) && Code.IsAnyIn(reference.File, Windows))
            .Select(static reference => $"{reference.File} calls {reference.Name}")));

    static string Lines(IEnumerable<string> faults) => string.Join('\n', faults.Distinct());
}
