/*
 * Switches one window between the daily quests and the achievements, and keeps the dots on both
 * tabs current. Opening the window and either progress event redraw both dots; the tab itself
 * changes only through OpenQuest and OpenAchievement.
 */
namespace Game;

/// <summary>The quests of the day, and all achievements.</summary>
public sealed class PanelQuestAchievement : AnimatorPanel
{
    public ControlUIDailyQuest controlDailyQuest = null!;
    public ControlUIDailyAchievement controlAchievement = null!;

    /// <summary>The tabs.</summary>
    public Toggle btnQuest = null!, btnAchievement = null!;

    /// <summary>A dot on each tab, while something can be taken behind it.</summary>
    public SceneObject questWaits = null!, achievementWaits = null!;

    protected override void OnCreated()
    {
        this.When(EventID.UpdateQuestProcess, ShowDots);
        this.When(EventID.UpdateAchievementProcess, ShowDots);
    }

    protected override void OnOpen() => ShowDots();

    void ShowDots() => (questWaits.On, achievementWaits.On) = (MenuDots.QuestIsDone(), MenuDots.AchievementIsDone());

    public void OpenQuest()
    {
        // The list is turned on before the keys are led: showing it fills its cards and finds the
        // first claimable one, where LeadKeys then begins.
        Turn(quests: true);
        controlDailyQuest.LeadKeys();
    }

    public void OpenAchievement()
    {
        Turn(quests: false);
        controlAchievement.LeadKeys();
    }

    void Turn(bool quests)
    {
        btnQuest.Value = controlDailyQuest.Object.On = quests;
        btnAchievement.Value = controlAchievement.Object.On = !quests;
    }
}
