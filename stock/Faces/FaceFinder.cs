namespace Tovana.Stock;

/// <summary>Finds a face in a photograph, on this computer: no picture leaves it.</summary>
public static class FaceFinder
{
    private const float Likely = 0.5f, FullTurn = 60, NoseAtRest = 0.6f, NodPerShare = 70;

    private static readonly Lazy<FaceNets> s_nets = new(FaceNets.Load);

    /// <summary>The net knows 68 points, the app counts 98. Each of them lies on one of those, or between two.</summary>
    private static readonly (int One, int Other)[] s_points =
    [
        .. Enumerable.Range(0, 33).Select(static i => (i / 2, (i + 1) / 2)),    // the jaw, from ear to ear
        .. Row(17, 21), (20, 20), (19, 19), (18, 18), (17, 18),                 // the brows: above, and back below
        .. Row(22, 26), (25, 25), (24, 24), (23, 23), (22, 23),
        .. Row(27, 35),                                                         // the nose
        (36, 36), (37, 37), (37, 38), (38, 38), (39, 39), (40, 40), (40, 41), (41, 41),
        (42, 42), (43, 43), (43, 44), (44, 44), (45, 45), (46, 46), (46, 47), (47, 47),
        .. Row(48, 67),                                                         // the mouth
        (36, 39), (42, 45),                                                     // the middles of the eyes
    ];

    /// <summary>The face that is seen best; null when there is none.</summary>
    public static FoundFace? Find(Texture picture)
    {
        // The whole picture, and room below or beside it that makes it a square.
        var side = Math.Max(picture.Width, picture.Height);
        var (area, likely) = s_nets.Value.Find(picture, new RectInt(0, picture.Height - side, side, side));
        if (likely < Likely)
            return null;
        var (middle, reach) = (area.Center * side, MathF.Max(area.Width, area.Height) * side);
        var face = new RectInt((int)(middle.X - (reach / 2)), picture.Height - (int)(middle.Y + (reach / 2)), (int)reach, (int)reach);
        var points = Array.ConvertAll(s_nets.Value.Point(picture, face), point => (point * reach) + middle - new Vector2(reach / 2));
        return new([.. s_points.Select(pair => (points[pair.One] + points[pair.Other]) / 2)], AnglesOf(points));
    }

    private static IEnumerable<(int, int)> Row(int from, int to) => Enumerable.Range(from, to - from + 1).Select(static i => (i, i));

    /// <summary>How far the head nods, turns and leans, in degrees: told from where the nose is between ears, eyes and mouth.</summary>
    private static Vector3 AnglesOf(Vector2[] points)
    {
        var (left, right) = ((points[36] + points[39]) / 2, (points[42] + points[45]) / 2);
        var (across, eyes, mouth) = (Vector2.Normalize(right - left), (left + right) / 2, (points[48] + points[54]) / 2);
        var down = new Vector2(-across.Y, across.X);
        var (ear, otherEar, nose) = (Vector2.Dot(points[0], across), Vector2.Dot(points[16], across), Vector2.Dot(points[30], across));
        var turn = ((nose - ear) / (otherEar - ear) * 2) - 1;
        var nod = (Vector2.Dot(points[30] - eyes, down) / Vector2.Dot(mouth - eyes, down)) - NoseAtRest;
        return new(nod * NodPerShare, turn * FullTurn, MathF.Atan2(across.Y, across.X) * 180 / MathF.PI);
    }
}
