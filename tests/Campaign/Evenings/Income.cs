/*
 * Adds up earned gems by source, and gold beside them, from the records that the ledger hands to
 * Note. Follow hooks Note in after each start of the game, BeginDay empties the day's sums before
 * an evening, and Day and Sums print them under the names in Sources. The month's sums run on for
 * as long as the object lives.
 */
using static System.FormattableString;

/// <summary>Gems by where they come from, as the ledger tells it.</summary>
sealed class Income
{
    /// <summary>What a month is meant to bring.</summary>
    static readonly (string Name, string Source, int Month)[] Sources =
    [
        ("quests", ItemSources.Quest + nameof(DailyQuestType.Normal), 1030),
        ("achievements", ItemSources.Achievement, 875),
        ("levels", ItemSources.LevelUp, 435),
        ("login", ItemSources.DailyReward, 135),
        ("Journey", ItemSources.Quest + nameof(DailyQuestType.NewJourney), 130),
        ("Journey", ItemSources.NewJourneyAccumulate, 0),
        ("Welcome", ItemSources.NewPlayerGift, 100),
        ("online", ItemSources.OpenItemChest, 20),
        ("back", ItemSources.RetensionGift, 0),
    ];

    /// <summary>
    /// Two sources share the name Journey; Distinct leaves them one column, at the place of the
    /// first.
    /// </summary>
    static readonly string[] Names = [.. Sources.Select(source => source.Name).Distinct(), "others"];

    /// <summary>
    /// Gold lies here too, under a key that is not in Names, so it stays out of the sum of gems.
    /// </summary>
    readonly Dictionary<string, long> today = [], month = [];

    public static string Title => "day  stage          level  " + string.Join("  ", Names) + "    gold";

    /// <summary>Who has paid anything since this was cleared. Stamina that comes back by itself is no gift.</summary>
    public readonly HashSet<string> Payers = [];

    /// <summary>Each start of the game has its own ledger.</summary>
    public void Follow() => Ledger.Tracked.Add(Note);

    /// <summary>
    /// Payers is filled before the type is checked, so a gift of items counts as a payment too,
    /// though it adds to no sum.
    /// </summary>
    void Note(ResourceRecord record)
    {
        if (record.Deed != ResourceDeed.Earn) return;
        if (record.Source != ItemSources.RegenOverTime) Payers.Add(NameOf(record) ?? record.Source);
        if (record.Type != TypeResources.Resources) return;
        if (record.Id == (int)TypeResourcesValue.Gold) Add("gold", record.Amount);
        if (record.Id == (int)TypeResourcesValue.Soul)
            Add(NameOf(record) ?? "others", record.Amount);
    }

    /// <summary>
    /// For an unlisted source FirstOrDefault gives an empty tuple, whose Name is null; the callers
    /// then put the raw source or "others".
    /// </summary>
    static string? NameOf(ResourceRecord record) => Sources.FirstOrDefault(source => source.Source == record.Source).Name;

    void Add(string name, long amount)
    {
        today[name] = today.GetValueOrDefault(name) + amount;
        month[name] = month.GetValueOrDefault(name) + amount;
    }

    public void BeginDay() => today.Clear();

    /// <summary>
    /// Each number is padded to the length of its name, to stand under Title; a longer one pushes
    /// the rest of its row to the right.
    /// </summary>
    public string Day() =>
        string.Join("  ", Names.Select(name => $"{today.GetValueOrDefault(name)}".PadLeft(name.Length)))
        + Invariant($"  {today.GetValueOrDefault("gold"),6}");

    public IEnumerable<string> Sums()
    {
        yield return "gems          came  meant for 30 days";
        // Sources of one name are added, so Journey is meant to bring 130 + 0 = 130; "others" has
        // no source and shows 0.
        foreach (var name in Names)
            yield return $"{name,-12}  {month.GetValueOrDefault(name),4}  {Sources.Where(source => source.Name == name).Sum(source => source.Month),4}";
        yield return $"{"all",-12}  {Names.Sum(name => month.GetValueOrDefault(name)),4}  {Sources.Sum(source => source.Month),4}";
        yield return $"gold  {month.GetValueOrDefault("gold")}";
    }
}
