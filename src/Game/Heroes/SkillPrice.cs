namespace Game;

/// <summary>What skills cost: each skill belongs to a tier, and each tier has a price for every level.</summary>
[Table("Player/SkillConnection/SkillPrice")]
public sealed class SkillPrice : ITable
{
    public int[] listSkillTiers = [];
    public TierLevel[] listTierLevels = [];

    /// <summary>Outside the tables everything is free.</summary>
    public Tier GetTier(int skillIndex, int level)
    {
        if ((uint)skillIndex >= listSkillTiers.Length) return new();
        var tier = listSkillTiers[skillIndex];
        return (uint)tier < listTierLevels.Length && (uint)level < listTierLevels[tier].tiers.Length
            ? listTierLevels[tier].GetLevel(level)
            : new();
    }

    public void LoadData(TextAsset skills)
    {
        var rows = CSVReader.Read(skills);
        listSkillTiers = new int[rows.Count];
        foreach (var row in rows)
        {
            var skill = row.Int("idSkill");
            if ((uint)skill >= rows.Count) throw row.Bad("idSkill", $"{skill} is past the last skill");
            listSkillTiers[skill] = row.Int("tier");
        }
        foreach (var tier in listTierLevels) tier.LoadDataLevel();
    }

    void ITable.Load(TableTexts texts)
    {
        listTierLevels = [.. texts.Numbered("Tier").Select(text => new TierLevel { textAsset = text })];
        LoadData(texts.Main);
    }
}

/// <summary>The prices of one tier, by skill level.</summary>
public sealed class TierLevel
{
    public required TextAsset textAsset;
    public Tier[] tiers = [];

    public Tier GetLevel(int level) => tiers[level];

    public void LoadDataLevel() => tiers = [.. CSVReader.Read(textAsset).Select(row => row.Record<Tier>())];
}

/// <summary>The price of one step; resetting costs soul.</summary>
public sealed class Tier
{
    public int goldUpgrade, soulUpgrade, resetPrice;
}
