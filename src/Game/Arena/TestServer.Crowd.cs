/*
 * Commands that send made-up results and heroes to the server. PushUserData reads profiles from a
 * table, lets Fighter draw a result for each number in the crowd, and sends it through the
 * SendEndBattle that counts the answers in `success` and `failed`. TestSever fills the ladder in a
 * similar way, with a count of its own. Both yield between requests, which spreads the sending
 * over many frames.
 */
namespace Game;

/// <summary>Fills arena, ladder and boards with people who don't exist, to see how the server bears them.</summary>
public sealed partial class TestServer
{
    const string Id = "Test_Id", Called = "Test_Name_New", Profiles = "Data/ArenaBotData";
    const int AProfile = 400, UntilRest = 50, OnLadder = 2000;
    const float Rest = 10;

    /// <summary>
    /// Raised in the callback of SendEndBattle, so they follow the answers and not the requests.
    /// </summary>
    int success, failed;

    /// <summary>Made-up fighters of one kind. Each value is drawn from the first number to just below the second.</summary>
    public sealed class DataBot
    {
        public Vector2Int eloLifeTime, eloWeek;
        /// <summary>The levels of weapon, armour, ring and amulet, and that of the hero.</summary>
        public Vector2Int w, a, r, v, lv;
        [Column("totalBattle")] public Vector2Int bc;
        /// <summary>How many of a hundred fights he has won.</summary>
        [Column("winRating")] public Vector2Int wr;
    }

    [Command("tells the server that a player has beaten another on the ladder")]
    static void UpdateWinLose(string id, string defeated) =>
        Server.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = id, did = defeated }), Tell("WinLose"));

    [Command("tells the server how the hero stands in the arena")]
    void SendEndBattle()
    {
        if (Hub.currentDataPlayer is { } hero)
            Server.SendEndBattle(EndBattleData.Of(hero), static (code, _) => Tell("EndBattle")(code), isNoti: true);
    }

    [Command("tells the server a result of somebody made up")]
    static void SendUpdateRanking()
    {
        Server.UpdateRanking(Records.Write(new UserRanking
        {
            na = Called,
            id = Id + Dice.Between(0, 100_000),
            lv = Dice.Between(0, 500),
            rp = 159_012_312,
            tr = (int)RankType.TrickMode,
            hi = Dice.Between(0, 4),
            mp = 2_000_000,
        }));
        // UpdateRanking gets no callback here, so this tells only that the request was handed
        // over, not how it was answered.
        Log.Info("Sent.");
    }

    [Command("fills the arena on the server with 400 fighters of each profile in ArenaBotData.csv", Asks = true)]
    IEnumerator<Wait> PushUserData()
    {
        var profiles = CSVReader.Read(Profiles).ConvertAll(static row => row.Record<DataBot>());
        Log.Info($"{profiles.Count} profiles");
        for (var i = 0; i < profiles.Count * AProfile; i++)
        {
            // Each profile takes 400 numbers in a row: 0 to 399 fall to the first, 400 to 799 to
            // the second.
            SendEndBattle(Fighter(profiles[i / AProfile], $"{i}"));
            // The first rest comes at i = 49, after 50 requests, the next at 99. The 400 fighters
            // of one profile take 8 rests, 80 seconds in all.
            yield return (i + 1) % UntilRest == 0 ? Wait.RealSeconds(Rest) : Wait.Frame;
        }
        Log.Info($"{success} taken, {failed} refused");
    }

    /// <summary>
    /// A lost connection arrives here as Time_Out and counts as failed. While a hero is on trial,
    /// ServerManager returns without calling back, and neither number moves.
    /// </summary>
    void SendEndBattle(EndBattleData result) => Server.SendEndBattle(result, (code, _) =>
    {
        if (code == Answer.Good) success++;
        else failed++;
    }, isNoti: false);

    public static EndBattleData Fighter(DataBot kind, string id)
    {
        var names = ObjectDataManager.Instance.allnameData.allName;
        var (name, level, fights, share) =
            ($"{Dice.Pick(names.firstName)} {Dice.Pick(names.lastName)}", Draw(kind.lv), Draw(kind.bc), Draw(kind.wr) / 100f);
        // Cut down to whole wins: a share of 0.25 over 10 fights is 2.5, so 2. The other 8 fights
        // then bound the draw for `bs`.
        var won = (int)(share * fights);
        // The packed hero repeats id, name and level, which is why these are drawn once above: a
        // second draw would make the two disagree.
        return new()
        {
            id = id,
            na = name,
            lv = level,
            lel = Elo(kind.eloLifeTime),
            wel = Elo(kind.eloWeek),
            bc = fights,
            bw = won,
            bs = RandNumber.Random(0, fights - won),
            wr = share,
            dt = Packed.Write(new DataPlayerInGamePlay
            {
                id = id,
                n = name,
                l = level,
                h = Dice.Between(0, 2),
                sn = Dice.Between(0, 2) == 1 ? -1 : Dice.Between(0, 7),
                w = Draw(kind.w),
                a = Draw(kind.a),
                r = Draw(kind.r),
                v = Draw(kind.v),
            }),
        };
    }

    static int Draw(Vector2Int range) => RandNumber.Random(range.x, range.y);

    /// <summary>Elo always moves in steps of five.</summary>
    static int Elo(Vector2Int range) => 5 * RandNumber.Random(range.x / 5, range.y / 5);

    [Command("fills the ladder on the server with 2000 heroes", Asks = true)]
    IEnumerator<Wait> TestSever()
    {
        // Local, unlike `success` and `failed`, so each run counts from 0. The callbacks share it
        // by capture.
        var taken = 0;
        for (var i = 0; i < OnLadder; i++)
        {
            // The ids run from Test_Id0 to Test_Id1999 each time, so a second run sends the same
            // ids again.
            Server.ModuleLadder.UpdateDataPlayer(Records.Write(new DataPlayerInGamePlay
            {
                id = Id + i,
                n = Called + i,
                po = Dice.Between(1000, 10_000),
                sn = Dice.Between(0, 3),
                l = Dice.Between(0, 499),
                h = Dice.Between(0, 3),
            }), code => taken += code == Answer.Good ? 1 : 0);
            yield return Wait.Frame;
            yield return Wait.Frame;
        }
        Log.Info($"{taken} heroes on the ladder");
    }
}
