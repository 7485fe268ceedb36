/*
 * Turns the wheel for a result that is settled beforehand: `Rotate` has `TrickOrTreat.Turn` draw
 * and pay, then the animation runs to that slot and `Tell` announces the prize.
 */
namespace Game;

/// <summary>The pumpkin wheel.</summary>
public sealed class ControlUITrickOrTreat : AnimatorPanel
{
    const float Rest = 0.7f;

    public SpinWheel spin = null!;
    public List<WheelSlot> items = [];
    public Button btnRotate = null!;

    /// <summary>
    /// The button is off from a paid turn until `Tell` is through, which also keeps the window
    /// open.
    /// </summary>
    public override bool CanClose => btnRotate.On;

    protected override void OnOpen()
    {
        btnRotate.On = true;
        for (var slot = 0; slot < items.Count; slot++) items[slot].txtValue.Text = NameOf(TrickOrTreat.TreatAt(slot));
    }

    static string NameOf(Item? treat) => treat switch
    {
        null => Localize.GetLocalizedString("bad_luck"),
        { type: TypeResources.Skin } => ObjectDataManager.Instance.GetSkinData(treat.id, treat.value)?.SkinName ?? "",
        _ => $"{UtilityGame.ConvertKMT(treat.value)} {UtilityGame.GetSymbolItem(treat.id)}",
    };

    public void Rotate()
    {
        // Null means that the payment failed, so the wheel stays still.
        if (!btnRotate.On || TrickOrTreat.Turn() is not var (slot, won)) return;
        btnRotate.On = false;
        spin.Rotate(slot);
        Run(Tell(won));
    }

    IEnumerator<Wait> Tell(Item? won)
    {
        yield return Wait.Until(() => !spin.spinning);
        yield return Wait.RealSeconds(Rest);
        // Frees the button and redraws the amounts, which depend on the tricks so far: after two,
        // a treat of 10 shows 30.
        OnOpen();
        if (won != null)
            this.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
                new() { allItem = [won] }, Localize.GetLocalizedString("wheel"), UtilityGame.NotificationRecieved, isKeepParent: true));
    }
}
