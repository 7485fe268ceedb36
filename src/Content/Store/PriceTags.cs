using static Content.Kit;

namespace Content;

/// <summary>Price buttons: blue for money, purple for gems. They stand side by side when both are possible.</summary>
static class PriceTags
{
    public static SceneObject Build(out PriceTag tag, Action payMoney, Action payGems, float width, float height)
    {
        tag = new PriceTag { gemPrice = new Price() };
        var amount = Beside(6, Image(out tag.gemPrice.picture, "soul", height * 0.56f, height * 0.56f), Text(out _, "", TextStyle.Button).With(tag.gemPrice));
        var sum = Text(out tag.moneyText, "", TextStyle.Button, width: width - 20, height: height - 14);
        var money = Button(sum, payMoney, Tone.Blue, width, height).Costs().Into(out tag.money);
        var gems = Button(amount, payGems, Tone.Purple, width, height).Into(out tag.gems);
        money.On = gems.On = false;
        return Beside(Near, money, gems).With(tag);
    }
}
