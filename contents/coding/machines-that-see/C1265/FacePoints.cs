/*
 * Keeps a fixed set of lights as children of the mirror's node and moves them to the face's points
 * at each update. C1265_Stage1 lowers the limit along with its ray, so the lights appear from top
 * to bottom.
 */
namespace Tovana.Contents.Coding.C1265;

/// <summary>Little lights on the points of the face in a mirror.</summary>
public sealed class FacePoints : Component
{
    /// <summary>
    /// PlaceOf is asked for the indexes 0 to 97.
    /// </summary>
    private const int Count = 98;
    private const float Size = 15;

    private static readonly Picture s_light = Picture.Draw("point of a face", 30, 30, static p =>
    {
        p.Fill(Shape.Circle(14), Color.Rgb(0x2FA7A0));
        p.Fill(Shape.Circle(9), Color.White);
    });

    /// <summary>Only the points above this height are seen.</summary>
    public float lowest = float.MaxValue;

    private FaceMirror _mirror = null!;
    private Node[] _lights = [];

    public static FacePoints Add(FaceMirror mirror, int order)
    {
        var node = new Node("points", mirror.Node);
        return node.Add<FacePoints>(points => (points._mirror, points._lights) = (mirror, [.. Enumerable.Range(0, Count).Select(_ => node.Picture(s_light, default, Size, order).Node)]));
    }

    protected override void OnUpdate()
    {
        foreach (var (i, light) in _lights.Index())
        {
            var place = _mirror.PlaceOf(i);
            // A point without a place stays dark. With the limit at 100, a point at 150 shines and
            // one at exactly 100 doesn't yet.
            light.IsSwitchedOn = place is { } seen && seen.Y > lowest;
            light.LocalPosition = new(place ?? default, 0);
        }
    }
}
