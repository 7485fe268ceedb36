/*
 * Builds the rows of a ranking, best place first, and fills the caller's array of TopRankView with
 * the labels of each row, which start empty. Of lays out plain rows through Place. OfRounds and
 * OfClimbers start from those rows and shift their parts, so a change to the positions in Place
 * moves the other two layouts as well.
 */
using static Content.Kit;

namespace Content;

/// <summary>Rows for the best players of a stage or mode.</summary>
static class BestRows
{
    public const int Width = 260;

    /// <summary>
    /// Replaces each entry of places, so the caller gives an array of the right length and need not
    /// fill it. Row i stands at first - i * step: with 128 and 33, the tenth row is at -169.
    /// </summary>
    public static SceneObject[] Of(TopRankView[] places, float first, float step)
    {
        var rows = new SceneObject[places.Length];
        for (var i = 0; i < rows.Length; i++) rows[i] = Place(places[i] = new(), i + 1).At(0, first - i * step);
        return rows;
    }

    /// <summary>Rows with the round and the time.</summary>
    public static SceneObject[] OfRounds(TopRankView[] places, float first, float step)
    {
        var rows = Of(places, first, step);
        foreach (var view in places)
        {
            view.nameUser.Width = 110;
            view.point1.Width = 50;
            view.point1.Object.Place -= new Vector3(62, 0, 0);
            view.Object.Add(Text(out view.point2, "", TextStyle.Small.Sized(16), Right, 60, 26).At(128, 0));
        }
        return rows;
    }

    const float LevelWidth = 84;
    public const float WidthWithLevels = Width + LevelWidth;

    /// <summary>Rows with levels, in which somebody climbs: the one that he comes to rises, and shines.</summary>
    public static SceneObject[] OfClimbers(TopRankView[] places, Motion[] climbs, float first, float step)
    {
        var rows = Of(places, first, step);
        for (var i = 0; i < rows.Length; i++)
        {
            var row = rows[i];
            // The row grows by 84 on its right side, so moving it left by half of that keeps it
            // centred: 130 on either side becomes 172.
            row.Place -= new Vector3(LevelWidth / 2, 0, 0);
            places[i].point1.Object.Place += new Vector3(LevelWidth, 0, 0);
            row.Add(Text(out places[i].level, "", TextStyle.Small.Sized(17), Right, LevelWidth, 24).At(54 + LevelWidth, 0));
            var shine = Image(out var light, "fill_gold", WidthWithLevels, step - 2).At(LevelWidth / 2, 0);
            row.Add(shine);
            // Added last, the shine would cover the texts; as the first child it lies behind them.
            shine.Index = 0;
            // Both moves end at offset 0, the row's own place: a climbing row starts one step
            // below it, and one that gives way starts one step above. climbs needs at least as
            // many entries as places.
            row.With(climbs[i] = new Motion(
                new MotionState("Rests", 0).Fade(light, (0, 0)),
                new MotionState(RankingSurvivalIn.Climbs, 1.2f)
                    .Move(row, (0, 0, -step), (0.3f, 0, 3), (0.4f, 0, 0))
                    .Scale(row, (0, 1), (0.3f, 1.05f), (0.5f, 1))
                    .Fade(light, (0, 0), (0.3f, 0.6f), (1.2f, 0)),
                new MotionState(RankingSurvivalIn.GivesWay, 0.4f).Move(row, (0, 0, step), (0.3f, 0, 0)).Fade(light, (0, 0))) { Begin = "Rests" });
        }
        return rows;
    }

    /// <summary>The first three have a medal each.</summary>
    static SceneObject Number(int place)
    {
        const int medals = 3;
        const float size = 25, up = 2;
        return place > medals ? Plain($"{place}", TextStyle.Number.Sized(19).In(0xffd95e), width: 26, height: 26)
            : new SceneObject("Medal", Image($"icon_top{place}", size), Plain($"{place}", TextStyle.Key.Sized(16), width: size, height: 20).At(0, up));
    }

    static SceneObject Place(TopRankView view, int place)
    {
        var number = Number(place).At(-118, 0);
        var name = Text(out view.nameUser, "", TextStyle.Body.Sized(18), Left, 150, 26).At(-100, 0);
        view.nameUser.Markup = false;
        var time = Text(out view.point1, "", TextStyle.Number.Sized(19), Right, 80, 26).At(124, 0);
        return new SceneObject("Place", number, name, time).With(new Widget { Width = Width, Height = 24 }, new TapArea { On = false }, view.note = new(), view);
    }
}
