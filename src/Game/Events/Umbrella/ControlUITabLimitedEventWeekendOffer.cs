/*
 * Shows either the board to turn or the offer won, depending on whether `Umbrella.Offer` is null.
 * `OnClickSpin` settles the result through `Umbrella.Turn`, plays the animation, and `Reveal` then
 * calls `ShowItem` again to switch over.
 */
namespace Game;

/// <summary>The page of the umbrella. It is turned once, and then shows the offer at which it stopped.</summary>
public sealed class ControlUITabLimitedEventWeekendOffer : DrawPage
{
    const float Rests = 1;

    public SpinWheel spin = null!;
    public ItemviewEndGameBase[] items = [];
    public Button btnRotate = null!;

    /// <summary>Empty but for testers.</summary>
    public Label txtPrice = null!;

    /// <summary>Shown before the umbrella was turned, and after it.</summary>
    public SceneObject board = null!, offer = null!;
    public OfferCard itemRow = null!;
    public Sound? opens;

    public override void ShowItem()
    {
        var won = Umbrella.Offer;
        board.On = won == null;
        offer.On = won != null;
        txtPrice.Text = UmbrellaPrice.Text;
        if (won != null)
        {
            itemRow.Show(won, 0);
            // Reported at each showing of a won offer, not just after the turn.
            BaseTracking.Instance.firebase.ButtonClick(ItemSources.LimitedEvent, "event_weenkend_roll", won.id);
            Focus.GoTo(itemRow.price.money);
            return;
        }
        // Needs at least as many offers as there are items on the wheel.
        for (var i = 0; i < items.Length; i++) items[i].SetItem(Umbrella.Offers[i].ForNow.rewardData.allItem[0], false, 0);
        Focus.GoTo(btnRotate);
    }

    public void OnClickSpin()
    {
        if (!Row.IsHere || !BoardButtons.HasRoom()) return;
        var place = Umbrella.Turn();
        // A negative place means no turn, so it is neither counted nor animated.
        if (place < 0) return;
        UmbrellaPrice.CountTurn();
        suspense.Play(Turn(place), Reveal);
    }

    IEnumerator<Wait> Turn(int place)
    {
        spin.Rotate(place);
        yield return Wait.Until(() => !spin.spinning);
        yield return Wait.RealSeconds(Rests);
    }

    void Reveal()
    {
        // Ends the spin before the board gives way to the offer.
        spin.Finish();
        SoundManager.Instance.PlayAudioFile(opens);
        ShowItem();
        Window.CheckNotiTab();
    }
}
