/*
 * Draws containers that can be open or closed, each keeping one picture size for both states so
 * that swapping them shifts nothing. Chest, Gift and Capsule can also be split by Depth: Back
 * stops before the front is painted, Front skips what lies behind, and Whole paints both in that
 * order. Back and Front laid over each other thus give the drawing of Whole, with room for things
 * between. Wardrobe and Oven come in one piece and paint their inside before the doors.
 */
namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A treasure chest. Open, it has a back and a front with room for things between them.</summary>
    public static Picture Chest(bool isOpen = false, Depth depth = Depth.Whole, Color? color = null) => Make(310, 310, p =>
    {
        var wood = color ?? Color.Rgb(0xB4713D);
        // Only an open chest has something behind: the raised lid, its lining and the dark inside.
        // A closed one asked for its Back therefore stays blank.
        if (isOpen && depth != Depth.Front)
        {
            var lid = Shape.Draw(static o => o.Move(-128, 20).Line(-128, 76).Curve(-124, 140, -70, 140).Line(70, 140).Curve(124, 140, 128, 76).Line(128, 20).Close());
            p.Fill(lid, wood);
            p.Fill(Shape.Draw(static o => o.Move(-108, 20).Line(-108, 70).Curve(-104, 118, -62, 118).Line(62, 118).Curve(104, 118, 108, 70).Line(108, 20).Close()), wood.Darker(0.45f));
            p.Stroke(Shape.Draw(static o => o.Move(-128, 22).Line(-128, 76).Curve(-124, 140, -70, 140).Line(70, 140).Curve(124, 140, 128, 76).Line(128, 22)), Gold, 10);
            p.Fill(Craft.Box(0, 10, 256, 40), wood.Darker(0.6f));
        }
        if (depth == Depth.Back)
            return;
        p.Solid(Craft.Box(0, -68, 276, 156, 18), wood, 12);
        foreach (var y in new[] { -46, -92 })
            p.Fill(Craft.Box(0, y, 250, 5, 2), wood.Darker(0.2f));
        // The closed lid starts at -6, below the box's upper edge at 10, so no gap shows between
        // them.
        if (!isOpen)
        {
            var lid = Shape.Draw(static o => o.Move(-138, -6).Line(-138, 44).Curve(-134, 106, -80, 106).Line(80, 106).Curve(134, 106, 138, 44).Line(138, -6).Close());
            p.Solid(lid, wood.Sunny(0.14f), 8);
        }
        foreach (var x in new[] { -98, 98 })
        {
            p.Solid(Craft.Box(x, -68, 30, 156, 6), Gold, 12);
            if (!isOpen)
                p.Solid(Craft.Box(x, 58, 30, 92, 6), Gold, 8);
        }
        // Closed, the lock spans -26 to 34 and bridges the seam; open, it moves down by 20, onto
        // the box.
        p.Solid(Craft.Box(0, isOpen ? -16 : 4, 56, 60, 14), Gold, 8);
        p.Fill(Shape.Circle(new(0, isOpen ? -10 : 10), 8).Add(Craft.Box(0, isOpen ? -22 : -2, 7, 20, 3)), Gold.Darker(0.6f));
    }, $"{isOpen} {depth} {color}");

    /// <summary>A wrapped present. Open, its lid is gone, and it has a back and a front with room for things between them.</summary>
    public static Picture Gift(Color? color = null, bool isOpen = false, Depth depth = Depth.Whole) => Make(270, 290, p =>
    {
        var (paper, ribbon) = (color ?? Colors.Purple, Colors.Yellow);
        // The dark inside rises from 26 to 56, behind a box front whose upper edge is at 28.
        if (isOpen && depth != Depth.Front)
            p.Board(paper.Darker(0.5f), 3, new(-106, 26), new(106, 26), new(92, 56), new(-92, 56));
        if (depth == Depth.Back)
            return;
        p.Solid(Craft.Box(0, -56, 222, 168, 14), paper, 12);
        p.Solid(Craft.Box(0, -56, 42, 168), ribbon, 12);
        if (isOpen)
        {
            p.Fill(Craft.Box(0, 22, 222, 14, 6), paper.Lighter(0.3f));
            return;
        }
        GiftLid(p, paper, ribbon);
    }, $"{color} {isOpen} {depth}");

    /// <summary>The lid of a present, with its bow, as it lies on one that is closed.</summary>
    public static Picture GiftLid(Color? color = null) => Make(270, 290, p => GiftLid(p, color ?? Colors.Purple, Colors.Yellow), $"{color}");

    /// <summary>
    /// Paints the lid into a picture already begun, for both the closed present and the lid alone.
    /// Both pictures are 270 by 290, so a separate lid lines up with an open present. The loops
    /// meet at (0, 76), and the knot comes last to cover that point.
    /// </summary>
    private static void GiftLid(Painter p, Color paper, Color ribbon)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var loop = Shape.Draw(o => o.Move(0, 76).Curve(side * 16, 134, side * 78, 138).Curve(side * 104, 132, side * 88, 100).Curve(side * 68, 74, 0, 76).Close());
            p.Solid(loop, ribbon, 8);
            p.Fill(Shape.Ellipse(Rect.Around(new(side * 56, 108), new(34, 20))), ribbon.Darker(0.3f));
        }
        p.Solid(Craft.Box(0, 48, 250, 60, 14), paper.Lighter(0.14f), 9);
        p.Solid(Craft.Box(0, 48, 42, 60), ribbon, 9);
        p.Solid(Craft.Box(0, 84, 40, 30, 13), ribbon.Lighter(0.2f), 7);
    }

    /// <summary>A wardrobe with a rail on which clothes can hang.</summary>
    public static Picture Wardrobe(bool isOpen = false, Color? color = null) => Make(620, 480, p =>
    {
        var wood = color ?? Colors.Blue.Lighter(0.2f);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 130, -222, 40, 30, 6), wood.Darker(0.35f));
        p.Solid(Craft.Box(0, 6, 360, 448, 26), wood, 12);
        // Painted for closed doors too, where it shows as the gap of 4 between them.
        p.Fill(Craft.Box(0, 8, 320, 400, 10), wood.Darker(0.45f));
        if (isOpen)
            p.Fill(Craft.Box(0, 164, 320, 12, 4), Colors.Steel);
        foreach (var side in new[] { -1, 1 })
        {
            if (isOpen)
            {
                // The outer edge is taller than the hinge, 448 against 394, which makes the door
                // seem to swing towards the viewer.
                p.Board(wood.Darker(0.1f), 4, new(side * 168, 204), new(side * 284, 228), new(side * 284, -220), new(side * 168, -190));
                p.Board(wood.Lighter(0.22f), 4, new(side * 190, 176), new(side * 262, 190), new(side * 262, -182), new(side * 190, -164));
            }
            else
            {
                p.Fill(Craft.Box(side * 81, 8, 158, 400, 10), wood.Lighter(0.1f));
                p.Fill(Craft.Box(side * 81, 8, 116, 352, 12), wood.Lighter(0.3f));
                p.Solid(Craft.Box(side * 18, 0, 14, 64, 7), Gold, 5);
            }
        }
    }, $"{isOpen} {color}");

    /// <summary>An oven; open, its door hangs down and things can stand in it.</summary>
    public static Picture Oven(bool isOpen = false, Color? color = null) => Make(360, 440, p =>
    {
        var enamel = color ?? Colors.Red;
        p.Solid(Craft.Box(0, 12, 340, 400, 30), enamel, 12);
        p.Fill(Craft.Box(0, 166, 300, 60, 18), Color.Lerp(enamel, Color.White, 0.85f));
        for (var i = -2; i <= 2; i++)
        {
            p.Fill(Shape.Circle(new(i * 54, 166), 18), enamel.Darker(0.15f));
            p.Fill(Craft.Box(i * 54, 174, 6, 16, 3), Color.White);
        }
        // The inside is painted in both states, because the closed door has a window.
        p.Fill(Craft.Box(0, -10, 286, 240, 18), Color.Rgb(0x4A3440));
        p.Fill(Craft.Box(0, -10, 262, 216, 12), Paint.Linear(new(0, 100), new(0, -120), Color.Rgb(0x8A4B32), Color.Rgb(0xF59B42)));
        foreach (var y in new[] { -76, 20 })
            p.Fill(Craft.Box(0, y, 262, 6, 3), Colors.Steel);
        if (isOpen)
        {
            // The door's hinge edge is 276 wide and its near edge 332, so it seems to come
            // forward.
            p.Board(enamel.Darker(0.2f), 6, new(-138, -132), new(138, -132), new(166, -206), new(-166, -206));
            p.Board(Color.Rgb(0x6B4A50), 6, new(-108, -144), new(108, -144), new(128, -190), new(-128, -190));
            return;
        }
        // The same window box is cut from the door, tinted as glass and used to clip the shine, so
        // its numbers must change in all three places.
        p.Solid(Craft.Box(0, -10, 290, 244, 20).Cut(Craft.Box(0, -26, 216, 150, 18)), enamel.Lighter(0.14f), 8);
        p.Fill(Craft.Box(0, -26, 216, 150, 18), Color.Rgb(0x3C2B3A, 0.45f));
        // The strip is 300 long, so that its slanted ends fall outside the window and are clipped.
        p.Within(Craft.Box(0, -26, 216, 150, 18), static p => p.At(Craft.Turned(-40, -20, -30), static p => p.Fill(Craft.Box(0, 0, 30, 300), Color.White.WithAlpha(0.2f))));
        p.Solid(Craft.Box(0, 84, 220, 18, 9), Colors.Steel.Lighter(0.3f), 6);
    }, $"{isOpen} {color}");

    /// <summary>A ball of two halves with room for a surprise between its back and its front.</summary>
    public static Picture Capsule(Color? color = null, bool isOpen = false, Depth depth = Depth.Whole) => Make(250, 320, p =>
    {
        var shell = color ?? Colors.Pink;
        var lift = isOpen ? 52 : 0;
        // Painted for closed capsules too, since the dome is partly clear and the inside can be
        // seen.
        if (depth != Depth.Front)
            p.Fill(Shape.Ellipse(new(-92, -46, 184, 56)), shell.Darker(0.4f));
        if (depth == Depth.Back)
            return;
        // Cutting out the ellipse opens the lower half, so that the hollow and the things in it
        // stay in view above the front edge.
        p.Solid(Shape.Draw(static o => o.Move(-92, -18).Curve(-92, -120, 0, -120).Curve(92, -120, 92, -18).Curve(60, 12, 0, 12).Curve(-60, 12, -92, -18).Close()).Cut(Shape.Ellipse(new(-92, -46, 184, 56))), shell, 9);
        // Open, the dome moves by 14 sideways and 52 up and tips by -14 degrees; closed, all three
        // are 0 and the halves meet at y -18. It belongs to the front, so things show through it.
        p.At(Craft.Turned(isOpen ? 14 : 0, lift, isOpen ? -14 : 0), static p =>
        {
            var dome = Shape.Draw(static o => o.Move(-92, -18).Curve(-92, 92, 0, 92).Curve(92, 92, 92, -18).Curve(60, -46, 0, -46).Curve(-60, -46, -92, -18).Close());
            p.Fill(dome, Color.Rgb(0xEAF7FF, 0.62f));
            p.Stroke(Shape.Draw(static o => o.Move(-92, -18).Curve(-60, -46, 0, -46).Curve(60, -46, 92, -18)), Color.White, 9);
            p.At(Craft.Turned(-44, 38, 46), static p => p.Fill(Shape.Ellipse(new(-24, -9, 48, 18)), Color.White.WithAlpha(0.8f)));
        });
    }, $"{color} {isOpen} {depth}");
}
