namespace Tovana.Stock;

/// <content>Rooms in which one lives.</content>
public static partial class Backdrops
{
    public static Backdrop Room { get; } = new("room", -345, isInside: true)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Wall(Palette.Peach);
            s.Stripes(Palette.White);
            s.Floor(Palette.Clay, Palette.Cream);
            s.Window(-560, 170, 340, 330);
            s.Curtains(-560, 170, 340, 330, Palette.Coral);
            s.Sunbeam(-560, 300);
            s.Framed(520, 300, 190, 150, Palette.Wood, static s =>
            {
                s.Fill(Shape.Box(new(-100, -60, 200, 120)), Palette.Sky);
                s.Circle(34, 22, 13, Palette.Sun);
                s.Oval(-30, -52, 130, 76, Palette.Grass);
                s.Oval(40, -58, 120, 60, Palette.Leaf);
            });
            s.Framed(690, 260, 120, 150, Palette.Teal, static s =>
            {
                s.Box(-3, -44, 6, 50, 3, Palette.Moss);
                s.Circle(0, 18, 24, Palette.Rose);
                s.Circle(0, 18, 9, Palette.Sun);
            });
        },
        Middle = static s =>
        {
            s.Plant(-850, -225, 1.1f, Palette.Honey);
            s.FloorLamp(868, -222);
            s.Sofa(570, -250, Palette.Teal);
            s.Rug(0, -400, 1180, Palette.Honey);
        },
    };

    /// <summary>A room to sleep in, with a free wall for a bed. Through its window one sees whether it is night.</summary>
    public static Backdrop Bedroom { get; } = new("bedroom", -345, isInside: true)
    {
        Far = static s =>
        {
            s.Wall(Palette.Lilac.Lighter(0.45f));
            s.Pattern(Shape.Star(5, 13, 7), Palette.White.WithAlpha(0.7f), 130);
            s.Floor(Palette.Oak, Palette.Cream);
            s.Window(-430, 190, 360, 330);
            s.Curtains(-430, 190, 360, 330, Palette.Teal);
            s.Sunbeam(-430, 320);
            s.Shelf(520, 250, 360);
            s.Books(410, 262, 6);
        },
        Middle = static s =>
        {
            s.Rug(0, -410, 1060, Palette.Rose);
            s.Cupboard(new(770, -235, 210, 170), 1, 2, Palette.Honey, Palette.Cream);
            s.Plant(-840, -225, 1, Palette.Lilac);
        },
    };

    /// <summary>A room in which nothing draws the eye: a long shelf above the heads, and a floor, wait for whatever a lecture puts there.</summary>
    public static Backdrop EmptyRoom { get; } = new("empty room", -345, isInside: true)
    {
        Places = { [Place.Shelf] = new(-700, 232, 1400, 180) },
        Far = static s =>
        {
            s.Wall(Palette.Mint);
            s.Stripes(Palette.White);
            s.Floor(Palette.Oak, Palette.Cream);
            s.Shelf(0, 232, 1440);
        },
        Middle = static s => s.Rug(0, -420, 1300, Palette.Sky),
    };

    public static Backdrop Kitchen { get; } = new("kitchen", -345, isInside: true)
    {
        Places = { [Place.Table] = new(-330, -32, 660, 190), [Place.Shelf] = new(-250, 215, 500, 220) },
        Far = static s =>
        {
            s.Wall(Palette.Mint);
            s.Tiles(new(-1200, -60, 2400, 180), Palette.Cream);
            s.Floor(Palette.Sand, Palette.Cream);
            s.Window(-500, 270, 320, 290);
            s.Shelf(0, 215, 560);
            s.HangingLamp(330, 440, Palette.Coral);
            s.Cupboard(new(780, 200, 440, 240), 3, 1, Palette.Sage, Palette.Cream);
            s.Cupboard(new(-1220, 200, 500, 240), 3, 1, Palette.Sage, Palette.Cream);
        },
        Middle = static s =>
        {
            s.Cupboard(new(-1230, -215, 2460, 175), 16, 1, Palette.Teal, Palette.Cream);
            s.Sunbeam(-500, 280);
            s.Stove(560, -215);
            s.Fridge(-820, -222, Palette.Rose);
            s.Pot(520, -18, Palette.Coral);
            s.Jars(740, -30, 4);
        },
    };

    public static Backdrop ToyRoom { get; } = new("toy room", -345, isInside: true)
    {
        HasTwoSides = true,
        Places = { [Place.Shelf] = new(-330, -22, 660, 190) },
        Far = static s =>
        {
            s.Wall(Palette.Sky.Lighter(0.35f));
            s.Pattern(Shape.Star(5, 15, 8), Palette.White.WithAlpha(0.65f), 150);
            s.Floor(Palette.Wood.Lighter(0.2f), Palette.White);
            s.Window(-560, 210, 330, 300);
            s.Curtains(-560, 210, 330, 300, Palette.Honey);
            s.Bunting(520, Palette.Coral, Palette.Sun, Palette.Teal, Palette.Lilac, Palette.Orange);
            s.Shelf(480, 250, 380);
            // No toy stands here: children count those that a lecture brings.
            s.TableLamp(400, 262, Palette.Sun);
            s.Books(510, 262, 5, 2);
        },
        Middle = static s =>
        {
            s.Sunbeam(-560, 290);
            s.Cubbies(0, -222, 4, Palette.Cream);
            s.Tent(750, -235, Palette.Cream, Palette.Coral);
            s.Blocks(-800, -240);
            s.Rug(0, -405, 1240, Palette.Teal);
        },
    };

    public static Backdrop Bathroom { get; } = new("bathroom", -370, isInside: true)
    {
        Places = { [Place.Shelf] = new(-250, 150, 500, 260) },
        Far = static s =>
        {
            s.Wall(Palette.Ice);
            s.Pattern(Shape.Circle(13), Palette.White.WithAlpha(0.5f), 150, 60);
            s.Tiles(new(-1200, -215, 2400, 300), Palette.Sky.Lighter(0.4f), 75);
            s.Box(-1200, 80, 2400, 16, 0, Palette.White);
            s.Tiled(Palette.Sage.Lighter(0.3f));
            s.Shelf(0, 150, 560);
            s.Towels(-480, 260);
        },
        Middle = static s =>
        {
            s.Bathtub(-690, -236);
            s.Basin(520, -236);
            s.WashingMachine(810, -236);
            s.Rug(0, -420, 900, Palette.Coral);
        },
    };

    /// <summary>A bathroom with a shower at the left, and room for a door at the right.</summary>
    public static Backdrop ShowerRoom { get; } = new("shower room", -370, isInside: true)
    {
        Places = { [Place.Shelf] = new(-400, 150, 480, 260) },
        Far = static s =>
        {
            s.Wall(Palette.Ice);
            s.Pattern(Shape.Circle(13), Palette.White.WithAlpha(0.5f), 150, 60);
            s.Tiles(new(-1200, -215, 2400, 300), Palette.Sage.Lighter(0.45f), 75);
            s.Box(-1200, 80, 2400, 16, 0, Palette.White);
            s.Tiled(Palette.Sky.Lighter(0.3f));
            s.Shelf(-160, 150, 540);
        },
        Middle = static s =>
        {
            s.Basin(-890, -236);
            s.Shower(-590, -236);
            s.WashingMachine(-160, -236);
            s.Plant(920, -236);
            s.Rug(270, -420, 620, Palette.Sun);
        },
    };

    public static Backdrop DressingRoom { get; } = new("dressing room", -370, isInside: true)
    {
        Places = { [Place.Shelf] = new(370, 190, 400, 200) },
        Far = static s =>
        {
            s.Wall(Palette.Blush);
            s.Stripes(Palette.White);
            s.Floor(Palette.Clay.Lighter(0.1f), Palette.White);
            s.LongMirror(0, -190, 380, 590);
            s.Shelf(570, 190, 460);
        },
        Middle = static s =>
        {
            s.ClothesRail(-640, -236, 540);
            s.Plant(-1060, -230, 1.1f, Palette.Lilac);
            s.Cupboard(new(370, -230, 340, 200), 2, 2, Palette.Lilac, Palette.Cream);
            s.HatBoxes(860, -236);
            s.Rug(0, -420, 1000, Palette.Rose);
        },
    };

    /// <summary>A child's own room, with free walls on both sides of the window for whatever furniture a lecture brings.</summary>
    public static Backdrop Nursery { get; } = new("nursery", -345, isInside: true)
    {
        Far = static s =>
        {
            s.Wall(Palette.Butter);
            s.Pattern(Shape.Circle(11), Palette.White.WithAlpha(0.7f), 120);
            s.Floor(Palette.Wood, Palette.White);
            s.Window(55, 200, 340, 290);
            s.Curtains(55, 200, 340, 290, Palette.Coral);
            s.Framed(-450, 220, 210, 160, Palette.Teal, static s =>
            {
                s.Fill(Shape.Box(new(-105, -60, 210, 120)), Palette.Sky);
                s.Circle(44, 26, 15, Palette.Sun);
                s.Oval(-40, -58, 150, 80, Palette.Grass);
                s.Oval(50, -62, 130, 64, Palette.Leaf);
            });
            s.Framed(480, 220, 150, 170, Palette.Lilac, static s => s.Fill(Shape.Star(5, 52, 25), Palette.Sun));
        },
        Middle = static s => s.Rug(0, -425, 1380, Palette.Mint),
    };
}
