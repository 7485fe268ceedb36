namespace Game;

/// <summary>A dot for each page; that of the present one shines.</summary>
public sealed class PointSelectItemPackage : Component
{
    /// <summary>Holds the dots: at least one.</summary>
    public Grid pointLight = null!;
    public string nameLight = "", nameDark = "";

    public Picture[] Points { get; private set; } = [];

    public void Init(int totalSlot, int index)
    {
        var dots = pointLight.Object.Children;
        while (dots.Count < totalSlot) SceneObject.Make(dots[0], pointLight.Object);
        for (var i = 0; i < dots.Count; i++) dots[i].On = i < totalSlot;
        Points = [.. dots.Take(totalSlot).Select(dot => dot.Get<Picture>()!)];
        pointLight.LayOut();
        Select(index);
    }

    public void Select(int index)
    {
        for (var i = 0; i < Points.Length; i++) Points[i].Sprite = i == index ? nameLight : nameDark;
    }
}
