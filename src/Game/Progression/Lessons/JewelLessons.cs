using static Game.TypeResources;

namespace Game;

/// <summary>How a recipe becomes a jewel.</summary>
public sealed class TutorialAccessory : MenuLesson
{
    const int LastLevel = 29;

    protected override bool IsKnown => Ledger.GetItems(Accessory).Count > 0;

    /// <summary>The first recipe can be made, and its price paid.</summary>
    protected override bool IsDue =>
        Level <= LastLevel && ModeManager.Instance.CanUnlockAccessory
        && Ledger.GetItems(Recipes).FirstOrDefault() is { } recipe && RecipeData.CanMake(recipe);
}

/// <summary>A lesson for heroes of the first levels.</summary>
public abstract class BeginnerLesson : MenuLesson
{
    const int FirstLevel = 2, LastLevel = 19;

    protected override bool IsDue => Level is >= FirstLevel and <= LastLevel;
}

/// <summary>A jewel only helps when it is worn.</summary>
public sealed class TutorialAccessoryEquip : BeginnerLesson
{
    protected override bool IsKnown => Hub.GetCurrDataPlayerCreated().IdAccessory.Exists(static jewel => jewel >= 0);

    /// <summary>The lesson may begin in the jewels' window, which is still open after the first jewel was made.</summary>
    public override TypeWindowInMainMenu Window =>
        Navigator.currentWindow == TypeWindowInMainMenu.Accessories ? TypeWindowInMainMenu.Accessories : base.Window;

    protected override bool IsDue =>
        base.IsDue && Ledger.GetItems(Accessory).Exists(static jewel => WornJewels.ObstacleToWear(jewel) == "");
}

/// <summary>Two jewels of a kind become a better one. It waits until the player has two.</summary>
public sealed class TutorialAccessoryCombine : BeginnerLesson
{
    protected override bool IsKnown => Ledger.GetItems(Accessory).Exists(static jewel => jewel.level > 0);

    public override TypeWindowInMainMenu Window => TypeWindowInMainMenu.Accessories;
}
