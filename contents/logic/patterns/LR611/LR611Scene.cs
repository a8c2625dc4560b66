using Tovana.Contents.Logic.LR610;

namespace Tovana.Contents.Logic.LR611;

/// <summary>Now the heaps shrink.</summary>
public sealed class LR611Scene : LR610Scene
{
    protected override SkeletonData Hero => Cast.Komi;

    protected override float[] Swings => [0];

    protected override (string Right, string Done) Cheers => (LR611_SoundKey.hero_stageclear0, "");

    /// <summary>She smiles without a sound.</summary>
    protected override string[] Sighs => [LR610_SoundKey.hero_idle2, ""];

    protected override IReadOnlyList<LR610_Round> Rounds =>
    [
        new(Backdrops.Orchard, "red apple", [new(3, 105), new(2, 105), new(1, 105)], new(3, 105), LR611_SoundKey.less0, LR611_SoundKey.not0, LR611_SoundKey.end0),
        new(Backdrops.Kitchen, "teapot", [new(3, 105), new(2, 105), new(1, 105)], new(2, 105), LR611_SoundKey.less1, LR611_SoundKey.not1, LR611_SoundKey.end1),
        new(Backdrops.Bedroom, "teddy bear", [new(1, 210), new(1, 165), new(1, 120), new(1, 75)], new(1, 165), LR611_SoundKey.less2, LR611_SoundKey.not2, LR611_SoundKey.end2),
        new(Backdrops.Beach, "sailboat", [new(1, 210), new(1, 165), new(1, 120), new(1, 75)], new(1, 210), LR611_SoundKey.less3, LR611_SoundKey.not3, LR611_SoundKey.end3),
        new(Backdrops.AmusementPark.At(Daytime.Evening), "wrapped gift", [new(3, 120), new(2, 92), new(1, 65)], new(1, 120), LR611_SoundKey.less4, LR611_SoundKey.not4, LR611_SoundKey.end4),
    ];
}
