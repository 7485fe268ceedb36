/// <summary>Gold buys each level, and each makes every piece stronger. Every look has its icon.</summary>
class GearLevels : ContentRule
{
    const int Levels = 500;

    /// <summary>
    /// Each breach is yielded as it is found and the search goes on, so one run reports them all.
    /// </summary>
    public override IEnumerable<string> Breaches()
    {
        var gear = Data.equipmentCollection;
        var rows = gear.ListEquipmentDataLevel;
        if (rows.Count != Levels) yield return $"gear has {rows.Count} levels instead of {Levels}";
        for (var level = 0; level < rows.Count; level++)
        {
            if (rows[level].PriceGold <= 0) yield return $"no gold buys level {level}";
            // The first row has nothing before it to be compared with.
            if (level == 0) continue;
            var before = rows[level - 1];
            // Neighbours may share a look, so an equal IconId is fine; the four values below have
            // to rise with each row.
            if (rows[level].IconId < before.IconId) yield return $"the look falls back at level {level}";
            if (rows[level].Attack <= before.Attack || rows[level].Defend <= before.Defend || rows[level].Hp <= before.Hp
                || rows[level].Critical <= before.Critical) yield return $"a piece gains nothing at level {level}";
        }
        // IconId counts the looks from 0: if the last row has 4, each kind needs at least 5. The
        // last row is enough, because the loop above reports any IconId that falls.
        foreach (var (kind, looks) in new[] { ("rings", gear.Ring), ("amulets", gear.Armulet) }
                     .Concat(gear.ListWeapon.Select((looks, hero) => ($"weapons of hero {hero}", looks)))
                     .Concat(gear.ListArmor.Select((looks, hero) => ($"armours of hero {hero}", looks))))
            if (looks.ListEquipmentLink.Count <= rows[^1].IconId) yield return $"the {kind} lack looks";
        // Weapons and armour are kept per hero, so each list needs at least as many entries as
        // there are heroes.
        if (gear.ListWeapon.Count < Data.heroCollection.ListHero.Length || gear.ListArmor.Count < Data.heroCollection.ListHero.Length)
            yield return "a hero has no gear";
    }
}
