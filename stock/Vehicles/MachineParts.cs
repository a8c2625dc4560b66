/*
 * Draws what a building machine digs, lifts and carries with, each as an attachment that turns or
 * hangs on its origin. BodyParts.Part gets a name, a picture size, the place of the origin as a
 * share of that size, and a painter that draws around (0, 0) with y upwards. Size and share must
 * leave room for the farthest stroke on each side, so they change together with the drawing. Later
 * shapes cover earlier ones.
 */
namespace Tovana.Stock;

/// <summary>Draws what building machines work with. The origin is the joint.</summary>
internal static class MachineParts
{
    /// <summary>How many pictures show the drum's stripes wandering.</summary>
    public const int DrumTurns = 4;

    public static readonly Color Iron = Color.Rgb(0x7A8296);

    /// <summary>An arm from its joint to the next one.</summary>
    public static Attachment Beam(string name, Vector2 to, float width, Color paint) => BodyParts.Part(name, (MathF.Abs(to.X) + width) * 2, (MathF.Abs(to.Y) + width) * 2, new(0.5f, 0.5f), p =>
    {
        // The picture is twice the arm's reach with the origin in its middle, so the arm may point
        // anywhere: to (100, -40) at width 20 gives 240 by 120. The second stroke is 14 wide on
        // the first of 20, which leaves a dark edge of 3 on each side.
        var beam = Shape.Draw(o => o.Move(0, 0).Line(to.X, to.Y));
        p.Stroke(beam, paint.Darker(0.18f), width);
        p.Stroke(beam, paint, width * 0.7f);
        foreach (var joint in new[] { Vector2.Zero, to })
            p.Fill(Shape.Circle(joint, width * 0.26f), VehicleParts.Rubber);
    });

    /// <summary>Digs with its teeth; its open side looks to the machine.</summary>
    public static Attachment Bucket() => BodyParts.Part("bucket", 240, 230, new(0.56f, 0.84f), static p =>
    {
        p.Fill(Shape.Rounded(5, new(-52, -170), new(-112, -146), new(-58, -128)), VehicleParts.Metal);
        var bucket = Shape.Draw(static o => o.Move(-30, 20).Line(28, 20).Curve(96, -16, 84, -92).Curve(66, -176, -58, -178).Line(-74, -140).Close());
        p.Solid(bucket, Iron, 12);
        p.Within(bucket, static p =>
        {
            // Half of this stroke lies outside the open side, where Within cuts it off, so 17 of
            // its 34 remain.
            p.Stroke(Shape.Draw(static o => o.Move(-30, 20).Line(-74, -140)), Iron.Darker(0.3f), 34);
            p.Stroke(Shape.Draw(static o => o.Move(40, 0).Curve(70, -30, 58, -90).Curve(44, -142, -20, -150)), Iron.Lighter(0.25f), 9);
        });
        p.Fill(Shape.Circle(10), VehicleParts.Rubber);
    });

    /// <summary>A box that tips, seen from its rear hinge.</summary>
    public static Attachment Bed(Color paint) => BodyParts.Part("bed", 340, 150, new(0.1f, 0.1f), p =>
    {
        var bed = Shape.Rounded(10, new(-24, 126), new(256, 126), new(296, 112), new(256, 0), new(0, 0));
        p.Solid(bed, paint, 12);
        p.Within(bed, p =>
        {
            foreach (var x in new[] { 50, 122, 194 })
                p.Fill(Craft.Box(x, 60, 14, 140, 5), paint.Darker(0.14f));
        });
        p.Fill(Craft.Box(120, 122, 290, 16, 8), paint.Lighter(0.25f));
    });

    /// <summary>
    /// The share 1 puts the origin at the upper end: the rope runs from 0 down to -length, with 4
    /// to spare below.
    /// </summary>
    public static Attachment Rope(float length) => BodyParts.Part("rope", 20, length + 4, new(0.5f, 1), p => p.Fill(Craft.Box(0, -length / 2, 7, length), VehicleParts.Rubber));

    /// <summary>Hangs on a rope.</summary>
    public static Attachment Hook() => BodyParts.Part("hook", 130, 190, new(0.5f, 0.94f), DrawHook);

    public static void DrawHook(Painter p)
    {
        // The shank starts at -60, inside the block that reaches down to -65 and is drawn over it,
        // so no gap shows.
        p.Stroke(Shape.Draw(static o => o.Move(0, -60).Line(0, -86).Curve(44, -96, 42, -128).Curve(34, -164, -4, -162).Curve(-40, -158, -42, -122)), Iron, 21);
        p.Solid(Craft.Box(0, -34, 76, 62, 16), Colors.Yellow, 9);
        p.Fill(Shape.Circle(new(0, -34), 13), VehicleParts.Rubber);
    }

    /// <summary>Its stripes wander as it turns.</summary>
    public static Attachment[] Drum(Color paint) => [.. Enumerable.Range(0, DrumTurns).Select(turn => BodyParts.Part(turn == 0 ? "drum" : $"drum {turn}", 330, 260, new(0.5f, 0.5f), p => p.At(Craft.Turned(0, 0, -14), p =>
    {
        var drum = Shape.Draw(static o => o.Move(-142, 50).Curve(-60, 104, 30, 96).Curve(124, 84, 136, 44).Line(136, -44).Curve(124, -84, 30, -96).Curve(-60, -104, -142, -50).Close());
        p.Solid(drum, Color.Rgb(0xF4F1EC), 14);
        p.Within(drum, p =>
        {
            const float Step = 104;
            // Each picture moves the stripes by a quarter of a step, 26: turn 0 starts at -260,
            // turn 3 at -182, and a turn 4 would look like turn 0, so the round closes without a
            // jump. The start lies far enough left to keep that end of the drum striped.
            for (var x = -260 + (turn * Step / DrumTurns); x < 240; x += Step)
                p.Fill(Shape.Draw(o => o.Move(x, -110).Curve(x + 54, -40, x + 30, 110).Line(x + 66, 110).Curve(x + 92, -40, x + 36, -110).Close()), paint);
        });
        p.Fill(Craft.Box(-142, 0, 20, 112, 9), Iron);
    })))];

    /// <summary>Goes below what it lifts.</summary>
    public static Attachment Fork() => BodyParts.Part("fork", 220, 190, new(0.12f, 0.14f), static p =>
    {
        p.Solid(Craft.Box(4, 74, 24, 150, 7), Iron, 6);
        p.Fill(Craft.Box(4, 130, 40, 16, 6), Iron.Darker(0.2f));
        p.Solid(Shape.Rounded(6, new(-8, -8), new(184, -8), new(184, 2), new(40, 16), new(-8, 16)), Iron, 7);
    });
}
