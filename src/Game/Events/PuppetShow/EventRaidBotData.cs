namespace Game;

/// <summary>Who waits this time.</summary>
public sealed class EventRaidBotData(TextAsset pack)
{
    public readonly List<EventRaidBotRow> listEventRow = CSVReader.ReadRows(pack, row => new EventRaidBotRow(row));

    public EventRaidBotRow? GetEventData(int id) => listEventRow.Find(row => row.id == id);
}

/// <summary>A hero on strings, and what he leaves for whoever beats him.</summary>
public sealed class EventRaidBotRow : EventRow
{
    /// <summary>Paid for each fight.</summary>
    public readonly int stamina;

    /// <summary>Levels count from 0, here and in his build.</summary>
    public readonly int levelRequired;

    public readonly DataPlayerInGamePlay heroData;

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
        foreach (var column in (string[])["accessory_1", "accessory_2", "accessory_3"]) heroData.al.AddRange(row.Read(column, Numbers));
    }

    static List<int> Numbers(string cell) => [.. cell.Split('~', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
}
