using static Tovana.Contents.Math.MO575.Scripts.MO575_SoundKey;

namespace Tovana.Contents.Math.MO575;

/// <summary>A mouse finds shells, nineteen and twenty.</summary>
public sealed class MO575Scene : HopsScene
{
    protected override int Smaller => 19;

    protected override SkeletonData Hero => field ??= Guests.Get("mouse");

    protected override Picture Thing => field ??= Pictures.Get("spiral-shell");

    protected override Color Ground => Color.Rgb(0xD9A860);

    protected override Color Land => Color.Rgb(0xF3DDAE);

    protected override (Backdrop Where, string Beside)[] Places => field ??=
    [
        (Backdrops.Beach, "palm-tree"),
        (Backdrops.DinosaurLand, "cactus"),
        (Backdrops.Playground, "umbrella-on-ground"),
        (Backdrops.AmusementPark, "ferris-wheel"),
        (Backdrops.Mountainside, "evergreen-tree"),
        (Backdrops.FairyLand, "mushroom"),
    ];

    protected override string[] Results => field ??= [SmallerWhole, LargerWhole];

    protected override (string Story, string Task)[] Lines => field ??= [(AddStory, Add), (PullStory, Pull), (FreeStory, Free), (CutStory, Cut), (FreeAgain, Free), (CutAgain, Cut)];
}
