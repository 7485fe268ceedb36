/// <summary>What a hero takes into a battle.</summary>
public class PowerUpTests
{
    /// <summary>
    /// Opens the box with the first potion in focus. The language is loaded before that, because
    /// the tests compare descriptions.
    /// </summary>
    static BoxPowerUp Open()
    {
        LanguageManager.Instance.InitLanguage();
        var box = SceneObject.Make(Content.PowerUps.Box(out _)).Get<BoxPowerUp>()!;
        box.UpdateInfoListPowerUp(0);
        return box;
    }

    /// <summary>
    /// One digit for each potion in the order of kinds: "1011" means that all but kind 1 are on.
    /// </summary>
    static string On(BoxPowerUp box) => string.Join("", box.GetListPowerUp().Select(on => on ? 1 : 0));

    static void Give(int kind) => Ledger.AddResource(TypeResources.PowerUp, kind, 1, "test", "", isBuy: false);

    [Fact]
    public void Any_number_is_on_and_one_is_in_focus()
    {
        using var player = new Player();
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        // Kind 1 is left out, to see what a press does to a potion he doesn't own.
        foreach (var kind in (int[])[0, 2, 3]) Give(kind);
        var box = Open();
        Assert.Equal(("1000", "+15% attack"), (On(box), box._description.Text));
        // 2 and 3 go on beside 0. Kind 1 can't, but gets the focus and shows its text.
        foreach (var kind in (int[])[2, 3, 1]) box.SelectPowerUp(kind);
        Assert.Equal(("1011", "+20% health"), (On(box), box._description.Text));
        Assert.Equal([false, true, false, false], box._listPowerUp.Select(button => button.Data.isSelected));
        // Kind 0 is on but out of focus, so the first press only brings the focus back and the
        // second turns it off. If both switched it, it would end up on.
        box.SelectPowerUp(0);
        box.SelectPowerUp(0);
        Assert.Equal(("0011", ""), (On(box), box._description.Text));
    }

    /// <summary>The first is in focus when the window opens.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void One_is_bought_for_souls_and_on_with_the_next_press(int kind)
    {
        using var player = new Player();
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        var (box, lacks) = (Open(), 0);
        box.onLackResource = () => lacks++;
        var (souls, button) = (player.Ledger.GetResourceSoul, box._listPowerUp[kind]);
        // Buying takes 10 souls but doesn't put the potion on. That needs a press of its own.
        button.BuyPower();
        Assert.Equal((souls - 10, 1), (player.Ledger.GetResourceSoul, MapLevelManager.Instance.GetTotalPowerUp(kind)));
        Assert.Equal((0, "0000", "Press the potion to take it along."), (lacks, On(box), box._description.Text));
        Assert.False(button.Data.btnBuy.On);
        button.SelectPower();
        Assert.True(button.Data.isActive);
        // Takes the last soul, so the next purchase must report the lack once, give nothing and
        // colour the price.
        player.Ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, player.Ledger.GetResourceSoul, "test", "");
        box.BuyPowerUp(2);
        Assert.Equal((1, 0, Tints.Lacking), (lacks, MapLevelManager.Instance.GetTotalPowerUp(2), box._listPowerUp[2].Data.txtPrice.Colour));
    }
}
