/*
 * Shows the board of eggs and plays the turn that was drawn. The page passes Show and ShowItem to
 * its buttons: ShowItem paints the state of the board, and Show plays a turn whose place and prize
 * are already settled. Crack runs the light, then the shake, then the opening, and the prize is
 * told after that. Each egg is reset by Init, which undoes what Shake and Open have changed.
 */
namespace Game;

/// <summary>Fourteen eggs. A light runs over them, and where it stops one cracks.</summary>
public sealed class ControlUITabLimitedEventGrayGacha : DrawPage
{
    const float Shakes = 0.5f, Stands = 1;

    public ItemSpinGrayGacha[] itemGrays = [];
    public BoardButtons buttons = null!;
    public SpinWheel2 spin = null!;
    public Sound? shake, crack;

    static FourteenEggs Board => FourteenEggs.Board;

    public override void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        base.Init(control, row);
        buttons.Init(Board, row, Show, ShowItem);
    }

    public override void ShowItem()
    {
        var prizes = Board.Prizes;
        // Egg i shows prize i, and idRollAlready holds the same places. The board needs at least
        // as many prizes as there are eggs on the page, or the index runs out of range.
        for (var i = 0; i < itemGrays.Length; i++) itemGrays[i].Init(prizes[i], Board.Progress.idRollAlready.Contains(i));
        buttons.Show();
    }

    public void Show(BoardTurn turn) => suspense.Play(Crack(turn.Place), () =>
    {
        spin.Finish();
        Tell(turn.Prize);
    });

    IEnumerator<Wait> Crack(int place)
    {
        spin.RotateIndex(place);
        // The egg must not move before the light has come to rest on it.
        yield return Wait.Until(() => !spin.spinning);
        SoundManager.Instance.PlayAudioFile(shake);
        itemGrays[place].Shake(Shakes);
        // Waits as long as the shake lasts. Open sets the egg upright, and a shake still running
        // would tilt it again.
        yield return Wait.RealSeconds(Shakes);
        SoundManager.Instance.PlayAudioFile(crack);
        itemGrays[place].Open();
        yield return Wait.RealSeconds(Stands);
    }
}

/// <summary>An egg with its prize painted on it, or what is left of it.</summary>
public sealed class ItemSpinGrayGacha : Component
{
    static readonly Colour Empty = Colour.Of(0x8f9cc8);

    public ItemviewEndGameBase item = null!;

    /// <summary>The moving parts of the egg: whole, or as two halves.</summary>
    public SceneObject face = null!;
    public Picture whole = null!, top = null!, bottom = null!, glow = null!, rays = null!;

    /// <summary>The colours of the shells, by how much the prize is worth.</summary>
    public Colour[] colours = [];

    /// <summary>
    /// The prize's place as the scene was built. Open measures its jump from here and Init returns
    /// to it, so that repeated openings don't carry the prize further up.
    /// </summary>
    Vector3 rests;

    protected override void OnCreated() => rests = item.Object.Place;

    public void Init(EventGrayGachaData prize, bool isWon)
    {
        face.Quiet();
        face.Turn = default;
        face.Scale = item.Object.Scale = Vector3.One;
        item.Object.Place = rests;
        item.SetItem(prize.rewardItems.allItem[0], false, 0);
        whole.Object.On = !isWon;
        bottom.Object.On = isWon;
        top.Object.On = rays.Object.On = false;
        glow.Alpha = 0;
        // Numbers outside the range take the nearest colour: with four colours, 6 gives the last
        // and -1 the first. At least one colour has to be set, as Clamp throws when its maximum
        // lies below its minimum.
        whole.Colour = top.Colour = colours[Math.Clamp(prize.colorId, 0, colours.Length - 1)];
        // An egg still whole gives its colour to the hidden lower half too, so that both halves
        // match when Open shows them.
        bottom.Colour = isWon ? Empty : whole.Colour;
        item.sprItem.Object.On = item.txtValue.Object.On = !isWon;
    }

    public void Shake(float seconds)
    {
        const float lean = 9, times = 5;
        glow.Alpha = 1;
        // Five swings that grow with time: a quarter of the way through, the sine is 1 and the
        // lean 9 * 0.25 = 2.25. At the end the sine is back at zero, so the egg stands upright.
        Glide.Value(this, 0, 1, seconds, time => face.Turn = new(0, 0, lean * time * MathF.Sin(time * times * MathF.Tau)))
            .Ease(Curve.Linear);
    }

    /// <summary>The upper half flies away, and the prize jumps out.</summary>
    public void Open()
    {
        const float flies = 0.6f, large = 1.5f, high = 30;
        face.Turn = default;
        whole.Object.On = false;
        // The shell changes from one picture to two halves. The lower one stays, while the upper
        // one starts from its resting place and fades as it flies.
        top.Object.On = bottom.Object.On = rays.Object.On = true;
        (top.Object.Place, top.Object.Turn, top.Alpha) = (default, default, 1);
        Glide.Move(top.Object, new(34, 66, 0), flies);
        Glide.Value(this, 0, -140, flies, turn => top.Object.Turn = new(0, 0, turn));
        Glide.Fade(top, 0, flies);
        Glide.Scale(item.Object, large, flies).Ease(Curve.Over);
        Glide.Move(item.Object, rests + new Vector3(0, high, 0), flies);
    }
}
