/*
 * Supplies the wheel's table to `TrickOrTreat`: the property hands its backing field and the
 * loader to `Table`.
 */
using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public SpinHalloweenData spinHalloweenData => Table(ref field, static from => from.LoadSpinHalloween());
}

public sealed partial class LoadResourceController
{
    public SpinHalloweenData? LoadSpinHalloween() => Load<SpinHalloweenData>(FORDER_DATA, "SpinHalloweenData");
}
