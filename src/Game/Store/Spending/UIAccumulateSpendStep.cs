namespace Game;

/// <summary>A present on the bar. Holding it shows what is in it.</summary>
public sealed class UIAccumulateSpendStep : Component
{
    const float Peek = 0.15f;

    public UIAccumulateSpend uiAccumulateSpend = null!;
    public Button button = null!;
    public Picture giftboxObj = null!;

    /// <summary>The tick stands in place of a present that was taken, the shine behind one that can be.</summary>
    public SceneObject tickObj = null!, effectCanReward = null!;

    public AccumulateSpendData Data { get; private set; } = null!;

    protected override void OnCreated()
    {
        var area = Get<TapArea>()!;
        area.Pressed.Add(this, () => After(Peek, ShowReward, real: true));
        area.Released.Add(this, HideReward);
    }

    public void Show(SpendingRewards rewards, AccumulateSpendData step)
    {
        Data = step;
        tickObj.On = rewards.IsRewarded(step);
        giftboxObj.Object.On = button.On = !tickObj.On;
        effectCanReward.On = rewards.IsCanReceive(step);
        giftboxObj.Colour = effectCanReward.On ? Colour.White : Tints.NotReached;
    }

    void ShowReward() => uiAccumulateSpend.ShowRewardBox(this);

    void HideReward()
    {
        Cancel(ShowReward);
        uiAccumulateSpend.HideRewardBox();
    }

    public void OnClick() => uiAccumulateSpend.Open(this);
}
