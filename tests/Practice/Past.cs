/// <summary>What lies behind a player who doesn't begin today.</summary>
public static class Past
{
    /// <summary>The first stages of the road, one after another over all lands.</summary>
    public static void Win(int stages, TypeLevelMap difficulty = TypeLevelMap.Normal, int stars = 3)
    {
        for (var stage = 0; stage < stages; stage++)
            MapLevelManager.Instance.DoneLevelStateGame(
                difficulty, stage / UtilityGame.MAX_STAGE_IN_MAP, stage % UtilityGame.MAX_STAGE_IN_MAP, stars, 60, 60, gold: 300, exp: 60);
    }
}
