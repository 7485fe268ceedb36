namespace Game;

/// <summary>What members are told about their tier.</summary>
public static class MemberWords
{
    public static string Welcome(PremiumUserData tier) => Localize.Text((TypePremiumUser)tier.id switch
    {
        TypePremiumUser.Gold => "you_have_become_gold_member",
        TypePremiumUser.Platium => "you_have_become_platinum_member",
        TypePremiumUser.Diamond => "you_have_become_diamond_member",
        TypePremiumUser.Luxury => "you_have_become_luxury_member",
        TypePremiumUser.Supreme => "you_have_become_supreme_member",
        _ => "you_have_become_big_boss",
    }) + "\n" + Has(tier);

    /// <summary>Who becomes a member, and once the player is one, what he has. His window opens on the next tier.</summary>
    public static string Standing(PremiumUserData tier) => tier.id == (int)TypePremiumUser.None
        ? Localize.Text("member_who")
        : $"{Tints.NameOf((TypePremiumUser)tier.id)}: {Has(tier)}";

    /// <summary>The gifts that come each day, and automatic play.</summary>
    static string Has(PremiumUserData tier) =>
        Localize.Text("member_gift_each_day", Currencies.Amounts(tier.items)) + (Hub.isActiveAutoMode ? " " + Localize.Text("auto_mode_enable") : "");
}
