namespace Tovana.Contents.Exp.E0762;

/// <summary>Three rings in a line, and two arrows, of which one leads there.</summary>
/// <param name="Where">Above which land.</param>
/// <param name="Way">Where the rings are, seen from the drone.</param>
/// <param name="Start">Where it begins.</param>
/// <param name="Lines">The keys of what is said: before the task, the task, at the first right arrow, at the first wrong one, and at the end.</param>
internal sealed record PracticeFlight(Backdrop Where, Vector2 Way, Vector2 Start, (string Intro, string Task, string Correct, string Wrong, string Clear) Lines)
{
    private const float RingsApart = 360, Behind = 220, LastRing = 1.25f;

    private static readonly Vector2 s_balloon = new(-480, 660);
    private static readonly Color[] s_colors = [Colors.Green, Colors.Orange, Colors.Pink];

    /// <summary>Whom one meets high up.</summary>
    public SkeletonData? InABalloon { get; init; }

    public static IReadOnlyList<PracticeFlight> All =>
    [
        new(Backdrops.Garden.In(Season.Winter), new(0, 1), new(0, -150), (E0762_SoundKey.mini_08, E0762_SoundKey.mini_09, E0762_SoundKey.mini_10, E0762_SoundKey.mini_11, E0762_SoundKey.mini_12)) { InABalloon = Cast.Komi },
        new(Backdrops.SnowField, new(0, -1), new(0, 980), ("", E0762_SoundKey.mini_13, E0762_SoundKey.mini_14, E0762_SoundKey.mini_15, E0762_SoundKey.mini_16)) { InABalloon = Guests.Get("koala") },
        new(Backdrops.Park.In(Season.Winter), new(-1, 0), new(300, 90), ("", E0762_SoundKey.mini_17, E0762_SoundKey.mini_18, E0762_SoundKey.mini_19, E0762_SoundKey.mini_20)),
        new(Backdrops.Mountainside.In(Season.Winter), new(1, 0), new(-300, 90), ("", E0762_SoundKey.mini_21, E0762_SoundKey.mini_22, E0762_SoundKey.mini_23, E0762_SoundKey.mini_24)),
    ];

    public void Lay(E0762_Stage_3 stage)
    {
        var isUpright = Way.Y != 0;
        var last = Start + (Way * RingsApart * s_colors.Length);
        var air = new Airspace(stage, Where, Start, Rect.Around(Start, Vector2.Zero).Union(Rect.Around(last, Vector2.Zero)).Grow(Behind), Way, -Way);
        if (InABalloon is { } friend)
            Airspace.AddBalloon(stage.Node, friend, s_balloon);
        stage.rings = [.. s_colors.Select((color, i) => E0762_3_Ring.Add(stage.Node, Start + (Way * RingsApart * (i + 1)), (isUpright ? new Vector2(300, 110) : new(110, 300)) * (i == s_colors.Length - 1 ? LastRing : 1), color))];
        (stage.correctMark, stage.wrongMark) = (air.Mark("check mark button"), air.Mark("cross mark"));
        (stage.way, stage.intro, stage.task, stage.correct, stage.wrong, stage.clear) = (Way, Lines.Intro, Lines.Task, Lines.Correct, Lines.Wrong, Lines.Clear);
    }
}
