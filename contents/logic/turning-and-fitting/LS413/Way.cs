namespace Tovana.Contents.Logic.LS413;

/// <summary>The way of a vehicle from the left edge to the right one, up and down over some dots.</summary>
public sealed class Way
{
    private const float Edge = 1250;

    public Way(params Vector2[] dots)
    {
        Dots = dots;
        Vector2[] all = [new(-Edge, dots[0].Y), .. dots, new(Edge, dots[^1].Y)];
        // It is level at each dot, so that nobody falls over an edge.
        Track = Route.Bent([.. all.Skip(1).Zip(all, static (to, from) => (from, to)).SelectMany(static step => Step(step.from, step.to))]).From(new(all[0], 0));
    }

    public IReadOnlyList<Vector2> Dots { get; }

    public Track Track { get; }

    /// <summary>How far along it the first dot is, and the last one.</summary>
    public float Start => Track.Points[0];
    public float End => Track.Points[^2];

    /// <summary>The missing part, and what carries it.</summary>
    public Picture Draw(string name, WayLook look) => Picture.Draw($"{name} to draw", Backdrop.Width, Screen.Height, p =>
    {
        look.Below?.Invoke(p, [.. Track.Between(Start, End).Select(static point => point.AsVector2())]);
        look.Surface(p, Track, Start, End);
    });

    /// <summary>What is there on both sides.</summary>
    public Picture DrawSides(string name, WayLook look) => Picture.Draw($"{name} on both sides", Backdrop.Width, Screen.Height, p =>
    {
        look.Ground?.Invoke(p, Dots[0], Dots[^1]);
        look.Surface(p, Track, 0, Start);
        look.Surface(p, Track, End, Track.Length);
    });

    private static Vector3[] Step(Vector2 from, Vector2 to)
    {
        var half = new Vector3((to.X - from.X) / 2, 0, 0);
        return [new(to, 0), new Vector3(from, 0) + half, new Vector3(to, 0) - half];
    }
}
