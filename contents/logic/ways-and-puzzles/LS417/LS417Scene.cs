using Tovana.Contents.Logic.LS605;

namespace Tovana.Contents.Logic.LS417;

/// <summary>A street by the lake, with holes that need all the blocks that lie there.</summary>
public sealed class LS417Scene : LS605Scene
{
    protected override (Panorama Land, RoadLook Road) AddLand(Node parent) =>
        (Backdrops.Bay.At(Daytime.Evening).AddTo(parent).FadesInto(Daytime.Night), RoadLook.Street);

    protected override bool AllTakePart => true;

    protected override LS605Stop[] Stops =>
    [
        new(Cast.Zerodavi, Colors.Purple, LS605Holes.Ball.InHalves(), [1, 0], [],
            new(LS417_SoundKey.hole1, LS417_SoundKey.task1, LS605_SoundKey.other_half, LS417_SoundKey.joy1, LS417_SoundKey.home1), LS417_SoundKey.bye1),
        new(Cast.Vezez, Colors.Orange, LS605Holes.Heart.InHalves(), [1, 0], [],
            new(LS417_SoundKey.hole2, LS417_SoundKey.task2, LS605_SoundKey.other_half, LS417_SoundKey.joy2, LS417_SoundKey.home2), LS417_SoundKey.bye2),
        new(Cast.Vezo, Colors.Yellow, LS605Holes.Boat.InThirds(), [2, 0, 1], [],
            new(LS417_SoundKey.hole3, LS417_SoundKey.task3, LS417_SoundKey.wrong3, LS417_SoundKey.joy3, LS417_SoundKey.home3) { Why = InThirds(LS417_SoundKey.wrong3) }, LS417_SoundKey.bye3),
        new(Cast.Dozo, Colors.Green, LS605Holes.Crown.InHalves(), [1, 0], [],
            new(LS417_SoundKey.hole4, LS417_SoundKey.task4, LS605_SoundKey.other_half, LS417_SoundKey.joy4, LS417_SoundKey.home4), LS417_SoundKey.bye4),
        new(Cast.Bimo, Colors.Blue, LS605Holes.Bowl.InThirds(), [1, 2, 0], [],
            new(LS417_SoundKey.hole5, LS417_SoundKey.task5, LS417_SoundKey.wrong5, LS417_SoundKey.joy5, LS417_SoundKey.home5) { Why = InThirds(LS417_SoundKey.wrong5) }, LS417_SoundKey.bye5),
    ];

    /// <summary>Why a block doesn't fit into a hole in three parts. An end may lie at the wrong one of the two ends.</summary>
    private static Func<int, int, string> InThirds(string wrong) => (block, part) => block != 1 && part != 1 ? LS417_SoundKey.other_end : wrong;
}
