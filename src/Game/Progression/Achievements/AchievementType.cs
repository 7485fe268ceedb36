namespace Game;

/// <summary>What achievements are counted by. The tables name them.</summary>
public enum AchievementType
{
    None, Level, Perfectionism, MonsterHunter, Combative, GenerousMan,
    Bloodthirsty, FearOfDeath, Immortal, Artificer, PerfectArmed, CombatExpert,
    CavalrymanIsNothing, ObnoxiousInsect, StopFallOnIce, CantBeBlowedByWind, DragonSlayer, InsectAgain, BecomeAGod,
    BattleTime, GoodGambler, UnluckyMan, RoadToGlory, Rebirth,
}
