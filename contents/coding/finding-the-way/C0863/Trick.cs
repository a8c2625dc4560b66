using Tovana.Contents.Coding.C0863.Script;

namespace Tovana.Contents.Coding.C0863;

/// <summary>What the dog does at one place of its course.</summary>
/// <param name="Thing">Stands on the sign at the end of the way.</param>
/// <param name="Pieces">What stands on the ground, from its middle; some of it before the dog.</param>
/// <param name="Run">The dog's way up to the moment that counts, seen from the middle of the ground.</param>
/// <param name="Show">The moment that counts, which one sees slowly.</param>
/// <param name="Sound">The key of what is heard at that moment.</param>
internal sealed record Trick(Picture Thing, IReadOnlyList<(Picture Picture, Vector2 At, bool IsBefore)> Pieces, IReadOnlyList<Vector2> Run, IReadOnlyList<Vector2> Show, string Sound)
{
    private const float High = 190;

    private static readonly Picture s_stand = Picture.Draw("stand of a hoop", 120, 130, static p =>
    {
        p.Solid(Craft.Box(0, 0, 20, 126, 6), Colors.Ink.Lighter(0.35f), 5);
        p.Solid(Craft.Box(0, -56, 112, 16, 7), Colors.Ink.Lighter(0.3f), 5);
    });

    public static Trick Hurdles { get; } = new(SportPictures.Hurdle, [.. new[] { -380, -20, 340 }.Select(static x => (SportPictures.Hurdle, new Vector2(x, 0), false))],
        [new(-530, 0), new(-380, High), new(-200, 0), new(-20, High), new(160, 0)], [new(340, High + 30), new(500, 0)], C0863_SoundKey.C0863PawnJumping);

    public static Trick Tunnel { get; } = new(SportPictures.Tunnel, [(SportPictures.Tunnel, new(-60, -12), true)], [new(-60, 0)], [new(470, 0)], C0863_SoundKey.C0863PawnZigZag);

    /// <summary>Behind one pole, before the next.</summary>
    public static Trick Poles { get; } = new(SportPictures.Pole, [.. Enumerable.Range(0, 6).Select(static i => (SportPictures.Pole, new Vector2((i * 160) - 480, 0), i % 2 == 0))],
        [new(-480, 30), new(-320, -30), new(-160, 30)], [new(0, -30), new(160, 30), new(320, -30), new(500, 0)], C0863_SoundKey.C0863PawnZigZag);

    public static Trick Hoop { get; } = new(Things.Hoop(Colors.Red),
        [(s_stand, default, false), (Things.Hoop(Colors.Red, Depth.Back), new(0, 120), false), (Things.Hoop(Colors.Red, Depth.Front), new(0, 120), true)],
        [new(-330, 0)], [new(0, 172), new(330, 0), new(480, 0)], C0863_SoundKey.C0863PawnJumping);

    public static Trick Bridge { get; } = new(SportPictures.Bridge(40), [(SportPictures.Bridge(190), default, false)], [new(-430, 0), new(-190, 222), new(0, 222)], [new(190, 222), new(430, 0), new(540, 0)], C0863_SoundKey.C0863PawnZigZag);
}
