namespace Game;

/// <summary>The quests of the day, and all achievements.</summary>
public sealed class PanelQuestAchievement : AnimatorPanel
{
    public ControlUIDailyQuest controlDailyQuest = null!;
    public ControlUIDailyAchievement controlAchievement = null!;

    /// <summary>The tabs.</summary>
    public Toggle btnQuest = null!, btnAchievement = null!;

    public void OpenQuest()
    {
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
