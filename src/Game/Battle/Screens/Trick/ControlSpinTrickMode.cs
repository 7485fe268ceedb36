using System.Collections.Immutable;

namespace Game;

/// <summary>The lucky wheel at the end of a run: more of all that was gathered, or nothing of it. It turns once.</summary>
public sealed class ControlSpinTrickMode : BattleWindow
{
    const string Unlucky = "unlucky";

    /// <summary>By how often the player gets his winnings.</summary>
    static readonly ImmutableArray<Colour> Colours = [Colour.Of(0x2a2440), Colour.Of(0x3a6cad), Colour.Of(0x2f9a6b), Colour.Of(0xe09a2a)];

    public SpinWheel spin = null!;
    public List<WheelSlot> items = [];
    public Button btnRotate = null!, btnBack = null!;

    static ManagerTrickMode managerTrickMode => (ManagerTrickMode)ManagerModeBase.Instance;
    static List<ItemSpinLuckyTrickModeData> Rows => ObjectDataManager.Instance.spinTrickModeData.data;

    protected override void OnStarted()
    {
        for (var i = 0; i < items.Count; i++)
        {
            var bonus = Rows[i].type == Unlucky ? 0 : Rows[i].GetIntBonus();
            items[i].txtValue.Text = bonus == 0 ? Localize.Text("bad_luck") : $"x{bonus}";
            items[i].bg.Colour = Colours[Math.Min(bonus, Colours.Length - 1)];
        }
    }

    /// <summary>The slot of a draw, by the weights of the table.</summary>
    public static int Draw(List<ItemSpinLuckyTrickModeData> rows) => RandNumber.Draw(rows.Select(static row => row.rate));

    public void Rotate()
    {
        if (!btnRotate.On) return;
        btnRotate.On = btnBack.On = false;
        var slot = Draw(Rows);
        // The result is settled before the wheel turns, so closing the game doesn't change it.
        if (Rows[slot].type == Unlucky) managerTrickMode.UnLuckySpin();
        else managerTrickMode.RewardSpin(Rows[slot].GetIntBonus());
        Run(Turn(slot));
    }

    IEnumerator<Wait> Turn(int slot)
    {
        spin.Rotate(slot);
        yield return Wait.Until(() => !spin.spinning);
        yield return Wait.RealSeconds(1);
        ClosePanelOnly();
        ((ControlUITrickMode)ControlUIModeBase.controls!).OpenPanelSpinReward();
    }

    /// <summary>The window can't be closed once the wheel turns.</summary>
    public override void Close()
    {
        if (btnBack.On) base.Close();
    }
}
