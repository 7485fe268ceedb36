/*
 * Pages through a list of companions, one on screen at a time. Show stores the list, the starting
 * place and the kind of buttons, fills the window and then opens it; the arrows go through Turn,
 * which moves curIdx and fills it again. UpdatePetSupport draws from these stored values alone, so
 * it can also run on ChangeAccessoryEquipped, when the equip buttons have to change.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>One companion at a time, as large as life.</summary>
public sealed class ControlPetSupportDetail : AnimatorPanel
{
    public Label txtName = null!, txtDescribe = null!;
    public PetSupportButtons buttons = null!;
    public Button btnNext = null!, btnPrev = null!;
    /// <summary>A figure for each, in the order of their ids.</summary>
    public SceneObject petContainer = null!;

    public List<PetSupportData> listPetSupportData { get; private set; } = [];
    public int curIdx { get; private set; }
    public DetailPetType detailPetType { get; private set; }

    protected override void OnCreated() => this.When(EventID.ChangeAccessoryEquipped, UpdatePetSupport);

    public void Show(List<PetSupportData> list, int idx, DetailPetType type)
    {
        listPetSupportData = [.. list];
        curIdx = idx;
        detailPetType = type;
        UpdatePetSupport();
        Navigator.OpenPopupAndCloseParent(PetSupportDetail);
    }

    void UpdatePetSupport()
    {
        if (curIdx >= listPetSupportData.Count) return;
        var pet = listPetSupportData[curIdx];
        txtName.Text = pet.NameLocalize;
        txtDescribe.Text = pet.Story;
        buttons.Show(pet, detailPetType);
        // The place among all known companions, not curIdx, because the list shown may be only
        // some of them.
        var place = ObjectDataManager.Instance.GetListPetSuportData.FindIndex(known => known.id == pet.id);
        for (var i = 0; i < petContainer.Children.Count; i++) petContainer.Children[i].On = i == place;
        btnNext.Object.On = btnPrev.Object.On = listPetSupportData.Count > 1;
    }

    public void ShowNextPet() => Turn(1);
    public void ShowPrevPet() => Turn(-1);

    void Turn(int step)
    {
        // Adding Count keeps the sum from going below 0: of 3 companions, back from 0 gives (0 - 1
        // + 3) % 3 = 2, the last.
        curIdx = (curIdx + step + listPetSupportData.Count) % listPetSupportData.Count;
        UpdatePetSupport();
    }
}
