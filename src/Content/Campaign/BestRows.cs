using static Content.Kit;

namespace Content;

/// <summary>Rows for the best players of a stage or mode.</summary>
static class BestRows
{
    public const int Width = 260;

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

    static SceneObject Place(TopRankView view, int place)
    {
        var number = Plain($"{place}", TextStyle.Number.Sized(19).In(0xffd95e), width: 26, height: 26).At(-120, 0);
        var name = Text(out view.nameUser, "", TextStyle.Body.Sized(18), Left, 150, 26).At(-100, 0);
        view.nameUser.Markup = false;
        var time = Text(out view.point1, "", TextStyle.Number.Sized(19), Right, 80, 26).At(124, 0);
        return new SceneObject("Place", number, name, time).With(view);
    }
}
