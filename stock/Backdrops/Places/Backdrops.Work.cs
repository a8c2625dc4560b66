namespace Tovana.Stock;

/// <content>Where people work, buy and eat.</content>
public static partial class Backdrops
{
    public static Backdrop ConveyorHall { get; } = new("conveyor hall", -400, isInside: true)
    {
        Places = { [Place.Table] = new(-700, -90, 1400, 360) },
        Far = static s =>
        {
            s.Wall(Palette.Mist, -260, isPapered: false);
            for (var i = 0; i < 6; i++)
                s.HallWindow(-1130 + (i * 400), 170, 260, 250);
            s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, -540, 1200, -260))), Palette.Stone.Darker(0.04f), Palette.Stone.Lighter(0.3f));
            s.Box(-1200, -262, 2400, 12, 0, Palette.Slate.WithAlpha(0.4f));
            s.Pipes(470);
        },
        Middle = static s =>
        {
            s.Conveyor(-90);
            s.Machine(-860, -300, s.Cloth(Palette.Teal));
            s.Machine(860, -300, s.Cloth(Palette.Coral));
        },
        Near = static s => s.WarningLine(-470),
    };

    public static Backdrop Shop { get; } = new("shop", -400, isInside: true)
    {
        Places = { [Place.Table] = new(-330, -90, 660, 300) },
        Far = static s =>
        {
            s.Wall(Palette.Butter);
            s.Tiled(Palette.Mist);
            s.Goods(-830, -215, 560, 4);
            s.Goods(830, -215, 560, 4, 4);
            s.Awning(0, 400, 1020, Palette.Coral);
        },
        Middle = static s =>
        {
            s.Counter(new(-520, -300, 1040, 210), Palette.Teal);
            s.Till(420, -90);
        },
    };

    public static Backdrop Cafe { get; } = new("cafe", -400, isInside: true)
    {
        Places = { [Place.Table] = new(-250, -170, 500, 300) },
        Far = static s =>
        {
            s.CafeWalls();
            s.Window(-560, 190, 420, 320);
            s.MenuBoard(620, 280, 330, 220);
            s.HangingLamp(-190, 400, Palette.Teal);
            s.HangingLamp(190, 400, Palette.Teal);
        },
        Middle = static s =>
        {
            s.Sunbeam(-560, 380);
            s.CakeCase(740, -224, 620);
            s.Plant(-980, -230, 1.15f, Palette.Teal);
        },
        Near = static s =>
        {
            s.Chair(-390, -360, Palette.Coral);
            s.Chair(390, -360, Palette.Coral, true);
            s.RoundTable(0, -170, 620, 200, Palette.Cream);
        },
    };

    /// <summary>The other half of the café, to lie beside it: a long counter, on which machines and cakes can stand.</summary>
    public static Backdrop CafeCounter { get; } = new("cafe counter", -400, isInside: true)
    {
        Places = { [Place.Table] = new(-720, -40, 1320, 300) },
        Far = static s =>
        {
            s.CafeWalls();
            s.MenuBoard(430, 300, 330, 200);
            s.Shelf(-470, 330, 300);
            s.Jars(-590, 330, 3);
            s.Window(-940, 200, 320, 300);
        },
        Middle = static s =>
        {
            s.Sunbeam(-920, 290);
            s.Counter(new(-740, -290, 1360, 250), Palette.Teal);
            s.Plant(-840, -230, 1.15f, Palette.Coral);
        },
    };

    private static void CafeWalls(this Scenery s)
    {
        s.Wall(Palette.Apricot.Lighter(0.3f));
        s.Stripes(Palette.White);
        s.Floor(Palette.Wood, Palette.Cream);
    }
}
