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
    /// Once the campaign is won he is sent only where he stands so many. With 11, who only strikes loses two fights of five:
    /// `tests/Campaign -- --asks` tells.
    /// </summary>
    const float EnoughBlows = 17;

    /// <summary>A new hero, or one born again, is led gently: he has neither gear nor skills, and soon grows out of it.</summary>
    const float GentleBlows = 20, GentleShare = 3;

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

    bool IsFair(Dictionary<StatType, int> hero, bool isNew, StageOnOffer stage)
    {
        var monster = MonsterOf(stage.Difficulty, stage.Map, stage.Stage);
        if (!isNew) return BlowsHeStands(hero, monster) >= EnoughBlows;
        return BlowsHeStands(hero, monster) >= GentleBlows && IsEasy(monster) && (HasLearned || FoesOf(stage).All(IsEasy));

        bool IsEasy(Strength foe) => BlowsHeStands(hero, foe) >= GentleShare * foe.Health / After(foe.Defence, hero[StatType.PhysicalDamage]);
    }

    /// <summary>More than the skill that each hero brings along. Until then each monster there has to be easy for him, not only the first ones.</summary>
    static bool HasLearned => Hub.currentDataPlayer!.skillData.Exists(static skill => skill is { indexSkill: > 0, level: > 0 });

    float HealthIn(StageOnOffer it) => MonsterOf(it.Difficulty, it.Map, it.Stage).Health;

    static float BlowsHeStands(Dictionary<StatType, int> hero, Strength monster) =>
        hero[StatType.Health] / After(hero[StatType.PhysicalDefense], monster.Attack);

    static float After(float defence, float blow) => new PhysicalDefense(defence, 0).GetFinal(blow);

    float BlowsHeStands(TypeLevelMap difficulty, int mapId, int stageId) =>
        Hub.GetHeroStat() is { } hero ? BlowsHeStands(hero, MonsterOf(difficulty, mapId, stageId)) : float.PositiveInfinity;

    readonly record struct Strength(float Attack, float Defence, float Health)
    {
        public Strength Times(CSVDataSpecialEnemy special) =>
            new(Attack * special.specialAttack, Defence * special.specialDef, Health * special.specialHp);
    }

    /// <summary>The strength of the first monsters in a stage.</summary>
    Strength MonsterOf(TypeLevelMap difficulty, int mapId, int stageId) =>
        GetDataStageRaw(mapId, stageId).ListDataSpawnEnemy is [var zone, ..]
            ? StrengthOf(difficulty, Measure, zone.dataSpawnPoint[0].dataEnemyOfTurn[0].randomLevel)
            : default;

    /// <summary>All who fight there. A thief who only passes doesn't.</summary>
    IEnumerable<Strength> FoesOf(StageOnOffer stage)
    {
        var data = ObjectDataManager.Instance;
        return
            from zone in GetDataStageRaw(stage.Map, stage.Stage).ListDataSpawnEnemy
            from turn in zone.dataSpawnPoint
            from foe in turn.dataEnemyOfTurn
            where !foe.isSpecial || !data.enemycollectionData.listBossCollection.Contains(foe.idE)
            let strength = StrengthOf(stage.Difficulty, foe.idE, foe.randomLevel)
            select foe.isSpecial ? strength.Times(data.dataSpecialEnemy) : strength;
    }

    static Strength StrengthOf(TypeLevelMap difficulty, int id, Vector2 level)
    {
        var data = ObjectDataManager.Instance;
        var harder = data.listDataGameDifficult[UtilityGame.GetTypeMapId(difficulty)];
        var monster = data.dataLevelConfigPVE[id].dataState[0].dataLevel[(int)level.X];
        return new(monster.Attack * harder.damage, monster.Def * harder.def, monster.HpMax * harder.hp);
    }
}
