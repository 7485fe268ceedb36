/*
 * Shows one difficulty as a tab and reports a press with its valueAction, which the owner must set
 * before ShowStars picks the star pictures.
 */
namespace Game;

/// <summary>The tab of a difficulty, with its stars or a lock.</summary>
public sealed class LevelMapButtonView : Component
{
    public Button button = null!;
    public SceneObject lockObj = null!, stars = null!;
    public Picture[] starsSprite = [];

    /// <summary>The chosen one is gold.</summary>
    public Toggle effectSelect = null!;

    public TypeLevelMap valueAction;
    public Action<TypeLevelMap>? callBackClick;

    public void OnClick() => callBackClick?.Invoke(valueAction);

    /// <summary>
    /// Lock and stars exclude each other, so stars set on a locked tab stay hidden.
    /// </summary>
    public void EnableButton(bool enabled)
    {
        button.On = enabled;
        lockObj.On = !enabled;
        stars.On = enabled;
    }

    public void ShowStars(int count)
    {
        // A count of 2 fills the pictures 0 and 1.
        for (var i = 0; i < starsSprite.Length; i++)
            starsSprite[i].Sprite = i < count ? StageNames.StarOf(valueAction) : StageNames.MissedStar;
    }

    public void OnClickSelect(bool selected) => effectSelect.Value = selected;
}
