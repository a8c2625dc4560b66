using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Remembers where all parts of a picture were, and finds how far they have moved.</summary>
internal sealed class Motion
{
    /// <summary>What looks different without having moved may be a film.</summary>
    private const float WayOfFilms = 8;

    private SKRect[] _parts = [];
    private Range[] _marks = [];

    /// <summary>The longest way of anything since the last frame, in pixels. Of a figure's parts it is that of most: one elbow isn't a dance.</summary>
    public float Way { get; private set; }

    public void Begin() => Way = 0;

    /// <summary>Compares the parts of a mark with those of the one that took its place.</summary>
    public void Compare(int before, Tracer tracer, int now)
    {
        var old = _parts.AsSpan(_marks[before]);
        var fresh = tracer.Parts[tracer.PartsOfMarks[now]];
        var (way, count) = (0f, Math.Min(old.Length, fresh.Length));
        for (var i = 0; i < count; i++)
            way += MathF.Max(
                MathF.Max(MathF.Abs(old[i].Left - fresh[i].Left), MathF.Abs(old[i].Right - fresh[i].Right)),
                MathF.Max(MathF.Abs(old[i].Top - fresh[i].Top), MathF.Abs(old[i].Bottom - fresh[i].Bottom)));
        Way = MathF.Max(Way, way > 0 ? way / count : WayOfFilms);
    }

    public void Keep(Tracer tracer)
    {
        Keep(tracer.Parts, ref _parts);
        Keep(tracer.PartsOfMarks, ref _marks);
    }

    private static void Keep<T>(ReadOnlySpan<T> now, ref T[] kept)
    {
        if (kept.Length < now.Length)
            kept = new T[now.Length * 2];
        now.CopyTo(kept);
    }
}
