/// <summary>What the road tells about a monster, read by somebody who believes it.</summary>
/// <param name="Warning">
/// The clips that warn of the blow, any of them, or "rest": it stands there. A mark behind a clip is the moment at which one sees something.
/// </param>
/// <param name="Keys">
/// A number passes frames, "+Jump" holds a control, "-Jump" lets it go, "Dash" taps it. "Back" and "In" lead away from the monster and to it.
/// "Near" waits until it or what it has thrown is about to reach him, "Fallen" until the blow has fallen, "Next" for the one after it, "Rest" until
/// the monster rests; "Strike" goes at it, and strikes, "StrikeFirst" until he or it has landed a blow.
/// </param>
/// <param name="Fights">He strikes until he is warned. Else he stands there.</param>
/// <param name="OnFoot">Its mount has already thrown it.</param>
public sealed record Advice(int Monster, string Warning, string Keys, bool Fights = false, bool OnFoot = false)
{
    const string
        StepBack = "+Back 40 -Back", Leave = "+Back 60 -Back", DashAway = "+Back 3 Dash 30 -Back", DashPast = "+In 3 Dash 30 -In",
        ShortStep = "+Back 25 -Back", Jump = "+Jump 30 -Jump", JumpOver = "Near " + Jump, BackAndOver = "+Back Near -Back " + Jump;

    /// <summary>The Moon Thief's star lights up so many frames after he has begun.</summary>
    const string DashAtLight = $"18 {DashPast}";

    public static readonly IReadOnlyList<Advice> All =
    [
        new(0, "chop", $"{StepBack} Fallen Strike"),
        new(1, "scrape", BackAndOver),
        new(2, "gulp", "+In 60 -In Strike"),
        new(3, "bite", "Attack 30"),
        new(4, "rest", "Strike"),
        new(5, "cast", StepBack),
        new(6, "heave", $"{DashPast} Strike"),
        new(7, "run", JumpOver),
        new(7, "rest", "Strike", OnFoot: true),
        new(8, "pull", $"{StepBack} Fallen Strike"),
        new(9, "snap", "Strike"),
        new(10, "throw", "+In 60 -In Fallen Strike"),
        new(11, "hover", $"{Leave} Rest Strike"),
        new(12, "gulp", "Dash"),
        new(13, "cast", Leave),
        new(14, "cast e_shoot", StepBack),
        new(15, "hover", DashAtLight),
        new(16, "rise", "Fallen StrikeFirst"),
        new(17, "scrape", BackAndOver),
        new(18, "rest", "Attack 25 +Back 20 -Back"),
        new(20, "burst", "Dash", Fights: true),
        new(22, "gape", $"{Jump} Next {Jump}"),
        new(23, "flop", DashAtLight),
        new(24, "chop", $"{ShortStep} Next {ShortStep} Rest Strike"),
        new(25, "scrape", $"{BackAndOver} Strike"),
        new(27, "emerge", $"Dash Next {StepBack}"),
        new(28, "burn", Leave),
        new(29, "beam", "+In 60 -In"),
        new(30, "stoke", DashAway),
        new(30, "gulp", DashAway),
        new(31, "bite_1 bite_2 bite_3 bite_4 bite_5", DashAway, Fights: true),
        new(32, "punch", $"{ShortStep} Next {ShortStep} Fallen Strike"),
        new(33, "scrape", $"{BackAndOver} {JumpOver} {JumpOver} Rest Strike"),
        new(34, "throw e_shoot", $"{DashPast} Strike"),
        new(35, "appear", $"{StepBack} Fallen StrikeFirst"),
        new(36, "conjure", StepBack),
        new(38, "shine", "+Back 300 -Back"),
        new(39, "shoot", $"{Leave} Fallen Rest Strike"),
        new(40, "thrust", $"{DashPast} Strike"),
        new(41, "scrape", BackAndOver),
        new(42, "gulp", $"+Back 20 -Back {JumpOver}"),
        new(43, "bite", $"{ShortStep} Next {ShortStep} Next {ShortStep} Fallen Strike"),
        new(46, "spring e_targetPlayer", $"{DashAway} Strike"),
        new(49, "chop", $"{StepBack} Next {DashPast} Rest Strike"),
        new(49, "thrust", $"{StepBack} Next {DashPast} Rest Strike"),
    ];
}
