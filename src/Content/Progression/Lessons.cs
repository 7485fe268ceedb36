using static Game.TypeTutorials;

namespace Content;

/// <summary>
/// All lessons. Each begins with a sentence, and then only points. Its name is also the key of its text and stands in saves, so it
/// may never change.
/// </summary>
static partial class Lessons
{
    const float Remark = 3, Triumph = 2;

    /// <summary>The button that Enter would press in the open window.</summary>
    static readonly TutorialPoint Suggested = new();

    /// <summary>The same in a question.</summary>
    static readonly TutorialPoint Yes = new() { IsAnswer = true };

    static readonly TutorialPoint SecondSkill = new()
    {
        Button = static () => Menu.controlSkillUpdate?.controlTreeSkill.listSkill[1].btnSkill,
    };

    static readonly TutorialPoint Satchel = new()
    {
        Button = static () => Menu.controlPanelRight.shelf.satchel.button,
    };

    static readonly TutorialPoint JewelToWear = new()
    {
        Button = static () => Scenes.Find<BagView>()?.GoTo(static jewel => WornJewels.ObstacleToWear(jewel) == ""),
    };

    static readonly TutorialPoint FirstOfTwo = new() { Button = static () => Scenes.Find<CombineAccessoryController>()?.FirstOfTwo };

    static readonly TutorialPoint NewJewel = new() { Button = static () => Scenes.Find<CraftAccessoriesController>()?.popupClaim.Next };

    /// <summary>Not where the last raid was.</summary>
    static readonly TutorialPoint Survival = new() { Button = static () => Scenes.Find<ControlUIMode>()?.survivalMode.FirstWay };

    static TutorialPoint Press(string caption) => new(caption);

    static TutorialPoint Do(string action, string text) => new() { EnableActionName = action, TextKey = "lesson_" + text };

    /// <summary>How to steer, in the very first fight.</summary>
    public static SceneObject Keys(out TutorialFirstGameGameplay lesson) =>
        Lesson("keys", TUT_START, lesson = new(),
            Do(InputHandler.MoveRight, "right") with { IsHideSkipButton = true, DragOutType = DragOutType.Right },
            Do(InputHandler.MoveLeft, "left") with { DragOutType = DragOutType.Left },
            Do(InputHandler.JumpActionName, "jump"),
            Do(InputHandler.AttackActionName, "attack"),
            Do(InputHandler.DashActionName, "dash") with { DelayPauseGame = 0, Moment = TutorialFirstGameGameplay.IsBlowComing });

    /// <summary>How to make the first hero, in either camp. Naming him is left to the player.</summary>
    public static SceneObject Hero(out TutorialSelectCharacter lesson) =>
        Lesson("hero", NONE, lesson = new(),
            new TutorialPoint("create_hero")
            {
                Beside = static () => ControlUICreateCharacter.IsNull ? Scenes.Find<CreateCharacterUI>()?.ipNamePlayer.Object : ControlUICreateCharacter.Instance.ipName,
            });

    /// <summary>The way on after the first victory, which is shown for a moment before, and stays to be read. The hero himself says it.</summary>
    public static SceneObject Next(out TutorialWinGame lesson) =>
        Lesson("next", TUT_STAGE1_WINGAME, lesson = new(), Press("next") with { DelayTime = Triumph, TextAt = new(-268, 296) });

    /// <summary>The lessons of the main menu, in their order.</summary>
    public static SceneObject OfMenu() => new("Lessons",
        Lesson("road", TUT_MM_FIRST_GAME, new TutorialFirstGameMainMenu(), Press("campaign"), Suggested, Suggested),
        Lesson("quests", TUT_MM_DAILY_QUEST, new TutorialDailyQuest(), Press("quests"), Press("daily"), Suggested),
        Lesson("fame", TUT_MM_ACHIEVEMENT, new TutorialAchievement(), Press("quests"), Press("achievements"), Suggested),
        Lesson("gear", TUT_MM_UPGRADE_ITEM, new TutorialUpgradeItem(), Press("gear"), Suggested),
        Lesson("skills", TUT_MM_UPGRADE_SKILL, new TutorialUpgradeSkill(), Press("skills"), SecondSkill, Press("raise")),
        Lesson("rest", TUT_MM_CLICK_ADS, new TutorialClickAds(), Satchel, Press("videos")),
        Lesson("survival", NONE, new TutorialPlaySurvival(), Press("modes"), Survival, Suggested),
        Lesson("jewels", TUT_MM_ACCESSORY, new TutorialAccessory(),
            Press("feature_accessories"),
            Press("craft") with { Type = TUT_MM_ACCESSORY_CRAFT },
            Suggested,
            Yes,
            NewJewel),
        Lesson("wear", TUT_MM_ACCESSORY_EQUIP, new TutorialAccessoryEquip(),
            Press("feature_accessories"),
            Press("bags") with { Type = TUT_MM_ACCESSORY_INVENTORY },
            Press("acccessories"),
            JewelToWear,
            Press("wear")),
        Lesson("combine", TUT_MM_ACCESSORY_COMBINE, new TutorialAccessoryCombine(), FirstOfTwo),
        Lesson("skip", TUT_MM_SKIP_BATTLE, new TutorialSkipBattle(), Press("skip_stage"), Suggested),
        Lesson("shop", TUT_MM_SHOP, new TutorialShop(), new TutorialPoint { AutoFinishTime = Remark }));

    static SceneObject Lesson(string name, TypeTutorials type, TutorialController lesson, params TutorialPoint[] steps)
    {
        lesson.steps =
        [
            .. steps.Select((step, i) => step with
            {
                Type = step.Type == NONE ? type : step.Type,
                // It begins where its first button can be pressed. Nobody would know why the menu is deaf until then.
                DelayTime = i == 0 && step.IsPress && lesson is MenuLesson ? 0 : step.DelayTime,
                OnUserClickOutSide = step.IsPress ? LessonFace.Beckon : null,
            }),
        ];
        return new SceneObject("Lesson " + name).With(lesson);
    }
}
