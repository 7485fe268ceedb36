/// <summary>Rebirths follow each other, cost something, show on the hero, and never weaken a god passive.</summary>
class Rebirths : ContentRule
{
    public override IEnumerable<string> Breaches()
    {
        var (rows, passives) = (Data.rebirthData.rebirthLevelData, Data.rebirthData.listGodPassive);
        return
        [
            .. Unless(rows.Select(row => row.level).SequenceEqual(Enumerable.Range(1, Data.rebirthData.levelMax)), "a rebirth is missing"),
            .. rows.Where(row => row.price is not
                {
                    type: TypeResources.Resources,
                    id: (int)TypeResourcesValue.Gold or (int)TypeResourcesValue.Soul,
                    value: > 0,
                })
                .Select(row => $"rebirth {row.level} costs neither gold nor soul"),
            .. rows.Where(row => Assets.Get<SceneObject>($"vfx_rebirth_lv{row.level}") == null)
                .Select(row => $"rebirth {row.level} has no aura"),
            .. from passive in passives
               from pair in rows.Zip(rows.Skip(1))
               where pair.Second.GetSkillLevel((int)passive.id) < pair.First.GetSkillLevel((int)passive.id)
               select $"rebirth {pair.Second.level} weakens {passive.id}",
            .. Unless(passives.Select(passive => passive.id).SequenceEqual(Enum.GetValues<GodPassiveId>()),
                "the god passives are not the four, in order"),
        ];
    }
}
