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

    protected override Backdrop[] Places => field ??= [Backdrops.Beach, Backdrops.DinosaurLand, Backdrops.Playground, Backdrops.AmusementPark, Backdrops.Mountainside, Backdrops.FairyLand];

    protected override string[] Sides => ["palm-tree", "cactus", "umbrella-on-ground", "ferris-wheel", "evergreen-tree", "mushroom"];

    protected override (string Story, string Task)[] Lines => field ??= [(AddStory, Add), (PullStory, Pull), (FreeStory, Free), (CutStory, Cut)];
}
