namespace Game;

/// <summary>One day of the week: its lamp and its gift. A press takes today's, and tells about the others.</summary>
public sealed class ItemDailyReward : ItemGiftCode
{
    static readonly Colour Golden = Colour.Of(0xffd95e);

    const float LightsAfter = 0.45f, Flares = 0.3f;

    public SceneObject lit = null!, today = null!, objColleted = null!;
    public Label txtDay = null!;

    /// <summary>"x2" for members who get the gift twice.</summary>
    public Label txtRatio = null!;

    /// <summary>Runs when today's gift is pressed.</summary>
    public Action? claim;

    bool waits;

    public void UpdateItem(int id, ItemDaily row)
    {
        SetItem(Gift.For(row.reward), false, 0);
        txtName.Text = "";
        txtRatio.Text = row.Ratio > 1 ? $"x{row.Ratio}" : "";
        txtDay.Text = Localize.Text("gift_day", id + 1);
        txtDay.Colour = Colour.White;
        frame?.Colour = UtilityGame.GetColorRarity(row.isSpecial ? RarityType.LENGENDARY : RarityType.ELITE);
    }

    /// <summary>The lamp of a collected day burns, too.</summary>
    public void SetCollected(bool collected)
    {
        Glide.Stop(lit);
        lit.Scale = Vector3.One;
        waits = today.On = false;
        objColleted.On = lit.On = collected;
        face.Scale = Vector3.One;
        sprItem.Colour = Colour.White.Fade(collected ? 0.35f : 1);
    }

    /// <summary>The gift can be taken: its lamp is lit while the player looks.</summary>
    public void CreateEffect()
    {
        waits = today.On = lit.On = true;
        txtDay.Text = Localize.Text("gift_today");
        txtDay.Colour = Golden;
        frame?.Colour = UtilityGame.GetColorRarity(RarityType.UNIQUE);
        lit.Scale = Vector3.Zero;
        Glide.Scale(lit, 1, Flares).Delay(LightsAfter).Ease(Curve.Over);
    }

    public override void OnClick()
    {
        if (waits) claim?.Invoke();
        else base.OnClick();
    }
}
