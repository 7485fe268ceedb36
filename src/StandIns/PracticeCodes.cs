using System.Globalization;
using Game;

namespace StandIns;

/// <summary>Stands in for the gift-code service: it answers within the program, with codes of our own.</summary>
public static class PracticeCodes
{
    /// <param name="Brings">A `GiftCodeRecord` as text.</param>
    /// <param name="Group">Of one group a player has one code.</param>
    /// <param name="LastDay">"" for one that stays.</param>
    sealed record Code(string Name, string Brings, string Group = "", string LastDay = "")
    {
        public bool IsOver => LastDay != "" && DateTime.Parse(LastDay, CultureInfo.InvariantCulture) < Clock.Utc.Date;
    }

    /// <summary>The news tell of the first one, the Moon Thief of the second.</summary>
    static readonly Code[] Codes =
    [
        new("SUNSET", """{"soul":50,"itemkeys_1":10002}"""),
        new("NIGHTOWL", """{"bm_reset":1}"""),
        new("DUSKROAD", """{"gold":5000,"skip":5}"""),
        new("THIEF", """{"resource":"Recipes:-2:1"}"""),
        new("ACORN", """{"investment_0_7":1}"""),
        new("LANTERN", """{"stamina":50,"itemkeys_1":3}""", Group: "lights"),
        new("CANDLE", """{"crystals_1":2,"skip":2}""", Group: "lights"),
        new("FIRSTLAMP", """{"soul":100}""", LastDay: "2026-06-30"),
    ];

    public static void Open()
    {
        // Nothing leaves the program, so nobody could know the key.
        GiftCodeOption.Instance = new("localhost", 0) { SecretKey = Guid.NewGuid().ToString("N") };
        Web.Answer(GiftCodeService.CHECK_ROUTE, Answer);
        Web.Answer(GiftCodeService.CLAIM_ROUTE, Answer);
    }

    static Reply Answer(Request request)
    {
        var (answer, brings) = Find(GiftCodeOutbound.Tidy(request.Form!.First(field => field.Key == "code").Value));
        return Reply.Of(System.Text.Json.JsonSerializer.Serialize(new { Code = answer, Data = brings }));
    }

    /// <summary>The game notes a code together with what it brought: one that was lost on the way can be typed again.</summary>
    static (int Answer, string Brings) Find(string name)
    {
        if (Array.Find(Codes, code => code.Name == name) is not { } code) return (LogicCode.GIFT_CODE_NOT_FOUND, "");
        if (UsedCodes.Has(name)) return (LogicCode.ALREADY_CLAIMED, "");
        if (code.IsOver) return (LogicCode.GIFT_CODE_IS_EXPIRED, "");
        return code.Group != "" && Codes.Any(other => other.Group == code.Group && UsedCodes.Has(other.Name))
            ? (LogicCode.ALREADY_CLAIMED_OTHER_FROM_SAME_GROUP, "")
            : (LogicCode.SUCCESS, code.Brings);
    }
}
