/*
 * Adds three lessons to those of the game, and the command that starts any lesson by name. The
 * command builds all groups anew, picks the lesson with the wanted key, turns it into a trial,
 * makes it, and starts it only if its first step can begin. Each refusal comes back as a sentence
 * for the tester.
 */
using static Game.TypeTutorials;

namespace Content;

/// <summary>Lessons on what players find out by themselves, and a command that starts any lesson.</summary>
static partial class Lessons
{
    /// <summary>The first one is chosen already, if he has it.</summary>
    static readonly TutorialPoint Potion = new() { Button = static () => Scenes.Find<BoxPowerUp>()?._listPowerUp[1].face, IsUseCircle = true, CircleR = 82 };

    /// <summary>
    /// Looked up when the step asks, and null while that window isn't open.
    /// </summary>
    static readonly TutorialPoint NextLand = new()
    {
        Button = static () => Scenes.Find<ControlUIEnemyCollection>()?.btnNextMap,
        TextKey = "lesson_pages",
        IsUseCircle = true,
        CircleR = 48,
        DragOutType = DragOutType.Left,
    };

    /// <summary>He can't catch it while he reads.</summary>
    static readonly TutorialPoint FallenPotion = new()
    {
        PosObj = TutorialGiftBonus.Falling, IsUseCircle = true, CircleR = 70, IsShowHand = false, DelayTime = 0, DelayPauseGame = 0,
    };

    /// <summary>
    /// The type is NONE for all three, so their steps carry no tutorial type either.
    /// </summary>
    static SceneObject OfTesters() => new("Lessons",
        Lesson("potions", NONE, new TutorialPowerUp(), Potion),
        Lesson("collection", NONE, new TutorialCollection(), Press("collection") with { IsUseCircle = true, CircleR = 56 }, NextLand),
        Lesson("bonus", NONE, new TutorialGiftBonus(), FallenPotion));

    /// <summary>As often as a tester likes: the save hears nothing of it, nor does anybody who counts steps.</summary>
    [Command("starts a lesson by its name, learnt or not; a wrong one lists all")]
    static string ActiveTutorial(string name)
    {
        SceneObject[] groups = [Keys(out _), Hero(out _), Next(out _), OfMenu(), OfTesters()];
        List<TutorialController> all = [.. groups.SelectMany(static group => group.AllBelow<TutorialController>(hidden: true))];
        // An unknown name lists all keys without their prefix: "lesson_potions" is shown as
        // "potions", which is what the command expects.
        if (all.Find(lesson => lesson.GetKey() == "lesson_" + name) is not { } chosen)
            return string.Join(' ', all.Select(static lesson => lesson.GetKey()["lesson_".Length..]));
        if (TutorialUiManager.Instance.isPlaying) return "Another lesson plays. Skip it first.";
        if (chosen is MenuLesson && Scenes.Current != nameof(NameScene.mainMenu)) return "It begins in the main menu.";
        chosen.isTrial = true;
        // Replaces the steps with copies that have no type. This and isTrial are set before Make,
        // so the lesson that plays already has them.
        chosen.steps = [.. chosen.steps.Select(static step => step with { Type = NONE })];
        var lesson = SceneObject.Make(chosen);
        // A step that is awaited needs only a running fight with its loot; any other must be ready
        // now.
        var begins = lesson.steps[0].IsAwaited ? ManagerModeBase.Instance is { fieldLoot: not null } : lesson.Ready(0) >= 0;
        if (!begins)
        {
            // The lesson was already made to ask whether it can begin, so it must be removed
            // again.
            lesson.Object.Destroy();
            return chosen is MenuLesson { Window: not TypeWindowInMainMenu.None and var window }
                ? $"It begins in UI/{window}." : "What it begins with isn't here.";
        }
        TutorialUiManager.Instance.StartTutorial(lesson);
        return lesson.IsComplete ? "This player has learnt it." : "This player has yet to learn it.";
    }
}
