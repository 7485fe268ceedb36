namespace Game;

/// <summary>The lucky wheel at the end of a run: more of all that was gathered, or nothing of it. It turns once.</summary>
public sealed class ControlSpinTrickMode : BattleWindow
{
    const string Unlucky = "unlucky";

    public SpinWheel spin = null!;
    public List<WheelSlot> items = [];
    public Button btnRotate = null!, btnBack = null!;

    static ManagerTrickMode managerTrickMode => (ManagerTrickMode)ManagerModeBase.Instance;
    static List<ItemSpinLuckyTrickModeData> Rows => ObjectDataManager.Instance.spinTrickModeData.data;

    public bool IsSpinning => spin.spinning;

    protected override void OnStarted()
    {
        for (var i = 0; i < items.Count; i++)
            items[i].txtValue.Text = Rows[i].type == Unlucky ? Localize.GetLocalizedString("bad_luck") : $"x{Rows[i].GetIntBonus()}";
    }

    /// <summary>The slot of a draw, by the weights of the table.</summary>
    public static int Draw(List<ItemSpinLuckyTrickModeData> rows)
    {
        var left = RandNumber.Random01() * rows.Sum(row => row.rate);
        return Math.Max(rows.FindIndex(row => (left -= row.rate) < 0), 0);
    }

    public void Rotate()
    {
        if (!btnRotate.On) return;
        btnRotate.On = btnBack.On = false;
        Run(Turn(Draw(Rows)));
    }

    IEnumerator<Wait> Turn(int slot)
    {
        spin.Rotate(slot);
        yield return Wait.Until(() => !spin.spinning);
        yield return Wait.RealSeconds(1);
        if (Rows[slot].type == Unlucky) managerTrickMode.UnLuckySpin();
        else managerTrickMode.RewardSpin(Rows[slot].GetIntBonus());
        ClosePanelOnly();
        ((ControlUITrickMode)ControlUIModeBase.controls!).OpenPanelSpinReward();
    }

    /// <summary>Not any more once it has begun to turn.</summary>
    public override void Close()
    {
        if (btnBack.On) base.Close();
    }
}
