/*
 * Draws the pictures for the belt machine, its mixer and the egg that is cracked on the way into
 * it. Pictures that look the same everywhere are static properties, while Gear and Glow are
 * methods because the caller chooses the colour. Coordinates are measured from the middle of each
 * picture with y upwards, and later shapes cover earlier ones, so the order of the drawing calls
 * matters. Workshop sets up the leg, gear and rubber colour, MachineStory shows the mixer, and
 * E0362_3_Manager swaps an egg for the yolk and two shells.
 */
namespace Tovana.Contents.Exp.E0362;

/// <summary>The parts of the belt machine, and what it looks like without them.</summary>
internal static class MachineParts
{
    /// <summary>
    /// Axle is counted from the lower edge of the frame, not from its middle. MixerHeight repeats
    /// the height with which Mixer is drawn, so the two have to change together.
    /// </summary>
    public const float FrameHeight = 400, MixerHeight = 430, Axle = 245;

    /// <summary>How far snail and rabbit sit from the middle of the desk.</summary>
    public const float AnimalsAt = 196;

    /// <summary>The colour of its belt.</summary>
    public static readonly Color Rubber = Color.Rgb(0x4B4F66);

    private static readonly Color s_steel = Color.Rgb(0xAFBACB);

    /// <summary>A bar on a wooden stand, with an axle at each end.</summary>
    public static Picture Frame { get; } = Picture.Draw("frame of a machine", 820, FrameHeight, static p =>
    {
        // Turns the height above the lower edge into one from the middle: 245 - 200 = 45. The
        // posts end at 40 and the bar reaches from 28 to 62, so it hides their tops.
        const float Bar = Axle - (FrameHeight / 2);
        foreach (var x in new[] { -70, 70 })
            p.Solid(Craft.Box(x, -80, 34, 240, 8), Colors.Wood.Darker(0.1f), 7);
        p.Solid(Craft.Box(0, -190, 260, 22, 8), Colors.Wood.Darker(0.2f), 6);
        p.Solid(Craft.Box(0, Bar, 640, 34, 12), s_steel, 8);
        foreach (var x in new[] { -300, 300 })
        {
            // The axles sit 20 inside the ends of the bar, which reaches to 320 on either side.
            p.Fill(Shape.Circle(new(x, Bar), 34), s_steel.Darker(0.2f));
            p.Fill(Shape.Circle(new(x, Bar), 16), s_steel.Darker(0.5f));
        }
    });

    /// <summary>
    /// The colour is part of the name, so that gears of two colours don't go by the same name.
    /// </summary>
    public static Picture Gear(Color color) => Picture.Draw($"gear {color}", 176, 176, p =>
    {
        // The teeth begin at 58, inside the disc of 66, so that they merge with it into one
        // outline. They end at 86, just within the 88 that half the picture allows.
        var gear = Shape.Circle(66);
        // Ten teeth at 36 degrees make the full 360. Another number of teeth needs another angle.
        for (var i = 0; i < 10; i++)
            gear = gear.Add(Shape.Polygon(new(-13, 58), new(13, 58), new(9, 86), new(-9, 86)).Transform(Craft.Turned(0, 0, i * 36)));
        p.Solid(gear, color, 7);
        p.Fill(Shape.Circle(42), color.Lighter(0.35f));
        // Three bars through the middle look like six spokes. Each reaches 40 from the middle and
        // so stays on the lighter disc of 42.
        foreach (var turn in new[] { 0, 60, 120 })
            p.At(Craft.Turned(0, 0, turn), p => p.Fill(Craft.Box(0, 0, 12, 80, 5), color.Darker(0.12f)));
        // Comes last to cover the place where the bars cross.
        p.Fill(Shape.Circle(17), s_steel.Darker(0.3f));
    });

    /// <summary>A long loop of rubber.</summary>
    public static Picture Loop { get; } = Picture.Draw("loop of a belt", 760, 128, static p =>
    {
        // Each radius is half the height of its box, which makes the ends round. The band is 24
        // thick all around: (752 - 704) / 2 and (118 - 70) / 2.
        var loop = Craft.Box(0, 0, 752, 118, 59).Cut(Craft.Box(0, 0, 704, 70, 35));
        p.Solid(loop, Rubber, 6);
        // Eleven ribs above and eleven below. 47 is the middle of the band, between 35 and 59, and
        // the last rib ends at 306, before the bend begins at 317.
        for (var x = -300; x <= 300; x += 60)
            foreach (var y in new[] { -47, 47 })
                p.Fill(Craft.Box(x, y, 12, 14, 4), Rubber.Lighter(0.35f));
    });

    public static Picture Leg { get; } = Picture.Draw("leg of a machine", 110, 230, static p =>
    {
        p.Solid(Craft.Box(0, 8, 40, 200, 10), Colors.Blue, 8);
        p.Solid(Craft.Box(0, -96, 104, 30, 12), Colors.Blue.Darker(0.25f), 7);
        p.Fill(Shape.Circle(new(0, 88), 9), s_steel.Lighter(0.3f));
    });

    /// <summary>With its two buttons.</summary>
    public static Picture ControlBox { get; } = Picture.Draw("control box", 290, 190, static p =>
    {
        p.Solid(Craft.Box(0, 0, 282, 182, 26), Colors.Yellow, 12);
        // The panel and both buttons share the height 10, which leaves 20 of cream above and below
        // each button.
        p.Fill(Craft.Box(0, 10, 240, 120, 16), Colors.Cream);
        foreach (var (x, color) in new[] { (-70, Colors.Green), (70, Colors.Red) })
            p.Solid(Shape.Circle(new(x, 10), 40), color, 8);
    });

    /// <summary>A desk for buttons of any size.</summary>
    public static Picture Desk { get; } = Picture.Draw("control desk", 860, 210, static p =>
    {
        p.Solid(Craft.Box(0, 0, 850, 200, 40), Colors.Yellow, 14);
        p.Fill(Craft.Box(0, 8, 806, 150, 30), Colors.Cream);
        // A snail where the machine is slow, a hare where it is fast.
        foreach (var (x, animal) in new[] { (-AnimalsAt, "snail"), (AnimalsAt, "rabbit") })
            p.Draw(Pictures.Get(animal), Rect.Around(new(x, 8), new(76)));
    });

    /// <summary>A lamp around a button.</summary>
    public static Picture Glow(Color color) => Picture.Draw($"lamp {color}", 196, 196, p =>
    {
        // The faint disc reaches beyond the ring, so the light seems to fade outwards.
        p.Fill(Shape.Circle(96), color.WithAlpha(0.35f));
        p.Stroke(Shape.Circle(84), color, 9);
    });

    /// <summary>What is in an egg.</summary>
    public static Picture Yolk { get; } = Picture.Draw("inside of an egg", 200, 200, static p =>
    {
        p.Fill(Shape.Soft(new(-76, 10), new(-30, 56), new(34, 50), new(80, 6), new(44, -48), new(-40, -52)), Color.Rgb(0xF4F8FF, 0.9f));
        p.Fill(Shape.Circle(40), Color.Rgb(0xFFC02E));
        p.Fill(Shape.Circle(new(-12, 14), 10), Color.White.WithAlpha(0.7f));
    });

    /// <summary>The lower half of it, broken.</summary>
    public static Picture Eggshell { get; } = Picture.Draw("half of an eggshell", 160, 110, static p =>
        p.Solid(Shape.Draw(static o => o.Move(-70, 36).Line(-46, 14).Line(-20, 40).Line(6, 12).Line(34, 38).Line(70, 22).Curve(72, -50, 0, -50).Curve(-72, -50, -70, 36).Close()), Color.Rgb(0xF2D3B3), 8));

    /// <summary>A kettle with a funnel, in which dough is mixed.</summary>
    public static Picture Mixer { get; } = Picture.Draw("dough mixer", 380, 430, static p =>
    {
        foreach (var x in new[] { -90, 90 })
            p.Solid(Craft.Box(x, -180, 40, 60, 10), s_steel.Darker(0.3f), 7);
        p.Solid(Craft.Box(0, -50, 300, 240, 70), Colors.Pink, 14);
        p.Fill(Shape.Circle(new(0, -50), 84), Color.White);
        p.Fill(Shape.Circle(new(0, -50), 70), Color.Rgb(0xBFE3F7));
        // The dough is a plain box, cut to the round window. Its top lies at -64, so it fills the
        // window to a little below the middle.
        p.Within(Shape.Circle(new(0, -50), 70), static p => p.Fill(Craft.Box(0, -104, 160, 80), Color.Rgb(0xFFE9B8)));
        // The narrow end lies at 70, exactly where the kettle ends: -50 + 120.
        p.Solid(Shape.Polygon(new(-170, 205), new(170, 205), new(70, 70), new(-70, 70)), s_steel, 10);
        p.Fill(Craft.Box(0, 200, 350, 22, 10), s_steel.Lighter(0.35f));
    });
}
