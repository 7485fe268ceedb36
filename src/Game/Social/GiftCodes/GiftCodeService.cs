using System.Globalization;

namespace Game;

/// <summary>Asks about codes, and redeems them. Every question is answered once.</summary>
public sealed class GiftCodeService(Component host, GiftCodeOption option)
{
    public const string CHECK_ROUTE = "giftcode/check", CLAIM_ROUTE = "giftcode/claim";

    /// <summary>What the service answers.</summary>
    sealed class GiftCodeInbound
    {
        public int Code = LogicCode.FAIL;

        /// <summary>A record as text.</summary>
        public string Data = "";

        /// <summary>Some write the same names small.</summary>
        public int code = LogicCode.FAIL;
        public string data = "";

        public int Answer => Code == LogicCode.FAIL ? code : Code;
        public string Record => Data == "" ? data : Data;
    }

    /// <param name="told">Hears a `LogicCode`, and what the code brings if that is a success.</param>
    public void CheckGiftCode(GiftCodeOutbound question, Action<int, string> told) => MakeRequest(CHECK_ROUTE, question, told);

    public void ClaimGiftCode(GiftCodeOutbound question, Action<int, string> told) => MakeRequest(CLAIM_ROUTE, question, told);

    void MakeRequest(string route, GiftCodeOutbound question, Action<int, string> told)
    {
        if (question.IsValid) host.Run(Exchange(route, question, told));
        else told(LogicCode.INVALID_INPUT_DATA, "");
    }

    IEnumerator<Wait> Exchange(string route, GiftCodeOutbound question, Action<int, string> told)
    {
        KeyValuePair<string, string> version = new("api_version", option.ApiVersion.ToString(CultureInfo.InvariantCulture));
        var request = Web.PostForm(option.AddressOf(route), question.Form(option), [version]);
        yield return Wait.For(request);
        // A refusal may come with an error status, and still say why.
        var answer = Records.TryRead<GiftCodeInbound>(request.Reply.Text, out var read) ? read : new();
        told(answer.Answer, answer.Answer == LogicCode.SUCCESS ? answer.Record : "");
    }
}

/// <summary>What the service says to a code. It has more to say, but players can't do anything about that.</summary>
public static class LogicCode
{
    public const int SUCCESS = 0, FAIL = 1, INVALID_INPUT_DATA = 5;

    public const int
        GIFT_CODE_NOT_FOUND = 50, GIFT_CODE_IS_ALREADY_USED = 51, GIFT_CODE_IS_EXPIRED = 52,
        ALREADY_CLAIMED_OTHER_FROM_SAME_GROUP = 53, ALREADY_CLAIMED = 54;
}
