namespace Tovana.Stock;

/// <content>Meadows, fields and farms.</content>
public static partial class Backdrops
{
    public static Backdrop Meadow { get; } = new("meadow", -300)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-640, 340, 1.25f);
            s.Cloud(260, 350, 0.65f, 1);
            s.Cloud(1010, 250, 0.9f, 2);
            s.Away(0.55f).Hills(-70, 30, -40, 50, -20, -70);
        },
        Middle = Meadows.Land,
        Near = static s =>
        {
            s.Hills(-250, -236, -250, -240, -250);
            s.Tufts(new(-1180, -500, 2360, 220), 26);
            s.Flowers(new(-1160, -420, 420, 130), 9);
            s.Flowers(new(640, -430, 500, 130), 9, 5);
        },
        Front = static s =>
        {
            s.Leaves(-900, -560, 0.8f);
            s.Leaves(910, -560, 0.8f, true);
        },
    };

    public static Backdrop FarmYard { get; } = new("farm yard", -320)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-330, 400, 1.1f);
            s.Cloud(240, 330, 0.75f, 1);
            s.Cloud(1020, 380, 0.8f, 2);
            s.Away(0.5f).Hills(-40, 40, -30, 60, 0, -40);
            s.Away(0.35f).Field(-60, -140, -1200, 1200, Palette.Straw);
        },
        Middle = static s =>
        {
            s.Away(0.15f).Hills(-150, -130, -165, -150, -130, -150);
            s.Silo(-880, -170);
            s.Barn(-620, -178);
            s.Tree(880, -170, 1.15f);
            s.HayBales(600, -180);
            s.Fence(-236, Palette.Cream, -1200, -840);
            s.Fence(-236, Palette.Cream, -480, 1200);
        },
        Near = static s =>
        {
            s.Hills(-232, -226, -236, -228, -232);
            s.Tufts(new(-1180, -500, 2360, 220), 22);
            s.Path(-620, -226, 120, -60, -560, 1200);
            s.Flowers(new(720, -400, 440, 100), 7);
        },
    };

    /// <summary>In the barn of the farm yard, where the animals sleep. Two posts stand before its wall, and straw lies on the floor.</summary>
    public static Backdrop InsideTheBarn { get; } = new("inside the barn", -345, isInside: true)
    {
        Far = static s =>
        {
            s.BarnWall(Palette.Wood);
            s.BarnWindow(-480, 170);
            s.BarnWindow(480, 170);
            s.StrawFloor();
            s.Sunbeam(-480, 230);
            s.Sunbeam(480, 230);
        },
        Middle = static s => s.Hayloft(300, -240, 250, 930),
    };

    public static Backdrop SnowField { get; } = new("snow field", -320, Season.Winter)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            // The only gap through which one sees it set.
            s.Sky(sunX: 205);
            s.Cloud(-560, 380, 1.1f);
            s.Cloud(500, 440, 0.8f, 2);
            s.Away(0.35f).Mountain(-760, -120, 900, 360, Palette.Blue.Lighter(0.35f));
            s.Away(0.45f).Mountain(-180, -120, 760, 270, Palette.Blue.Lighter(0.35f));
            s.Away(0.35f).Mountain(700, -120, 980, 330, Palette.Blue.Lighter(0.35f));
            s.Away(0.2f).Hills(-70, -40, -90, -50, -80, -70);
        },
        Middle = static s =>
        {
            var far = s.Away(0.3f);
            foreach (var (x, size) in new[] { (-1080f, 0.5f), (-1010, 0.62f), (-420, 0.42f), (-360, 0.5f), (420, 0.46f), (1000, 0.6f), (1090, 0.48f) })
                far.Fir(x, -110, size);
            s.Hills(-190, -150, -215, -200, -150, -190);
            s.Fir(-830, -180, 1.3f);
            s.Fir(-660, -200, 0.9f);
            s.Fir(740, -180, 1.15f);
            s.Fir(870, -170, 0.85f);
        },
        Near = static s =>
        {
            s.Hills(-256, -236, -262, -250, -240, -256);
            s.SnowDrifts();
        },
    };

    /// <summary>The land around the South Pole, where no tree grows.</summary>
    public static Backdrop PolarLand { get; } = new("polar land", -320, Season.Winter)
    {
        HasTwoSides = true,
        Far = SnowField.Far,
        Middle = static s =>
        {
            s.Away(0.2f).Iceberg(-900, -130, 0.6f);
            s.Away(0.25f).Iceberg(420, -120, 0.4f, true);
            s.Hills(-190, -150, -215, -200, -150, -190);
            s.Iceberg(-720, -196, 0.42f, true);
            s.Iceberg(850, -180, 0.55f);
        },
        Near = SnowField.Near,
    };

    public static Backdrop CropField { get; } = new("crop field", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-520, 390, 1.1f);
            s.Cloud(180, 420, 0.7f, 1);
            s.Away(0.5f).Hills(-50, 30, -40, 40, -10, -50);
            s.Away(0.3f).Windmill(-800, -40, 0.9f);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-80, -70, -100, -90, -70, -80);
            s.Away(0.1f).Wheat(-190);
            s.Scarecrow(740, -232, 1.05f);
        },
        Near = static s => s.Furrows(-226),
    };

    /// <summary>The same fields with nobody in them, for those who bring their own scarecrow.</summary>
    public static Backdrop Cornfield { get; } = new("cornfield", -345)
    {
        HasTwoSides = true,
        Far = CropField.Far,
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-80, -70, -100, -90, -70, -80);
            s.Away(0.1f).Wheat(-190);
        },
        Near = CropField.Near,
    };

    /// <summary>Wide land without a single tree, for those who plant their own.</summary>
    public static Backdrop Pasture { get; } = new("pasture", -330)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-700, 400, 1.1f);
            s.Cloud(260, 400, 0.65f, 2);
            s.Cloud(960, 330, 0.8f, 1);
            s.Away(0.55f).Hills(-40, 50, -10, 70, 0, -40);
            s.Away(0.35f).Hills(-110, -60, -120, -80, -60, -110);
            s.Away(0.3f).Barn(-560, -92, 0.42f);
            s.Away(0.3f).Silo(-690, -92, 0.36f);
        },
        Middle = static s =>
        {
            s.Away(0.12f).Hills(-160, -140, -170, -150, -140, -160);
            s.HayBales(1000, -186);
            s.Fence(-226, Palette.Cream);
        },
        Near = static s =>
        {
            s.Hills(-222, -214, -226, -216, -222);
            s.Tufts(new(-1180, -500, 2360, 230), 26);
            s.Flowers(new(-1140, -440, 420, 110), 7);
            s.Flowers(new(420, -460, 420, 110), 7, 4);
        },
    };

    /// <summary>A hill with a wide view, whose grass reaches high up: for those who need the lower part of the screen for something else.</summary>
    public static Backdrop HillTop { get; } = new("hill top", -150, Season.Spring)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-160, 390, 1.05f);
            s.Cloud(250, 300, 0.7f, 1);
            s.Cloud(1040, 400, 0.9f, 2);
            s.Away(0.55f).Hills(40, 110, 30, 120, 60, 40);
            s.Away(0.4f).Field(20, -60, -1200, 1200, Palette.Grass);
            s.Away(0.38f).Windmill(190, 30, 0.62f);
        },
        Middle = static s =>
        {
            s.Away(0.3f).Hills(-30, -60, -20, -66, -36, -30);
            var far = s.Away(0.25f);
            far.Tree(-120, -50, 0.4f, 1);
            far.Tree(-60, -56, 0.5f);
            far.Tree(1110, -40, 0.6f, 2);
            s.Tree(-860, -110, 1.15f);
            s.Tree(880, -108, 1.05f, 2);
            s.Fence(-120, Palette.Cream);
        },
        Near = static s =>
        {
            s.Hills(-112, -106, -116, -108, -112);
            s.Tufts(new(-1180, -500, 2360, 360), 34);
            s.Flowers(new(-1160, -440, 1000, 210), 14);
            s.Flowers(new(160, -440, 1000, 210), 14, 5);
        },
    };

    /// <summary>Apples are ripe here.</summary>
    public static Backdrop Orchard { get; } = OrchardOf("orchard", Palette.Brick);

    public static Backdrop PersimmonOrchard { get; } = OrchardOf("orchard of persimmons", Palette.Orange);

    private static Backdrop OrchardOf(string name, Color fruit) => new(name, -330)
    {
        HasTwoSides = true,
        Far = s =>
        {
            s.Sky();
            s.Cloud(-420, 420, 0.9f);
            s.Cloud(200, 440, 0.7f, 2);
            s.Away(0.5f).Hills(-20, 50, -20, 60, 10, -20);
            s.Away(0.3f).Hills(-100, -80, -110, -90, -100);
            for (var i = 0; i < 9; i++)
                s.Away(0.35f).FruitTree(-1060 + (i * 265), -110, 0.55f, fruit);
        },
        Middle = s =>
        {
            s.Hills(-190, -180, -200, -180, -190);
            s.FruitTree(-880, -200, 1.4f, fruit);
            s.FruitTree(-520, -190, 1f, fruit);
            s.FruitTree(600, -190, 1.1f, fruit);
            s.FruitTree(930, -200, 1.4f, fruit);
            s.Ladder(-770, -220, 330);
        },
        Near = s =>
        {
            s.Hills(-262, -250, -268, -252, -262);
            s.Tufts(new(-1180, -510, 2360, 210), 24);
            s.Crate(-700, -330, fruit);
            s.Crate(780, -320, fruit);
        },
    };
}
