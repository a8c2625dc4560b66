using static Tovana.Contents.Math.MO574.Scripts.MO574_SoundKey;

namespace Tovana.Contents.Math.MO574;

/// <summary>A rabbit harvests carrots, seventeen and eighteen.</summary>
public sealed class MO574Scene : HopsScene
{
    protected override int Smaller => 17;

    protected override SkeletonData Hero => field ??= Guests.Get("rabbit");

    protected override Picture Thing => field ??= Pictures.Get("carrot");

    protected override Color Ground => Color.Rgb(0xB98255);

    protected override Backdrop[] Places => field ??= [Backdrops.FarmYard, Backdrops.CropField, Backdrops.Orchard.In(Season.Autumn), Backdrops.Street, Backdrops.Garden.In(Season.Autumn), Backdrops.Mountainside];

    protected override string[] Sides => ["sunflower", "tractor", "deciduous-tree", "house-with-garden", "potted-plant", "evergreen-tree"];

    protected override (string Story, string Task)[] Lines => field ??= [(AddStory, Add), (PullStory, Pull), (FreeStory, Free), (CutStory, Cut)];
}
