/*
 * Fills a reward cell with different kinds of reward and checks what it shows and what a click on
 * it opens. The cell hangs below the controls of a running practice fight, because its popups need
 * a real screen. For each case a new fight is started, the services are brought up and the cell is
 * made; then FillData sets the reward and a click is played by a direct call.
 */
using Content;

/// <summary>The cells of rewards, on the screen of a battle.</summary>
public class RewardTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor's body, so the battle and its controls exist
    /// when the cell is hung below them.
    /// </summary>
    readonly PracticeFight fight = new();
    readonly ElementEndGame part;

    public RewardTests()
    {
        SceneLoadData.BringUpServices();
        var piece = Rewards.Part(out _);
        piece.MoveTo(ControlUIModeBase.controls!.Object);
        part = piece.Get<ElementEndGame>()!;
    }

    public void Dispose() => fight.Dispose();

    /// <summary>
    /// Looks anew at each use; null means that no explanation is open.
    /// </summary>
    static PopupInfoItemEndGame? Told => Scenes.Find<PopupInfoItemEndGame>();

    [Theory]
    [InlineData(TypeResourcesValue.Gold, false)]
    [InlineData(TypeResourcesValue.Stamina, false)]
    [InlineData(TypeResourcesValue.EventCoin, false)]
    [InlineData(TypeResourcesValue.LadderPoint, true)]
    [InlineData(TypeResourcesValue.CoinNormal, true)]
    [InlineData(TypeResourcesValue.CoinVip, true)]
    [InlineData(TypeResourcesValue.CoinRed, true)]
    [InlineData(TypeResourcesValue.Lantern, true)]
    [InlineData(TypeResourcesValue.Pumpkin, true)]
    [InlineData(TypeResourcesValue.HappyTree, true)]
    [InlineData(TypeResourcesValue.KelvoCoin, true)]
    [InlineData(TypeResourcesValue.NewJourneyPoint, true)]
    [InlineData(TypeResourcesValue.SeashellCoin, true)]
    public void Rare_coins_explain_themselves(TypeResourcesValue coin, bool explains)
    {
        part.FillData(0, new(TypeResources.Resources, (int)coin, 1500));
        Assert.Equal("1500", part.itemView.txtValue.Text);
        part.itemView.OnClick();
        Assert.Equal(explains, Told != null);
        // An open popup is not enough: name and description must hold text, and the icon must be
        // found.
        if (explains) Assert.True(Told is { info: { nameLabel.Text: not "", descriptions.Text: not "", icon.Missing: false } });
    }

    [Theory]
    [InlineData(TypeResources.Hero, true)]
    [InlineData(TypeResources.Resources, false)]
    [InlineData(TypeResources.PetSupport, true)]
    public void Who_comes_to_fight_can_be_tried(TypeResources kind, bool canTry)
    {
        part.FillData(7, new(kind, 1, 1));
        Assert.Equal(canTry, part.buttonTry.On);
        // Without the button there is nothing to click, so the case ends here.
        if (!canTry) return;
        part.OnClickTry();
        // The 7 given to FillData must arrive as the pack in focus, or the trial would belong to
        // another offer.
        Assert.Equal((7, SourceTryHero.LimitedOffer), (DataSceneManager.Instance.packFocus, ManagerHeroTryingMode.sourceTryHero));
    }

    [Fact]
    public void A_recipe_of_any_kind_shows_its_rarity()
    {
        // A negative id stands for a rarity rather than one recipe: -3 gives the 3 in both sprite
        // names.
        part.FillData(0, new(TypeResources.Recipes, -3, 1));
        Assert.Equal(("recipe_3", "rarityAccessory3"), (part.itemView.sprItem.Sprite, part.itemView.spriteAccessory!.Sprite));
    }
}
