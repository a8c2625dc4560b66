/*
 * Makes a gate whose number is the sum of its two dice. Add builds the frame, hangs two wings in
 * it and puts a die on each, then hands the wings to the door, so that Open can fold them aside
 * later.
 */
namespace Tovana.Contents.Math.MO424.Scripts;

/// <summary>A door with two wings, and a die on each.</summary>
public sealed class MO424_DiceDoor : Gate
{
    private const float Width = 330, Height = 290, DieSize = 122, OpenSeconds = 0.6f;

    private static readonly Picture s_frame = Picture.Draw("frame of a castle door", Width + 40, Height + 30, static p =>
    {
        p.Fill(Craft.Box(0, 0, Width + 36, Height + 26, 40), Colors.Wood.Darker(0.35f));
        p.Fill(Craft.Box(0, 0, Width, Height, 26), Color.Rgb(0xFFF3B8));
    });

    private static readonly Picture s_wing = Picture.Draw("wing of a castle door", Width / 2, Height, static p =>
    {
        p.Fill(Craft.Box(0, 0, (Width / 2) - 3, Height, 20), Colors.Wood);
        foreach (var x in new[] { -40, 0, 40 })
            p.Fill(Craft.Box(x, 0, 5, Height - 16, 2), Colors.Wood.Darker(0.16f));
        foreach (var y in new[] { -110, 110 })
            p.Fill(Craft.Box(0, y, (Width / 2) - 3, 20, 4), Color.Rgb(0x5A5568));
    });

    /// <summary>
    /// Filled by Add; on a door made without it, Open would do nothing.
    /// </summary>
    private Node[] _wings = [];

    public static MO424_DiceDoor Add(Node stage, Arrow way, int left, int right, Vector2 at)
    {
        var node = new Node($"door {way} with {left} and {right}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(Width + 40, Height + 30));
        BrightEdge.Add(node, look: node.Picture(s_frame, default, order: 10));
        return node.Add<MO424_DiceDoor>(door =>
        {
            (door.Number, door.Target, door.Told) = (left + right, way, Formula.Sum(left, right));
            // A wing turns around its outer edge.
            door._wings = [.. new[] { -1, 1 }.Select(side => new Node("wing", node) { LocalPosition = new(side * Width / 2, 0, 0) })];
            // The left wing's node lies at -165 and its picture 82.5 further in, at -82.5; the
            // right one mirrors this. The die hangs on the wing, so it is squeezed together with
            // it.
            door.Signs = [.. door._wings.Select((wing, i) =>
            {
                var middle = new Vector2((i == 0 ? 1 : -1) * Width / 4, 0);
                wing.Picture(s_wing, middle, Height, order: 11);
                return wing.Picture(Things.Die(i == 0 ? left : right, i == 0 ? Colors.Red : Colors.Blue), middle, DieSize, order: 12).Node;
            })];
        });
    }

    public override void Open()
    {
        // Narrowing to 0.16 around the outer edge looks like a wing swinging open. Nothing waits
        // here, so a caller that needs the door open must allow OpenSeconds.
        foreach (var wing in _wings)
            wing.ScaleTo(new Vector3(0.16f, 1, 1), OpenSeconds);
    }
}
