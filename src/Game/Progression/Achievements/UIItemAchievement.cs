namespace Game;

/// <summary>An achievement: how far the player is, and what it pays.</summary>
public sealed class UIItemAchievement : Component
{
    const float Height = 70;

    public Label txtName = null!, txtDescription = null!, txtProgress = null!, txtRewardInfo = null!;
    public Bar sldProgress = null!;

    public ControlUIDailyAchievement list = null!;

    /// <summary>A press anywhere claims it.</summary>
    public Button button = null!;

    /// <summary>The background of a card that can be claimed, and of all others.</summary>
    public SceneObject finished = null!, open = null!;

    /// <summary>The first card that can be claimed shows the key that does it; the others show a plain button.</summary>
    public SceneObject claimButton = null!, claimNext = null!;

    public SceneObject tickImage = null!;

    AchievementCsv? myAchievement;

    public bool IsFirst { get; private set; }

    public void SetAchievement(AchievementCsv row, bool isFirst)
    {
        myAchievement = row;
        IsFirst = isFirst;
        var (step, claimable, claimed) = (row.CurrentStep, row.IsCanReward, row.IsRewarded);
        txtName.Text = row.name;
        txtDescription.Text = row.Task;
        sldProgress.Object.On = row.isIncremental && !claimed;
        sldProgress.Value = (float)step / row.totalSteps;
        txtProgress.Text = $"{UtilityGame.ConvertKMT(step)}/{UtilityGame.ConvertKMT(row.totalSteps)}";
        txtRewardInfo.Text = Currencies.Amount(TypeResourcesValue.Soul, row.rewardValue);
        finished.On = button.On = claimable;
        open.On = !claimable;
        claimButton.On = claimable && isFirst;
        claimNext.On = claimable && !isFirst;
        tickImage.On = Get<PlayAudioOnClickButton>()!.isSilentOff = claimed;
        Get<TapArea>()!.Control = claimButton.On ? Controls.Confirm : "";
    }

    public void OnClickClaimButton()
    {
        if (myAchievement is not { IsCanReward: true } achieved) return;
        txtRewardInfo.Rise(Height);
        AchievementManager.Instance.ClaimAchievement(achieved.id);
        list.LeadKeys();
    }
}
