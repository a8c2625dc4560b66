namespace Tovana.Stock;

/// <summary>
/// Follows a face through the pictures of a camera. Its points glide: slowly where it hardly moves, at once where it is far away.
/// </summary>
public sealed class FaceFollower
{
    /// <summary>How sure the net must be to go on following.</summary>
    private const float Sure = 0.5f;

    /// <summary>So many seconds a face stays that isn't seen.</summary>
    private const double Patience = 0.15;

    /// <summary>The seconds over which a face at rest is averaged, and the move that counts, in widths of the face.</summary>
    private const float Rest = 0.15f, Moved = 0.01f;

    private FoundFace? _face;
    private Vector4 _place;
    private double _seen;

    /// <summary>The face in the next picture, taken at this second; null when it is gone.</summary>
    public FoundFace? See(Snapshot picture, double now)
    {
        if (now - _seen > Patience)
            _face = null;
        if (_face is not null && FaceFinder.Look(picture, _place) is [{ Sure: > Sure } next])
            Take(next, now);
        else if (FaceFinder.FindAll(picture) is [var first, ..] found)
            Take(_face is null ? first : found.FirstOrDefault(face => face.IsAt(_place), first), now);
        return _face;
    }

    private void Take(SeenFace seen, double now)
    {
        _face = _face is null || !seen.IsAt(_place) ? seen.Face : Glide(_face, seen.Face, (float)(now - _seen));
        (_place, _seen) = (seen.Next, now);
    }

    private static FoundFace Glide(FoundFace from, FoundFace to, float seconds)
    {
        var way = to.Points.Zip(from.Points, static (now, before) => now - before).Aggregate(Vector2.Zero, static (sum, step) => sum + step).Length() / to.Points.Count;
        var width = to.Points.Max(static point => point.X) - to.Points.Min(static point => point.X);
        var share = 1 - MathF.Exp(-seconds / Rest * (1 + (way / width / Moved)));
        return new([.. from.Points.Zip(to.Points, (before, now) => Vector2.Lerp(before, now, share))], Vector3.Lerp(from.Angles, to.Angles, share));
    }
}
