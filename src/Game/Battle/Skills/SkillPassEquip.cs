namespace Game;

/// <summary>What the lightning armour throws back while it lasts.</summary>
public sealed record SkillPassEquip(float Rate, float Value, float ValuePercent)
{
    public SkillPassEquip(DataSkillLevel row) : this(row.rateChange, row.enumPassive, row.enumPassivePer) { }
}
