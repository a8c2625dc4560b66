using static Tovana.Contents.Math.MO574.Scripts.MO574_SoundKey;

namespace Tovana.Contents.Math.MO574;

/// <summary>A rabbit harvests carrots, seventeen and eighteen.</summary>
public sealed class MO574Scene : HopsScene
{
    protected override int Smaller => 17;

    protected override SkeletonData Hero => field ??= Guests.Get("rabbit");

    protected override Picture Thing => field ??= Pictures.Get("carrot");

    protected override Color Ground => Color.Rgb(0xB98255);

    protected override (Backdrop Where, string Beside)[] Places => field ??=
    [
        (Backdrops.Meadow, "sunflower"),
        (Backdrops.CropField, "tractor"),
        (Backdrops.Orchard.In(Season.Autumn), "deciduous-tree"),
        (Backdrops.Street, "house-with-garden"),
        (Backdrops.Garden.In(Season.Autumn), "potted-plant"),
        (Backdrops.Mountainside, "evergreen-tree"),
    ];

    protected override string[] Results => field ??= [SmallerWhole, LargerWhole];

    protected override (string Story, string Task)[] Lines => field ??= [(AddStory, Add), (PullStory, Pull), (FreeStory, Free), (CutStory, Cut), (FreeAgain, Free), (CutAgain, Cut)];
}
