namespace Tovana.Modules.Sports;

/// <summary>Something on a dog's course, and the way that a dog takes over it, around it or through it.</summary>
/// <param name="Pieces">What stands on the ground, from its middle; some of it before the dog.</param>
/// <param name="Way">From just before it to just behind it, seen from the middle of the ground.</param>
/// <param name="Lean">How far the dog turns with the way as it rises and falls, from 0 to 1.</param>
/// <param name="Sway">By how many degrees each piece is shaken as the dog comes by.</param>
public sealed record DogObstacle(IReadOnlyList<(Picture Picture, Vector2 At, bool IsBefore)> Pieces, Vector2[] Way, float Lean = 0, float Sway = 0)
{
    private const float High = 190, Leaping = 0.4f, Climbing = 0.9f;

    public static DogObstacle Hurdle { get; } = new([(DogSports.Hurdle, default, false)], [new(-180, 0), new(0, High), new(180, 0)], Leaping);

    public static DogObstacle ThreeHurdles { get; } = new([.. new[] { -380, -20, 340 }.Select(static x => (DogSports.Hurdle, new Vector2(x, 0), false))],
        [new(-530, 0), new(-380, High), new(-200, 0), new(-20, High), new(160, 0), new(340, High + 30), new(500, 0)], Leaping);

    public static DogObstacle Tunnel { get; } = new([(DogSports.Tunnel(Depth.Back), new(0, -14), false), (DogSports.Tunnel(Depth.Front), new(0, -14), true)], [new(-400, 0), new(0, 0), new(470, 0)], Sway: 1);

    /// <summary>Behind one pole, before the next.</summary>
    public static DogObstacle Poles { get; } = new([.. Enumerable.Range(0, 6).Select(static i => (DogSports.Pole, new Vector2((i * 160) - 480, 0), i % 2 == 0))],
        [new(-480, 30), new(-320, -30), new(-160, 30), new(0, -30), new(160, 30), new(320, -30), new(500, 0)], Sway: 8);

    public static DogObstacle Hoop { get; } = new([(DogSports.HoopStand, default, false), (Things.Hoop(Colors.Red, Depth.Back), new(0, 120), false), (Things.Hoop(Colors.Red, Depth.Front), new(0, 120), true)],
        [new(-330, 0), new(0, 172), new(330, 0), new(480, 0)], Leaping);

    public static DogObstacle Bridge { get; } = new([(DogSports.Bridge(190), default, false)], [new(-430, 0), new(-190, 222), new(0, 222), new(190, 222), new(430, 0), new(540, 0)], Climbing);

    /// <summary>Steep up, and down again.</summary>
    public static DogObstacle Ramp { get; } = new([(DogSports.Bridge(40), default, false)], [new(-300, 0), new(-50, 216), new(50, 216), new(300, 0), new(400, 0)], Climbing);
}
