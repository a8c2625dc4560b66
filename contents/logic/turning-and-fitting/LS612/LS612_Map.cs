namespace Tovana.Contents.Logic.LS612;

/// <summary>
/// A map on which a way begins at a star, parts in two, and each half passes a landmark and parts again. The places at its ends are numbered
/// from the top, or from the bottom when the map is upside down.
/// </summary>
internal sealed record LS612_Map(Color Ground, Color Way, Picture[] Landmarks, Picture[] Ends)
{
    public const float Width = 1080, Height = 640;

    private const float Start = -460, Fork = -345, Passing = 125, Place = 285, End = 440, WayWidth = 36, LandmarkHeight = 172, EndHeight = 138, Frame = 26;

    private static readonly Picture s_bridge = Picture.Draw("bridge on a map", 174, 90, static p =>
    {
        p.Solid(Craft.Box(0, 0, 150, 66, 8), Color.Rgb(0xB9793F), 8);
        for (var x = -60; x <= 60; x += 24)
            p.Fill(Craft.Box(x, 0, 5, 60), Color.Rgb(0x8F5A2C));
        foreach (var y in new[] { -33, 33 })
            p.Fill(Craft.Box(0, y, 162, 12, 6), Color.Rgb(0xD9483B));
    });

    /// <summary>Whether the star is on the right, and all runs the other way.</summary>
    public bool IsMirrored { get; init; }

    /// <summary>Whether what is mostly above lies below, so that the right place is elsewhere.</summary>
    public bool IsUpsideDown { get; init; }

    /// <summary>Whether a river runs across the upper way, into a pond. A bridge is the landmark there.</summary>
    public bool HasRiver { get; init; }

    /// <summary>From the star to each place.</summary>
    public Vector2[][] Ways => Array.ConvertAll(Heights, y =>
    {
        var half = MathF.Sign(y) * Passing;
        return Array.ConvertAll(new Vector2[] { new(Start, 0), new(Fork, 0), new(-235, half), new(60, half), new(Place, y) }, Turned);
    });

    /// <summary>From a place to what stands beside it.</summary>
    public float Beside => IsMirrored ? Place - End : End - Place;

    private float[] Heights => Ends.Length == 1 ? [Passing, -Passing] : [240, 80, -80, -240];

    public Picture Draw() => Picture.Draw("map", Width + (2 * Frame), Height + (2 * Frame), p =>
    {
        var paper = Craft.Box(0, 0, Width, Height, 24);
        p.Solid(Craft.Box(0, 0, Width + (2 * Frame), Height + (2 * Frame), 40), Colors.Wood, 12);
        p.Fill(paper, Ground);
        p.Within(paper, p =>
        {
            if (HasRiver)
                River(p);
            foreach (var way in Ways)
                Road(p, way);
            // The folds of the paper.
            foreach (var x in new[] { -180, 180 })
                p.Fill(Craft.Box(x, 0, 5, Height), Colors.Ink.WithAlpha(0.06f));
        });
        foreach (var (i, y) in Heights.Index())
            Stand(p, Ends[i % Ends.Length], Turned(new(End, y)), EndHeight);
    });

    /// <summary>What a way goes past, or over. Whoever touches it sees it hop.</summary>
    public void AddLandmarks(Node map, int order)
    {
        if (HasRiver)
            Add(s_bridge, new(-82, Passing), s_bridge.Size.Y);
        foreach (var (i, landmark) in Landmarks.Index())
            Add(landmark, new(-90, (Passing + 106) * (i == Landmarks.Length - 1 ? -1 : 1)), LandmarkHeight);

        void Add(Picture thing, Vector2 at, float height) => OnlyShown.Add(map.Picture(thing, Turned(at), height, order).Node, LS612_SoundKey.ShowsTheWay);
    }

    private static void Stand(Painter p, Picture thing, Vector2 at, float height) => p.Draw(thing, Rect.Around(at, thing.Size * (height / thing.Size.Y)));

    private void River(Painter p)
    {
        var (blue, up) = (Color.Rgb(0x6CC4F0), IsUpsideDown ? -1 : 1);
        p.Stroke(Shape.Draw(o => o.Move(-40, 340 * up).Curve(-150, 220 * up, -60, 130 * up, -82, 90 * up).Curve(-100, 50 * up, -40, 30 * up, 20, 0)), blue, 88);
        p.Fill(Shape.Ellipse(Rect.Around(new(70, -5 * up), new(300, 110))), blue);
    }

    private void Road(Painter p, Vector2[] way)
    {
        for (var i = 1; i < way.Length; i++)
            p.Stroke(Shape.Draw(o => o.Move(way[i - 1].X, way[i - 1].Y).Line(way[i].X, way[i].Y)), Way, WayWidth);
        foreach (var corner in way)
            p.Fill(Shape.Circle(corner, WayWidth / 2), Way);
    }

    private Vector2 Turned(Vector2 at) => new(IsMirrored ? -at.X : at.X, IsUpsideDown ? -at.Y : at.Y);
}
