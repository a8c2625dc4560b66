/*
 * Builds its paintings once, as static values, out of plain coordinates with zero in the middle of
 * the sheet and y growing upwards. Shapes, labels and details share these coordinates, so moving a
 * shape means moving its label too. Pieces are listed from back to front and mostly overlap a
 * little, so a later one hides the joint with an earlier one, and a label must lie where no later
 * piece covers it. Petals and Wing compute the shapes that repeat, Details draws faces on a sheet
 * of the same size, and All gathers the results.
 */
namespace Tovana.Stock;

/// <summary>Pictures to be painted, each in five pieces that are large enough for a finger.</summary>
public static class Paintings
{
    /// <summary>The side of the sheet on which each of them is drawn.</summary>
    public const float Size = 620;

    /// <summary>
    /// The wall reaches up to 45 and the roof starts at 40, so no gap shows between them. Door and
    /// window cover the middle of the wall, which is why its number sits below the window.
    /// </summary>
    public static Painting House { get; } = new("house",
    [
        new(Craft.Box(0, -120, 400, 330, 10), Colors.Yellow, new(126, -210)),
        new(Shape.Rounded(14, new(-252, 40), new(0, 250), new(252, 40)), Colors.Red, new(0, 120)),
        new(Craft.Box(-74, -174, 130, 220, 12), Colors.Brown, new(-74, -180)),
        new(Craft.Box(104, -76, 124, 116, 12), Colors.Blue, new(104, -78)),
        new(Shape.Circle(new(232, 226), 64), Colors.Orange, new(232, 224)),
    ]);

    /// <summary>
    /// Tail and fins come first, as the body hides their inner ends: the tail reaches to -120 while
    /// the body begins at -160. The yellow band lies over the body's middle, so the body's number
    /// moves left to -74.
    /// </summary>
    public static Painting Fish { get; } = new("fish",
    [
        new(Shape.Draw(static o => o.Move(-120, 0).Curve(-190, 130, -282, 140).Curve(-262, 60, -262, 0).Curve(-262, -60, -282, -140).Curve(-190, -130, -120, 0).Close()), Colors.Purple, new(-210, 0)),
        new(Shape.Draw(static o => o.Move(-70, 110).Curve(-40, 240, 100, 230).Curve(70, 170, 130, 100).Close()), Colors.Pink, new(24, 170)),
        new(Shape.Draw(static o => o.Move(-60, -110).Curve(-40, -230, 90, -220).Curve(60, -170, 110, -100).Close()), Colors.Green, new(18, -162)),
        new(Shape.Ellipse(new(-160, -136, 430, 272)), Colors.Orange, new(-74, 0)),
        new(Shape.Draw(static o => o.Move(14, 132).Curve(74, 0, 14, -132).Line(110, -128).Curve(164, 0, 110, 128).Close()), Colors.Yellow, new(86, 0)),
    ], Details("fish face", static p =>
    {
        p.Fill(Shape.Circle(new(196, 34), 19), Colors.Ink);
        // The glint lies wholly inside the eye: about 9 from its centre, with a radius of 6
        // against 19.
        p.Fill(Shape.Circle(new(202, 41), 6), Color.White);
        p.Stroke(Shape.Draw(static o => o.Move(206, -32).Curve(226, -48, 250, -34)), Colors.Ink, 9);
    }));

    /// <summary>
    /// The leaves meet at (0, -84), just where the lowest petal ends: 104 - 112 - 76. The pot then
    /// covers their lower ends at -130.
    /// </summary>
    public static Painting Flower { get; } = new("flower",
    [
        new(Shape.Draw(static o => o.Move(0, -130).Curve(-170, -150, -200, -20).Curve(-90, -10, 0, -84).Close()), Colors.Green, new(-110, -78)),
        new(Shape.Draw(static o => o.Move(0, -130).Curve(170, -150, 200, -20).Curve(90, -10, 0, -84).Close()), Color.Rgb(0x86C94E), new(110, -78)),
        new(Petals(), Colors.Pink, new(0, 226)),
        new(Shape.Circle(new(0, 104), 66), Colors.Yellow, new(0, 102)),
        new(Shape.Rounded(14, new(-134, -130), new(134, -130), new(96, -284), new(-96, -284)), Colors.Orange, new(0, -206)),
    ]);

    /// <summary>
    /// The fins are one piece that runs behind the hull, so one colour fills both sides and the
    /// number stands on the left fin, where the hull leaves it free.
    /// </summary>
    public static Painting Rocket { get; } = new("rocket",
    [
        new(Shape.Draw(static o => o.Move(-76, -150).Curve(-70, -230, 0, -296).Curve(70, -230, 76, -150).Close()), Colors.Orange, new(0, -226)),
        new(Shape.Draw(static o => o.Move(-96, -10).Curve(-210, -50, -206, -190).Line(206, -190).Curve(210, -50, 96, -10).Close()), Colors.Red, new(-163, -126)),
        new(Shape.Draw(static o => o.Move(-108, 110).Curve(-126, -60, -92, -160).Line(92, -160).Curve(126, -60, 108, 110).Close()), Color.Rgb(0xB9D4F5), new(0, -90)),
        new(Shape.Draw(static o => o.Move(-108, 110).Curve(-84, 230, 0, 292).Curve(84, 230, 108, 110).Close()), Colors.Purple, new(0, 170)),
        new(Shape.Circle(new(0, 34), 56), Colors.Blue, new(0, 32)),
    ]);

    /// <summary>
    /// The body comes last and covers x from -46 to 46 at its widest, over the inner ends of the
    /// wings at 20 on either side.
    /// </summary>
    public static Painting Butterfly { get; } = new("butterfly",
    [
        new(Wing(-1, 1), Colors.Orange, new(-160, 120)),
        new(Wing(1, 1), Colors.Yellow, new(160, 120)),
        new(Wing(-1, -1), Colors.Pink, new(-128, -116)),
        new(Wing(1, -1), Colors.Purple, new(128, -116)),
        new(Shape.Ellipse(new(-46, -190, 92, 360)), Colors.Brown, new(0, -40)),
    ], Details("butterfly face", static p =>
    {
        // The sign mirrors x, so feelers and eyes stay alike on both sides; a change here moves
        // both.
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 12, 166).Curve(side * 22, 230, side * 74, 252)), Colors.Ink, 9);
            p.Fill(Shape.Circle(new(side * 76, 254), 13), Colors.Ink);
            p.Fill(Shape.Circle(new(side * 16, 118), 8), Colors.Ink);
        }
        p.Stroke(Shape.Draw(static o => o.Move(-14, 92).Curve(0, 78, 14, 92)), Colors.Ink, 7);
    }));

    /// <summary>
    /// The scoops reach below the cone's upper edge at -20, so they must follow it. The upper scoop
    /// covers part of the lower two, whose numbers are therefore moved outwards.
    /// </summary>
    public static Painting IceCream { get; } = new("ice cream",
    [
        new(Shape.Rounded(16, new(-122, -20), new(122, -20), new(0, -292)), Colors.Wood, new(0, -112)),
        new(Shape.Circle(new(-76, 34), 92), Colors.Pink, new(-84, 30)),
        new(Shape.Circle(new(76, 34), 92), Color.Rgb(0x86DFC0), new(84, 30)),
        new(Shape.Circle(new(0, 138), 92), Colors.Yellow, new(0, 130)),
        new(Shape.Circle(new(0, 246), 50), Colors.Red, new(0, 244)),
    ]);

    /// <summary>
    /// The sea is behind the hull, which dips below the waves; its number stands at -248, under the
    /// hull's lowest edge at -196.
    /// </summary>
    public static Painting Boat { get; } = new("boat",
    [
        new(Shape.Draw(static o => o.Move(-286, -176).Curve(-200, -150, -140, -176).Curve(-70, -200, 0, -176).Curve(70, -150, 140, -176).Curve(200, -200, 286, -176).Line(286, -292).Line(-286, -292).Close()), Colors.Blue, new(0, -248)),
        new(Shape.Draw(static o => o.Move(-226, -66).Line(226, -66).Curve(206, -180, 130, -196).Line(-130, -196).Curve(-206, -180, -226, -66).Close()), Colors.Red, new(0, -130)),
        new(Shape.Rounded(12, new(14, -44), new(14, 286), new(212, -44)), Colors.Yellow, new(76, 40)),
        new(Shape.Rounded(12, new(-14, -44), new(-14, 220), new(-180, -44)), Colors.Green, new(-66, 24)),
        new(Shape.Circle(new(-212, 214), 62), Colors.Orange, new(-212, 212)),
    ]);

    /// <summary>
    /// The cabin ends at 30, just behind the top of the red body at about 36. The wheels cover the
    /// body's lower corners, leaving its number free between them.
    /// </summary>
    public static Painting Car { get; } = new("car",
    [
        new(Shape.Draw(static o => o.Move(-166, 30).Curve(-140, 168, -66, 172).Line(66, 172).Curve(136, 168, 176, 30).Close()), Colors.Blue, new(0, 100)),
        new(Shape.Draw(static o => o.Move(-286, -30).Curve(-286, 34, -236, 36).Line(226, 36).Curve(286, 30, 288, -40).Line(288, -116).Line(-286, -116).Close()), Colors.Red, new(0, -38)),
        new(Shape.Circle(new(-158, -122), 72), Colors.Purple, new(-158, -124)),
        new(Shape.Circle(new(158, -122), 72), Colors.Green, new(158, -124)),
        new(Shape.Circle(new(230, 226), 62), Colors.Yellow, new(230, 224)),
    ]);

    /// <summary>
    /// Must stay below the paintings: static initialisers run from top to bottom, and one that is
    /// declared later would still be null here.
    /// </summary>
    public static IReadOnlyList<Painting> All { get; } = [House, Fish, Flower, Rocket, Butterfly, IceCream, Boat, Car];

    private static Picture Details(string name, Action<Painter> draw) => Picture.Draw(name, Size, Size, draw);

    /// <summary>
    /// Joins the petals and a middle into a single shape, so that one touch of paint colours them
    /// all and no lines show between them.
    /// </summary>
    private static Shape Petals()
    {
        var petals = Shape.Circle(new(0, 104), 80);
        for (var i = 0; i < 6; i++)
        {
            // Sine gives x and cosine gives y, so the first petal points straight up, to (0, 216),
            // and the next follows clockwise at about (97, 160). Neighbours are 112 apart with a
            // radius of 76, so they overlap.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            petals = petals.Add(Shape.Circle(new(sin * 112, 104 + (cos * 112)), 76));
        }
        return petals;
    }

    /// <summary>
    /// A side of -1 mirrors the wing to the left: its first point goes from (20, 10) to (-20, 10).
    /// Any "up" that is not above zero gives the lower wing.
    /// </summary>
    private static Shape Wing(int side, int up) => up > 0
        ? Shape.Draw(o => o.Move(side * 20, 10).Curve(side * 30, 250, side * 230, 262).Curve(side * 318, 180, side * 250, 50).Curve(side * 170, -12, side * 20, 10).Close())
        : Shape.Draw(o => o.Move(side * 20, -20).Curve(side * 190, -30, side * 224, -110).Curve(side * 216, -240, side * 120, -236).Curve(side * 40, -214, side * 20, -20).Close());
}
