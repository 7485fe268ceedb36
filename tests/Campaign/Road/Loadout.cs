/// <summary>A hero as a player has him by some stage. Levels count from 0.</summary>
public sealed record Loadout(int Level, int Gear, IReadOnlyList<(int Node, int Level)> Skills)
{
    /// <summary>Each skill names the one that was learned after it.</summary>
    int Next(int place) => place + 1 < Skills.Count ? Skills[place + 1].Node : 0;

    /// <summary>As others meet him.</summary>
    public DataPlayerInGamePlay Snapshot(int hero) => new()
    {
        h = hero, l = Level, w = Gear, a = Gear, r = Gear, v = Gear,
        sl = [.. Skills.SelectMany(skill => new[] { skill.Node * 100, skill.Level })],
    };

    /// <summary>Makes the hero and takes him into the campaign.</summary>
    public void Enter(int hero)
    {
        var hub = Hub;
        hub.CreateHero(hero, "Journeyman");
        hub.SelectPlayerStartGame(hub.dataCreatePlayer!.listPlayerCreated.Count - 1);
        hub.HeroLv.SetLevel(Level);
        var record = hub.currentDataPlayer!;
        foreach (var piece in (DataItemEUEquip[])[record.itemWeapon, record.itemArmor, record.itemRing, record.itemVong])
            piece.level = Gear;
        record.skillData =
        [
            .. Skills.Select((skill, place) =>
                new SkillDataPlayer(skill.Node, skill.Level, Next(place), isEquip: true, isSelectIndex: Next(place) > 0)),
        ];
    }
}
