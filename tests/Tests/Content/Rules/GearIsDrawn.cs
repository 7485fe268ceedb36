/// <summary>What heroes wear at some level of their gear can be seen on them.</summary>
class GearIsDrawn : ContentRule
{
    public override IEnumerable<string> Breaches() =>
        from gear in new[] { Data.equipmentCollection.ListWeapon, Data.equipmentCollection.ListArmor }
        from hero in Enumerable.Range(0, gear.Count)
        from look in gear[hero].ListEquipmentLink
        where look.Skeleton != "" && Assets.Get<Atlas>($"Figures/hero{hero}/{look.Skeleton}") == null
        select $"hero {hero} has no {look.Skeleton}";
}
