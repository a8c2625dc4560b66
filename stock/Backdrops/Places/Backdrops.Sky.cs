namespace Tovana.Stock;

/// <content>The sky and what is above it.</content>
public static partial class Backdrops
{
    /// <summary>High above the land; figures stand on a bank of clouds.</summary>
    public static Backdrop Sky { get; } = new("sky", -340)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky(horizon: -540);
            var far = s.Away(0.3f);
            far.Cloud(-880, 330, 0.8f, 1);
            far.Cloud(-250, 410, 0.6f, 2);
            far.Cloud(240, 250, 0.5f, 1);
            far.Cloud(1010, 120, 0.7f);
            s.Birds(-560, 230);
        },
        Middle = static s =>
        {
            s.Cloud(-760, 60, 1.5f, 2);
            s.Cloud(840, -30, 1.6f);
            s.CloudBank(-330, 0.55f, 1);
        },
        Near = static s => s.CloudBank(-420, 0.15f, 0),
    };

    public static Backdrop NightSky { get; } = new("night sky", -390, daytime: Daytime.Night)
    {
        Far = static s =>
        {
            s.Sky(horizon: -300, sunX: -620);
            s.Stars(120, -200, 300, moon: new(-620, Skies.MoonHeight));
            s.Cloud(760, 210, 1, 2);
            s.Cloud(-960, 60, 0.8f, 1);
            s.Away(0.4f).Hills(-250, -180, -270, -190, -240, -250);
        },
        Middle = static s =>
        {
            var far = s.Away(0.2f);
            far.Hills(-300, -330, -270, -320, -290, -300);
            far.House(770, -300, Palette.Butter, Palette.Brick, 0.42f);
            far.Fir(690, -306, 0.5f);
            far.Fir(860, -300, 0.62f);
            far.Fir(-1010, -310, 0.7f);
            far.Fir(-930, -318, 0.55f);
        },
        Near = static s =>
        {
            s.Hills(-356, -340, -362, -344, -356);
            s.Tufts(new(-1180, -520, 2360, 140), 20);
        },
    };

    /// <summary>Far out, where there are only stars: for planets, rockets and lines of one's own.</summary>
    public static Backdrop OpenSpace { get; } = new("open space", -350, daytime: Daytime.Night)
    {
        Far = static s =>
        {
            s.DarkSky(Color.Rgb(0x15123A), Color.Rgb(0x3A2F78), stars: 150);
            uint[] colors = [0x7A5BD0, 0x4C63C8, 0xA856A8];
            foreach (var (i, (x, y, radius)) in new[] { (-640f, 250f, 420f), (120, -60, 480), (720, -330, 400) }.Index())
                s.Halo(x, y, radius, Color.Rgb(colors[(i + s.Light.Character.Colors) % colors.Length], 0.2f));
        },
    };

    /// <summary>A moon somewhere, in a sky full of planets.</summary>
    public static Backdrop Space { get; } = OnMoon("space", static s =>
    {
        s.Planet(690, 250, 104, s.Cloth(Palette.Orange), Palette.Butter);
        s.Planet(1010, 440, 46 + ((int)s.Light.Character.View * 10), Palette.Teal);
        s.Planet(-1040, 60, 58, Palette.Rose);
        s.Planet(150, 430, 26, Palette.Lilac);
    });

    /// <summary>Our own moon, from which only the earth is seen as a ball.</summary>
    public static Backdrop Moon { get; } = OnMoon("moon");

    private static Backdrop OnMoon(string name, Action<Scenery>? planets = null) => new(name, -350, daytime: Daytime.Night)
    {
        Far = (static s =>
        {
            s.DarkSky(Color.Rgb(0x1A1646), Color.Rgb(0x4B3A8C));
            s.Earth(-620, 345, 110);
        }) + planets,
        Middle = static s =>
        {
            var dust = Color.Rgb(0x8379B8);
            s.MoonGround(dust, -230, -190, -250, -240, -200, -230);
            s.Crater(-860, -262, 170, dust);
            s.Crater(930, -250, 130, dust);
        },
        Near = static s =>
        {
            var dust = Color.Rgb(0xA39ACB);
            s.MoonGround(dust, -300, -286, -306, -290, -300);
            s.Crater(-820, -420, 260, dust);
            s.Crater(-560, -490, 110, dust);
            s.Crater(880, -400, 200, dust);
            s.Crater(640, -486, 130, dust);
        },
    };

    /// <summary>Inside a house high above the earth, where nothing falls down. Through its window one sees where we live.</summary>
    public static Backdrop SpaceStation { get; } = new("space station", -350, isInside: true)
    {
        Far = static s =>
        {
            s.HullWall();
            s.Porthole(-560, 190, 150, showsEarth: true);
            s.Porthole(560, 190, 150);
        },
        Middle = static s =>
        {
            s.HullFloor();
            s.Locker(-1090, -70, 230, 190, Palette.Coral);
            s.Locker(-1090, 140, 230, 190, Palette.Honey);
            s.Locker(860, -70, 230, 190, Palette.Teal);
            s.Monitor(975, 240, Color.Rgb(0x8CF0C0));
        },
    };

    /// <summary>Red ground under a pink sky: wide and flat enough to drive and to land on without a road.</summary>
    public static Backdrop Mars { get; } = new("mars", -350)
    {
        Far = static s =>
        {
            s.RedSky();
            s.Mesa(-800, -150, 520, 190);
            s.Mesa(-330, -160, 300, 110);
            s.Mesa(660, -150, 620, 230);
        },
        Middle = static s =>
        {
            s.Dunes(Color.Rgb(0xDE8457), -190, -150, -200, -170, -130, -190);
            s.Crater(-520, -226, 210, Color.Rgb(0xDE8457));
            s.Crater(430, -214, 170, Color.Rgb(0xDE8457));
        },
        Near = static s =>
        {
            s.Dunes(Color.Rgb(0xC9633F), -286, -274, -290, -280, -286);
            s.MarsStones();
        },
    };

    /// <summary>Pieces of land that hang in the sky.</summary>
    public static Backdrop FloatingIslands { get; } = new("floating islands", -250)
    {
        Far = static s =>
        {
            s.Sky(horizon: -540, sunX: 400);
            s.Cloud(-420, 400, 0.9f);
            s.Cloud(60, 300, 0.7f, 2);
            var far = s.Away(0.35f);
            far.FloatingIsland(-740, 130, 330);
            far.Tree(-780, 134, 0.5f);
            far.Tree(-690, 130, 0.36f, 2);
            far.FloatingIsland(760, 190, 360);
            far.House(765, 192, Palette.Cream, Palette.Coral, 0.46f);
        },
        Middle = static s =>
        {
            s.Cloud(-930, -330, 1.4f, 2);
            s.Cloud(950, -380, 1.5f);
        },
        Near = static s =>
        {
            s.FloatingIsland(0, -235, 1640);
            s.Ground(Shape.Ellipse(new(-820, -325, 1640, 180)));
            s.Bush(-690, -226, 0.9f);
            s.Tree(715, -222, 0.9f, 2);
            s.CloudBank(-545, 0.1f, 1);
        },
    };
}
