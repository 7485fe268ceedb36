/*
 * Init hands one tier to all offers, and each shows the plan at its own place in the array. Show
 * also keeps the product that Buy orders, so it has to run before the button can work.
 */
namespace Game;

/// <summary>The two plans of one of the savings, side by side.</summary>
public sealed class ControlUIInvestmentChoose : AnimatorPanel
{
    public Label title = null!;
    public InvestmentOffer[] offers = [];

    public void Init(InvestmentData tier)
    {
        title.Text = tier.Name;
        // The index is the plan's number: offers[0] gets the `_p1` plan, offers[1] `_p2`. A third
        // offer would reach past `packages` and throw.
        for (var i = 0; i < offers.Length; i++) offers[i].Show(tier, i);
    }
}

public sealed class InvestmentOffer : Component
{
    public Picture icon = null!;
    public Label title = null!, firstDayValue = null!, nextDayValue = null!, total = null!, price = null!;

    Product product = null!;

    public void Show(InvestmentData tier, int plan)
    {
        product = tier.Product(plan);
        var package = tier.packages[plan];
        icon.Sprite = tier.Icon;
        title.Text = package.Title;
        firstDayValue.Text = UtilityGame.ConvertKMT(package.firstDayValue);
        nextDayValue.Text = UtilityGame.ConvertKMT(package.nextDayValue);
        total.Text = UtilityGame.ConvertKMT(package.TotalValue);
        price.Text = product.PriceText;
    }

    public void Buy() => product.Buy();
}
