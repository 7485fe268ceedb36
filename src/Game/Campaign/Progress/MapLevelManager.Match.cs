using static Game.TypeLevelMap;

namespace Game;

/// <summary>
/// How the selected hero measures up to a stage. All heroes share the campaign, so a new or reborn one may be too weak for its next stage.
/// </summary>
public partial class MapLevelManager
{
    /// <summary>Whoever stands fewer blows of a monster will find its stage far too hard.</summary>
    const float FewBlows = 3.5f;

    /// <summary>The id of the very first monster. All stages are measured with it, as others hit harder or softer by nature.</summary>
    const int Measure = 0;

    public bool IsFarTooHard(TypeLevelMap difficulty, int mapId, int stageId) =>
        Hub.GetHeroStat() is { } hero && IsFarTooHard(hero, new(difficulty, mapId, stageId));

    bool IsFarTooHard(Dictionary<StatType, int> hero, StageOnOffer stage) =>
        hero[StatType.Health] < FewBlows * AttackIn(stage) * PhysicalDefense.LeftBy(hero[StatType.PhysicalDefense]);

    /// <summary>The hardest that is open and easy for him, for who only wants to meet somebody there.</summary>
    public TypeLevelMap DifficultyToOffer(int mapId, int stageId)
    {
        var difficulty = GetLevelMapMaxUnlock(mapId, stageId);
        while (difficulty > Normal && Hub.GetHeroStat() is { } hero && Toll(hero, new(difficulty, mapId, stageId)) > Outgrown) difficulty--;
        return difficulty;
    }

    /// <summary>How often he would lose his whole health there if all who come struck him once for each blow that they stand.</summary>
    float Toll(Dictionary<StatType, int> hero, StageOnOffer stage)
    {
        var data = ObjectDataManager.Instance;
        var (harder, special) = (data.listDataGameDifficult[UtilityGame.GetTypeMapId(stage.Difficulty)], data.dataSpecialEnemy);
        var strengthened = special.specialAttack * special.specialHp;
        var all = GetDataStageRaw(stage.Map, stage.Stage).AllWhoFight.Sum(foe => foe.randNumEnemy.X * (foe.isSpecial ? strengthened : 1)
            * data.dataLevelConfigPVE[foe.idE].dataState.Sum(state => Weight(state.dataLevel[(int)foe.randomLevel.X])));
        return all * PhysicalDefense.LeftBy(hero[StatType.PhysicalDefense]) / hero[StatType.Health] / hero[StatType.PhysicalDamage];

        float Weight(DataLevel foe) => foe.Attack * harder.damage * harder.attackSpeed * foe.HpMax * harder.hp / PhysicalDefense.LeftBy(foe.Def * harder.def);
    }

    /// <summary>Of the first monsters in a stage.</summary>
    float AttackIn(StageOnOffer stage)
    {
        var data = ObjectDataManager.Instance;
        if (GetDataStageRaw(stage.Map, stage.Stage).AllWhoCome.FirstOrDefault() is not { } first) return 0;
        var monster = data.dataLevelConfigPVE[Measure].dataState[0].dataLevel[(int)first.randomLevel.X];
        return monster.Attack * data.listDataGameDifficult[UtilityGame.GetTypeMapId(stage.Difficulty)].damage;
    }
}
