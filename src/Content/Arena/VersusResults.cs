/*
 * Builds the result windows for arena, ladder and event raid fights. Each public builder except
 * Crests makes a result controller, stores it in the screen and passes Window two lists: what
 * belongs to a victory and what belongs to a defeat. Window has Crests put these lists into
 * result.wing, then makes the panel, places the hero and attaches both objects. Parts named in
 * neither list are not tied to the outcome by the wing.
 */
using static Content.Kit;

namespace Content;

/// <summary>How fights of heroes end.</summary>
static class VersusResults
{
    const float MainButton = 276, HomeButton = 176, FirstLine = 118;

    static readonly TextStyle Quiet = ResultScreen.Quiet, Big = TextStyle.Clock.Sized(54);

    public static SceneObject Arena(ControlUIPVP screen)
    {
        var result = screen.controlWinLosePVP = new();
        // The same controller is stored under two fields of the screen. Ladder and EventRaid fill
        // only a field of their own.
        screen.controlUIWinLose = result;
        var gained = Text(out result.lbRewardElo, "", TextStyle.Gain.Sized(36));
        var lost = Text(out result.lbRewardEloLose, "", TextStyle.Loss.Sized(36));
        var who = Beside(Near,
            Text(out result.lbName, "", TextStyle.Heading),
            Text("level", Quiet),
            Text(out result.lbLevel, "", TextStyle.Number),
            Text(out result.nameRebirth, "", TextStyle.Caption.In(0xffd95e)));
        result.lbName.Markup = false;
        // Stands at the same height as the line about the opponent, which is listed for a victory.
        // It is in neither list, so result.lostBet is the handle for showing or hiding it.
        result.lostBet = Beside(Near,
            Text("arena_lost_bet", Quiet),
            Text(out result.lbLostGold, "", TextStyle.Loss.Sized(26)), Image("coin", 34),
            Text(out result.lbLostSoul, "", TextStyle.Loss.Sized(26)), Image("soul", 34));
        var lesson = DefeatLessons.Whole(result);
        // Holds both the gained and the lost label, since each is listed for one outcome and the
        // other can drop out of the row.
        var points = Well(664, 90, Beside(Apart,
            Text("arena_points", Quiet),
            Text(out result.lbOldElo, "", TextStyle.Number.Sized(30)),
            gained,
            lost,
            Image("arrow", 34),
            Text(out result.lbCurrentElo, "", Big)));
        var record = Beside(Far,
            Beside(Near, Text("arena_fights", Quiet), Text(out result.lbTotalBattle, "", TextStyle.Number)),
            Beside(Near, Text("arena_won_share", Quiet), Text(out result.lbWinRating, "", TextStyle.Number)));
        result.winStreakObj = Beside(Near,
            Text("arena_streak", Quiet),
            Text(out result.lbNumWinStreak, "", TextStyle.Number),
            Text(out result.lbRewardWinStreak, "", TextStyle.Reward),
            Image("soul", 36));
        result.winStreakMaxNotice = Text("arena_streak_over", Quiet, width: 640, height: 30);
        var onwards = BigButton("next", "arrow", result.OnClickNext, width: MainButton);
        // Does the same as the button above, with another face for a defeat. The two are in
        // opposite lists, so they can share one row of buttons.
        var again = BigButton("try_again", "", result.OnClickNext, width: MainButton, height: 86);
        // The lists only refer to objects. Each one also has to appear among the buttons or the
        // content, or it never becomes part of the window.
        return Window(result, [gained, onwards, who, record], [lost, again, lesson],
            Beside(18, Home(result), ResultScreen.Gift(result), onwards, again),
            who.At(0, FirstLine),
            result.lostBet.At(0, FirstLine),
            points.At(0, 46),
            record.At(0, -50),
            result.winStreakObj.At(0, -116),
            lesson.At(0, -88),
            result.winStreakMaxNotice.At(0, -158));
    }

    public static SceneObject Ladder(ControlUIPVP screen)
    {
        var result = screen.controlWinLoseLadder = new();
        var points = Beside(Apart,
            Image("ladder_point", 80),
            Text(out result.valueLadderPoint, "", Big.Sized(64)));
        var onwards = BigButton("next", "arrow", result.OnClickNext, width: MainButton);
        // The label is built apart from the button so that its text can change through retryLabel,
        // while buttonRetry gives access to the button itself.
        var again = Button(Text(out result.retryLabel, "", TextStyle.BigButton.Sized(30), width: MainButton - 30, height: 40),
            result.Retry, Tone.Green, MainButton, 86).Into(out result.buttonRetry);
        // Grouping the parts lets one entry in the list stand for all of them. The chain of ranks
        // is left out of both groups, as it belongs to either outcome.
        var won = new SceneObject("Won", points.At(0, -46), Text("ladder_points_won", Quiet, width: 600, height: 30).At(0, -122));
        var lost = new SceneObject("Lost",
            Beside(Near, Image("ladder_point", 48), Text(out result.valueAfterDefeat, "", TextStyle.Number.Sized(34)), Text("ladder_points_won", Quiet)).At(0, 36),
            DefeatLessons.Whole(result).At(0, -80));
        return Window(result, [onwards, won], [again, lost], Beside(18, Home(result), ResultScreen.Gift(result), onwards, again),
            Steps(result.steps = new()).At(0, 100), won, lost);
    }

    static SceneObject Steps(RankSteps steps)
    {
        // Five lamps 130 apart stand at -260, -130, 0, 130 and 260. The four links between them
        // are 130 - 60 * 0.9 = 76 long.
        var row = RankChain.Build(out steps.ranks, 5, apart: 130, size: 60, ownSize: 92);
        row.Add(Text(out steps.wins, "", TextStyle.Count.Sized(18), width: 76, height: 24).At(0, -22));
        return row.With(steps);
    }

    public static SceneObject EventRaid(ControlUIPVP screen)
    {
        var result = screen.controlUIWinLoseRaidBotEvent = new();
        var take = BigButton("take_it", "", result.Claim, width: MainButton).Into(out result.buttonClaim);
        var again = Button(Text(out result.labelRetry, "", TextStyle.BigButton.Sized(30), width: MainButton - 30, height: 40),
            result.Retry, Tone.Green, MainButton, 86).Into(out result.buttonRetry);
        var prize = Rewards.Icons(out result.uIShowItemsData, 600);
        // Created ahead of the tree so that the result and the "Prize" object hold the same
        // widget.
        result.spriteParentReward = new Widget();
        var back = Button("to_the_puppets", result.OnClickNext, width: HomeButton);
        var advice = DefeatLessons.Advice(result);
        // The first list is empty, so a victory adds nothing but its crest. The buttons to claim
        // and to go back are in neither list, and buttonClaim gives access to the former.
        var window = Window(result, [], [again, advice], Beside(18, Home(result), back, take, again),
            Text("event_hero_prize", Quiet, width: 600, height: 30).At(0, 104),
            new SceneObject("Prize", prize).With(result.spriteParentReward).At(0, -6),
            advice.At(0, -136));
        // The dialog is added once the window is complete, which puts it after the other content.
        // It has its own icons for the claimed prize, separate from those in the window, and its
        // button calls OnClickNext just as the back button does.
        window.Add(Dialog(out result.panelReward, Ribbon("event_raid_bot_title"), 620, 360,
            Text("notification_recieved", Quiet, width: 560, height: 30).At(0, 104),
            Rewards.Icons(out result.uIShowItemsDataClaim, 560).At(0, 14),
            BigButton("ok", "", result.OnClickNext, width: 220, height: 84).At(0, -120)));
        return window;
    }

    static SceneObject Home(VersusResult result) => Button("go_home", result.OnClickHome, width: HomeButton);

    /// <summary>A result with the player's hero beside it.</summary>
    static SceneObject Window(
        VersusResult result, SceneObject[] won, SceneObject[] lost, SceneObject buttons, params ReadOnlySpan<SceneObject> content)
    {
        // Must run before the last line, which attaches the result.wing created in Crests.
        var crests = Crests(result, won, lost);
        var window = Feast(out result.panel, BesideHero, crests, Ribbon(out result.lbTitle, width: 440), buttons, content);
        // Needs result.panel, which the Feast call above fills.
        ResultScreen.PlaceHero(result.panel, result);
        return window.With(result, result.wing);
    }

    public static SceneObject Crests(VersusResult result, SceneObject[] won, SceneObject[] lost)
    {
        var (victory, defeat) = (VictoryCrest(out _), DefeatCrest());
        // The crest is put in front of the caller's parts. For the event raid this gives [victory]
        // and [defeat, again, advice]. The wing is only stored here, so the caller has to attach
        // it to an object.
        result.wing = new() { listEffects = [victory, .. won], listLose = [defeat, .. lost] };
        return new("Crest", victory, defeat);
    }
}
