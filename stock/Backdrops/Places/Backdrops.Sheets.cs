namespace Tovana.Stock;

/// <content>Sheets, screens and boards on which something is shown.</content>
public static partial class Backdrops
{
    /// <summary>A telephone so near that its messages fill the picture.</summary>
    public static Backdrop Phone { get; } = new("phone", -350, isInside: true)
    {
        Places = { [Place.Board] = new(-600, -350, 1200, 660) },
        Far = static s =>
        {
            s.Fill(Shape.Box(Skies.All), Palette.Apricot, Palette.Peach);
            s.Pattern(Shape.Circle(15), Palette.White.WithAlpha(0.3f), 150, -640);
        },
        Middle = static s => s.Telephone(new(-660, -470, 1320, 920)),
    };

    /// <summary>A table seen from above, with nothing on it but a cloth along its edges.</summary>
    public static Backdrop Table { get; } = new("table", -400, isInside: true)
    {
        Places = { [Place.Board] = new(-1200, -540, 2400, 1080) },
        Far = static s => s.DeskTop(Palette.Wood.Lighter(0.3f)),
        Middle = static s => s.Runners(Palette.Teal),
    };

    /// <summary>A desk seen from above, with a sketchbook in its middle.</summary>
    public static Backdrop Desk { get; } = new("desk", -400, isInside: true)
    {
        Places = { [Place.Board] = new(-560, -420, 1120, 800) },
        Far = static s => s.DeskTop(Palette.Wood.Lighter(0.3f)),
        Middle = static s =>
        {
            s.Sketchbook(new(-600, -450, 1200, 890));
            s.Crayon(-800, 300, 72, Palette.Coral);
            s.Crayon(-890, 60, 96, Palette.Sun);
            s.Crayon(-780, -140, 80, Palette.Blue);
            s.Eraser(-850, -400, 24);
            s.PaintBox(800, 105, -8);
            s.Crayon(800, -260, 118, Palette.Leaf);
        },
    };

    /// <summary>The same with nothing beside it: there one paints with the finger, in a color that is given.</summary>
    public static Backdrop ClearDesk { get; } = new("clear desk", -400, isInside: true)
    {
        Places = { [Place.Board] = new(-560, -420, 1120, 800) },
        Far = static s => s.DeskTop(Palette.Wood.Lighter(0.3f)),
        Middle = static s => s.Sketchbook(new(-600, -450, 1200, 890)),
    };

    /// <summary>A desk from above with a large page to paint on, and room for crayons below it.</summary>
    public static Backdrop PaintingDesk { get; } = new("painting desk", -400, isInside: true)
    {
        Places = { [Place.Board] = new(-600, -290, 1200, 730) },
        Far = static s => s.DeskTop(Palette.Wood.Lighter(0.3f)),
        Middle = static s => s.Sketchbook(new(-620, -310, 1240, 770)),
    };

    /// <summary>The same desk with a square page, for what becomes a pattern.</summary>
    public static Backdrop PatternDesk { get; } = new("pattern desk", -400, isInside: true)
    {
        Places = { [Place.Board] = new(-365, -290, 730, 730) },
        Far = static s => s.DeskTop(Palette.Wood.Lighter(0.3f)),
        Middle = static s => s.Sketchbook(new(-385, -310, 770, 770)),
    };

    /// <summary>A village from above, with ways between its houses.</summary>
    public static Backdrop VillageMap { get; } = new("village map", -300)
    {
        Places = { [Place.Board] = new(-650, -450, 1300, 900) },
        Far = static s => s.MapLand(),
        Middle = static s => s.MapHouses(),
    };

    public static Backdrop Classroom { get; } = new("classroom", -370, isInside: true)
    {
        Places = { [Place.Board] = new(-410, 20, 820, 360) },
        Far = static s =>
        {
            s.Wall(Palette.Butter.Lighter(0.2f));
            s.Floor(Palette.Wood.Lighter(0.12f), Palette.White);
            s.Blackboard(new(-450, -20, 900, 440));
            s.Window(-700, 190, 330, 320);
            s.Framed(700, 390, 150, 110, Palette.Wood, static s => s.Fill(Shape.Star(5, 36, 17), Palette.Sun));
            s.Shelf(760, 130, 400);
            s.Books(600, 130, 6);
            s.Globe(860, 130);
        },
        Middle = static s =>
        {
            s.Sunbeam(-700, 290);
            s.Plant(-880, -230, 1, Palette.Coral);
            s.Cupboard(new(590, -230, 560, 200), 4, 1, Palette.Teal, Palette.Cream);
        },
    };
}
