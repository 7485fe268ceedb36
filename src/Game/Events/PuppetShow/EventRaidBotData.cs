/*
 * Reads the packs of puppets from their tables, with each puppet's fight cost, required level,
 * build and reward. A pack loads its rows through ITable.Load, and each row builds the
 * DataPlayerInGamePlay that the fight and the page use. PuppetShow picks the pack by the number in
 * the player's record and finds puppets in it by id.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack.</summary>
    [EventTable("RaidBot", Written = "allDataEventRaidBot/listEventRow id stamina level_required=levelRequired name=heroData.n hero=heroData.h level=heroData.l weapon_level=heroData.w armor_level=heroData.a ring_level=heroData.r amulet_level=heroData.v skin=heroData.sn rebirth_level=heroData.lr pet_support=heroData.ps accessory_1=heroData.al accessory_2=- accessory_3=- skill=heroData.sl reward_+=reward")]
    public List<EventRaidBotData> allDataEventRaidBot = [];

    /// <summary>
    /// A number outside the list, such as the record's initial -1, leads to the first pack. With no
    /// packs at all this throws.
    /// </summary>
    public EventRaidBotData GetDataEventRaidBot(int package) => allDataEventRaidBot.ElementAtOrDefault(package) ?? allDataEventRaidBot[0];
}

/// <summary>The puppets of one visit.</summary>
public sealed class EventRaidBotData : ITable
{
    public List<EventRaidBotRow> listEventRow = [];

    void ITable.Load(TableTexts texts) => listEventRow = CSVReader.ReadRows(texts.Main, static row => new EventRaidBotRow(row));

    /// <summary>
    /// Null if no row of this pack has the id.
    /// </summary>
    public EventRaidBotRow? GetEventData(int id) => listEventRow.Find(row => row.id == id);
}

/// <summary>A puppet to fight, and its reward.</summary>
public sealed class EventRaidBotRow : EventRow
{
    /// <summary>The stamina for each fight.</summary>
    public readonly int stamina;

    /// <summary>The hero's level that is needed. It counts from 0, like the levels in the puppet's build.</summary>
    public readonly int levelRequired;

    public readonly DataPlayerInGamePlay heroData;

    /// <summary>
    /// The id comes from the table and not from the row's position, so rows can be moved without
    /// disturbing the player's lists of passed and claimed puppets.
    /// </summary>
    public EventRaidBotRow(TableRow row) : base(row, row.Int("id"))
    {
        (stamina, levelRequired) = (row.Int("stamina"), row.Int("level_required"));
        heroData = new()
        {
            n = row.Text("name"),
            h = row.Int("hero"),
            l = row.Int("level"),
            w = row.Int("weapon_level"),
            a = row.Int("armor_level"),
            r = row.Int("ring_level"),
            v = row.Int("amulet_level"),
            sn = row.Int("skin"),
            lr = row.Int("rebirth_level"),
            ps = row.Int("pet_support"),
            sl = row.Read("skill", static cell => Numbers(cell.Replace(':', '~'))),
        };
        // The three columns run together into one list in this order: "5~2" and then "7" give 5,
        // 2, 7.
        foreach (var column in (string[])["accessory_1", "accessory_2", "accessory_3"]) heroData.al.AddRange(row.Read(column, Numbers));
    }

    /// <summary>
    /// Empty parts are dropped, so "" gives an empty list and "12~~3" gives 12, 3; a part that
    /// isn't a whole number throws. Skill cells have ':' turned into '~' first, so "3:1~4:2"
    /// becomes 3, 1, 4, 2.
    /// </summary>
    static List<int> Numbers(string cell) => [.. cell.Split('~', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
