/*
 * Adds the raid's own parts to a battle screen that is already built. One RaidSign holds them all:
 * the board at the start, the line a master speaks, and two prize rows, one on the board and one
 * in the result. Prize and Part register what they build in the sign's lists as they go.
 */
using static Content.Kit;

namespace Content;

/// <summary>Parts of a raid's screen: the sign at its start, the words of its masters, and the prize below its result.</summary>
static class RaidSigns
{
    const int MostRewards = 3;
    const float Reads = 4, Leaves = 0.4f, Above = 320;

    /// <summary>
    /// ResultScreen.Build must have run before: the cast needs its ControlUIPVEWinLose, and the
    /// prize must already have a parent.
    /// </summary>
    public static void Add(ControlUIPVE screen)
    {
        var result = (ControlUIPVEWinLose)screen.controlUIWinLose;
        var sign = new RaidSign { master = screen.processBossHp };
        var waiting = Prize(sign, "raid_reward_waits", ResultScreen.Quiet);
        waiting.Get<Widget>()!.Height = result.prize.Get<Widget>()!.Height;
        result.prize.Parent!.Add(waiting);
        // First in the column, it stands above the stage's prize. Being in listEffects, it is
        // handled together with the crest and rays of a victory.
        waiting.Index = 0;
        result.wing.listEffects.Add(waiting);
        var start = Start(sign, Ribbon(out sign.lbName, width: 420), Sheet("plate", 560, 76, Prize(sign, "raid_prize", TextStyle.Body)));
        sign.lesson = BattleScreen.FoeLine(out sign.lbLesson);
        sign.lesson.On = false;
        screen.fight.Add(new SceneObject("Raid", start, sign.lesson).With(sign));
    }

    /// <summary>The board comes down, stays for a moment, and goes; sooner when a master comes.</summary>
    static SceneObject Start(RaidSign sign, SceneObject name, SceneObject prize)
    {
        var board = new SceneObject("Board", prize.At(0, -58), name);
        // The board falls from 320 to 8 below its place in half a second, settles by 0.65, rests
        // until 3.6, and is up again at 4.
        var come = new MotionState("Come", Reads)
            .Move(board, (0, 0, Above), (0.5f, 0, -8), (0.65f, 0, 0), (Reads - Leaves, 0, 0), (Reads, 0, Above));
        var start = new SceneObject("Start", board).At(0, 196);
        // This moves the outer object while "Come" moves the board inside it, so the two can run
        // at once without overwriting each other.
        sign.start = new(new MotionState(RaidSign.MakeRoom, Leaves).Move(start, (0, 0, 0), (Leaves, 0, Above)));
        return start.With(new Motion(come) { Begin = "Come" }, sign.start, new DestroyObjectInTime { time = Reads });
    }

    static SceneObject Prize(RaidSign sign, string key, TextStyle words)
    {
        var prize = new RaidPrize();
        sign.prizes.Add(prize);
        return Beside(Apart, [Text(key, words), .. Enumerable.Range(0, MostRewards).Select(_ => Part(prize))]).With(prize);
    }

    static SceneObject Part(RaidPrize prize)
    {
        var part = new ItemviewEndGameBase { widthMax = 46, heightMax = 46 };
        prize.parts.Add(part);
        var name = Text(out part.txtName, "", TextStyle.Small);
        name.On = false;
        return Beside(Near, Image(out part.sprItem, "coin", 46), Text(out part.txtValue, "", TextStyle.Reward), name).With(part);
    }
}
