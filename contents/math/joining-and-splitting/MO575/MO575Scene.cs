using Tovana.Contents.Math.JoiningAndSplitting;
using static Tovana.Contents.Math.MO575.Scripts.MO575_SoundKey;

namespace Tovana.Contents.Math.MO575;

/// <summary>A mouse finds shells, nineteen and twenty.</summary>
public sealed class MO575Scene : HopsScene
{
    protected override int Smaller => 19;

    protected override SkeletonData Hero { get; } = Guests.Get("mouse");

    protected override Picture Thing { get; } = Pictures.Get("spiral-shell");

    protected override Color Ground { get; } = Color.Rgb(0xE9C98A);

    protected override Backdrop[] Places { get; } = [Backdrops.Beach, Backdrops.DinosaurLand, Backdrops.UnderWater, Backdrops.Beach.At(Daytime.Evening), Backdrops.IceFloes, Backdrops.FloatingIslands];

    protected override (string Story, string Task)[] Lines { get; } = [(AddStory, Add), (PullStory, Pull), (FreeStory, Free), (CutStory, Cut)];
}
