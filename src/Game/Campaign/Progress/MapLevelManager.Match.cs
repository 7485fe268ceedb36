using static Game.TypeLevelMap;

namespace Game;

/// <summary>
/// How the selected hero measures up to a stage. All heroes share the campaign, so a new or reborn one may be too weak for its next stage.
/// </summary>
public partial class MapLevelManager
{
    /// <summary>Whoever stands fewer blows of a monster will find its stage far too hard.</summary>
    const float FewBlows = 11;

    /// <summary>
    /// Once the campaign is won he is sent only where the toll isn't higher. Who only strikes loses one fight of five at 10, one of three at 14,
    /// and three of five at 18. `tests/Campaign -- --asks` tells how his evenings are.
    /// </summary>
    const float FairToll = 19;

    /// <summary>
    /// A new hero, or one born again, is led gently: he has neither gear nor skills, and soon grows out of it. Most gently as long as he has
    /// only the skill that each hero brings along.
    /// </summary>
    const float GentleToll = 4, FirstToll = 2.7f;

    /// <summary>A stage is as strong as he is, and worth his time, if its monsters have this share of the health of the strongest that he can beat.</summary>
    const float OwnStrength = 0.5f;

    /// <summary>The id of the very first monster. All stages are measured with it, as others hit harder or softer by nature.</summary>
    const int Measure = 0;

    public bool IsFarTooHard(TypeLevelMap difficulty, int mapId, int stageId) => BlowsHeStands(difficulty, mapId, stageId) < FewBlows;

    /// <summary>The campaign's own next stage would kill him at once, or soon, or just has: he has joined heroes who had come there without him.</summary>
    bool IsLeftBehind
    {
        get
        {
            StageOnOffer next = new(Normal, mapProcessing, stageProcessing);
            return IsFarTooHard(next.Difficulty, next.Map, next.Stage)
                || IsNewcomer && Hub.GetHeroStat() is { } hero
                && (!IsFair(hero, isNew: true, next) || !IsWon(next) && Defeats.Now.Warns(hero, next.Id));
        }
    }

    /// <summary>Another hero of the player is far ahead of him, and has lit the road's last lamp. At three quarters of that one's level he can follow.</summary>
    bool IsNewcomer =>
        3 * (Hub.GetLevelMaxSlot() + 1) > 4 * (Hub.HeroLv.Lv + 1)
        && All.LastOrDefault(it => it.Difficulty == Normal && IsWon(it))?.Id != Hub.currentDataPlayer!.lastLamp;

    /// <summary>The hardest that is open and that he can win, for who only wants to meet somebody there. Before the campaign's end: with ease.</summary>
    public TypeLevelMap DifficultyToOffer(int mapId, int stageId)
    {
        var (difficulty, isNew) = (GetLevelMapMaxUnlock(mapId, stageId), !IsAtTheEnd || IsLeftBehind);
        while (difficulty > Normal && Hub.GetHeroStat() is { } hero && !IsFair(hero, isNew, new(difficulty, mapId, stageId))) difficulty--;
        return difficulty;
    }

    bool IsAtTheEnd => IsCompletedStage(Normal, mapProcessing, stageProcessing);

    bool IsFair(Dictionary<StatType, int> hero, bool isNew, StageOnOffer stage) =>
        Toll(hero, stage) <= (!isNew ? FairToll : HasLearned ? GentleToll : FirstToll);

    static bool HasLearned => Hub.currentDataPlayer!.skillData.Exists(static skill => skill is { indexSkill: > 0, level: > 0 });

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

    float HealthIn(StageOnOffer it) => MonsterOf(it.Difficulty, it.Map, it.Stage).Health;

    float BlowsHeStands(TypeLevelMap difficulty, int mapId, int stageId)
    {
        if (Hub.GetHeroStat() is not { } hero) return float.PositiveInfinity;
        var attack = MonsterOf(difficulty, mapId, stageId).Attack;
        return hero[StatType.Health] / (attack * PhysicalDefense.LeftBy(hero[StatType.PhysicalDefense]));
    }

    /// <summary>The strength of the first monsters in a stage.</summary>
    (float Attack, float Health) MonsterOf(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var data = ObjectDataManager.Instance;
        if (GetDataStageRaw(mapId, stageId).AllWhoCome.FirstOrDefault() is not { } first) return default;
        var harder = data.listDataGameDifficult[UtilityGame.GetTypeMapId(difficulty)];
        var monster = data.dataLevelConfigPVE[Measure].dataState[0].dataLevel[(int)first.randomLevel.X];
        return (monster.Attack * harder.damage, monster.HpMax * harder.hp);
    }
}
