/*
 * Ties a count of opened chests to a table of rewards and a free key. The first reward row decides
 * which kind of chest counts, and the key given away is of that same kind, so editing that row
 * changes both. Deeds raise the count in the account's record, and the overrides hand that record
 * and the table to the base class.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Key", Written = "eventAlmightyKeyData")]
    public EventWheelData eventAlmightyKeyData = new();
}

/// <summary>Gives away keys to chests of one kind, and rewards for opening many.</summary>
public sealed class LostKeys : WheelKeeperOfTiers
{
    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(LimitedEventType.EventAlmightyKey,
        static account => ref account.dataEventAlmightyKey).Gives(new LostKeys()) with
    {
        Title = "almighty_key_event_title",
        Deed = static deed =>
        {
            // Openings of other chests leave the count alone. With roll at 7, a deed of 3 for this
            // chest makes it 10.
            if (deed.Type == QuestType.OpenChest && deed.Target == Chest) Progress.roll += deed.Value;
        },
    };

    static UserDataEventAlmightyKey Progress => Account.dataEventAlmightyKey;

    /// <summary>
    /// An empty table is reported first, since Chest reads the first row without looking whether
    /// there is one.
    /// </summary>
    public override string Fault() =>
        Gifts.listRollPrizeData is not [{ type: var chest }, ..] || !ObjectDataManager.Instance.accessoriesData.CratesDataDict.ContainsKey(chest)
            ? "there is no such chest"
            : base.Fault();

    /// <summary>The first reward names the chest.</summary>
    static int Chest => Data.eventAlmightyKeyData.listRollPrizeData[0].type;

    protected override string Source => ItemSources.EventAlmightyKey;
    protected override List<int> Taken => Progress.listIdReward;
    protected override List<int> FreeTaken => Progress.listIdFreeTurnReward;
    protected override int Rolls => Progress.roll;
    public override EventWheelData Gifts => Data.eventAlmightyKeyData;

    protected override Item Coin => new(TypeResources.KeyItem, Chest, 1);
    protected override string FreeTask => Localize.Text("lost_keys_once");
    protected override string TaskOf(int rolls) => Localize.Text("almighty_key_event_task", rolls);
    protected override void GoTurn() => QuestWay.To(QuestType.OpenChest)!();
}
