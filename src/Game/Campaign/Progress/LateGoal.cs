using static Game.TypeResources;

namespace Game;

/// <summary>Which stage to offer a player who has all stars.</summary>
static class LateGoal
{
    /// <summary>The stage with the most of a material that his best recipe lacks. Without one, the stage on the hardest difficulty whose best time is the weakest.</summary>
    public static StageOnOffer Among(List<StageOnOffer> stages) => ForNextJewel(stages) ?? ForBestTime(stages);

    static StageOnOffer? ForNextJewel(List<StageOnOffer> stages)
    {
        if (Ledger.Inventory.isFullMaterial) return null;
        var lacking =
            from recipe in Ledger.GetItems(Recipes)
            where AccessoriesHelper.IsKnown(Recipes, recipe.idItem)
            orderby AccessoriesHelper.GetRarity(Recipes, recipe.idItem) descending
            from material in AccessoriesHelper.GetRecipesData(recipe.idItem).Lacking
            select material;
        foreach (var material in lacking.Distinct())
        {
            var best = stages.MaxBy(stage => Found(stage, material))!;
            if (Found(best, material) > 0) return best with { Why = AccessoriesHelper.GetMaterialsData(material).NameLocalize };
        }
        return null;
    }

    static float Found(StageOnOffer at, int material) =>
        DropGroups.Open(at.Difficulty, at.Map, at.Stage).Sum(group => group.Average(Materials, material));

    /// <summary>A stage whose last time wasn't its best one goes last: there he has just tried in vain.</summary>
    static StageOnOffer ForBestTime(List<StageOnOffer> stages)
    {
        var slowest = stages.MaxBy(stage => (stage.Difficulty, Won(stage).clearTime == Won(stage).bestTime, Slowness(stage)))!;
        return slowest with { Why = Localize.Text("beat_time", TimeText.Best(Won(slowest).bestTime)) };
    }

    static float Slowness(StageOnOffer stage) =>
        (float)Seconds(Won(stage).bestTime) / MapLevelManager.Instance.GetDataStageRaw(stage.Map, stage.Stage).time3Star;

    static int Seconds(Vector2 time) => UtilityGame.ConvertSecond(time.X, time.Y);

    static MapDataState Won(StageOnOffer stage) => MapLevelManager.Instance.GetDataStage(stage.Difficulty, stage.Map, stage.Stage)!;
}
