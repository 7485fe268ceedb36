/// <summary>A hero as a player has him by some stage. Levels count from 0.</summary>
public sealed record Loadout(int Level, int Gear, IReadOnlyList<(int Node, int Level)> Skills)
{
    /// <summary>Makes the hero and takes him into the campaign.</summary>
    public void Enter(int hero)
    {
        var hub = GameManager.Instance;
        hub.CreateHero(hero, "Journeyman");
        hub.SelectPlayerStartGame(hub.dataCreatePlayer!.listPlayerCreated.Count - 1);
        hub.HeroLv.SetLevel(Level);
        var record = hub.currentDataPlayer!;
        foreach (var piece in (DataItemEUEquip[])[record.itemWeapon, record.itemArmor, record.itemRing, record.itemVong]) piece.level = Gear;
        record.skillData = [.. Skills.Select(skill => new SkillDataPlayer(skill.Node, skill.Level, 0, isEquip: true, isSelectIndex: false))];
    }
}
