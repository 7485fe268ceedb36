namespace Content;

/// <summary>
/// All lessons. Each says one sentence, then only points. The name of a lesson is also that of its text, and stays on players'
/// disks: never change it.
/// </summary>
static class Lessons
{
    const float Remark = 3, Triumph = 2;

    /// <summary>What the open window suggests.</summary>
    static readonly TutorialPoint Suggested = new();

    static readonly TutorialPoint SecondSkill = new()
    {
        Button = static () => SceneMainMenu.Instance.controlsUI.controlSkillUpdate?.controlTreeSkill.listSkill[1].btnSkill,
    };

    static readonly TutorialPoint Satchel = new()
    {
        Button = static () => SceneMainMenu.Instance.controlsUI.controlPanelRight.shelf.satchel.button,
    };

    static readonly TutorialPoint FirstInBag = new() { Button = static () => Scenes.Find<BagView>()?.First };

    static TutorialPoint Press(string caption) => new(caption);

    static TutorialPoint Do(string action, string text) => new() { EnableActionName = action, TextKey = "lesson_" + text };

    /// <summary>The very first fight.</summary>
    public static SceneObject Keys(out TutorialFirstGameGameplay lesson) =>
        Lesson("keys", lesson = new(),
            Do(InputHandler.MoveRight, "right") with { IsHideSkipButton = true },
            Do(InputHandler.MoveLeft, "left"),
            Do(InputHandler.JumpActionName, "jump"),
            Do(InputHandler.AttackActionName, "attack"),
            Do(InputHandler.DashActionName, "dash"));

    /// <summary>He may have a name of his own.</summary>
    public static SceneObject Hero(SelectCharacterManager camp) =>
        Lesson("hero", camp.tutorialSelectCharacter = new(),
            new TutorialPoint("create_hero") { Beside = static () => ControlUICreateCharacter.Instance.ipName });

    /// <summary>The first victory is looked at before it goes on.</summary>
    public static SceneObject Next(out TutorialWinGame lesson) =>
        Lesson("next", lesson = new(), Press("next") with { DelayTime = Triumph });

    /// <summary>Those of the main menu, in the order in which they come.</summary>
    public static SceneObject OfMenu() => new("Lessons",
        Lesson("road", new TutorialFirstGameMainMenu(), Press("campaign"), Suggested, Suggested),
        Lesson("quests", new TutorialDailyQuest(), Press("quests"), Press("daily"), Suggested),
        Lesson("fame", new TutorialAchievement(), Press("quests"), Press("achievements"), Suggested),
        Lesson("gear", new TutorialUpgradeItem(), Press("gear"), Suggested),
        Lesson("skills", new TutorialUpgradeSkill(), Press("skills"), SecondSkill, Press("raise")),
        Lesson("rest", new TutorialClickAds(), Satchel, Press("videos")),
        Lesson("survival", new TutorialPlaySurvival(), Press("modes"), Suggested, Suggested),
        Lesson("jewels", new TutorialAccessory(),
            Press("feature_accessories"),
            Press("craft"),
            Suggested,
            Suggested,
            Press("take_it")),
        Lesson("wear", new TutorialAccessoryEquip(),
            Press("feature_accessories"),
            Press("bags"),
            FirstInBag,
            Press("wear")),
        Lesson("combine", new TutorialAccessoryCombine(), Suggested),
        Lesson("skip", new TutorialSkipBattle(), Press("skip_stage"), Suggested),
        Lesson("shop", new TutorialShop(), new TutorialPoint { AutoFinishTime = Remark }));

    static SceneObject Lesson(string name, TutorialController lesson, params TutorialPoint[] steps)
    {
        lesson.steps = steps;
        return new SceneObject("Lesson " + name).With(lesson);
    }
}
