using static Tovana.Contents.Math.MO573.Scripts.MO573_SoundKey;

namespace Tovana.Contents.Math.MO573;

/// <summary>A frog collects water lilies, fifteen and sixteen.</summary>
public sealed class MO573Scene : HopsScene
{
    protected override int Smaller => 15;

    protected override SkeletonData Hero => field ??= Guests.Get("frog");

    protected override Picture Thing => field ??= Pictures.Get("lotus");

    protected override Color Ground => Color.Rgb(0x6FC3DF);

    protected override (Backdrop Where, string Beside)[] Places => field ??=
    [
        (Backdrops.Meadow, "deciduous-tree"),
        (Backdrops.Garden, "potted-plant"),
        (Backdrops.Park, "evergreen-tree"),
        (Backdrops.Mountainside, "sunflower"),
        (Backdrops.Orchard, "rock"),
        (Backdrops.FairyLand, "mushroom"),
    ];

    protected override string[] Results => field ??= [SmallerWhole, LargerWhole];

    protected override (string Story, string Task)[] Lines => field ??= [(AddStory, Add), (PullStory, Pull), (FreeStory, Free), (CutStory, Cut), (FreeAgain, Free), (CutAgain, Cut)];
}
