namespace Tovana.Stock;

/// <content>Where things drive.</content>
public static partial class Backdrops
{
    /// <summary>A road through the country, for all that drives.</summary>
    public static Backdrop Road { get; } = new("road", -360)
    {
        HasTwoSides = true,
        Places = { [Place.Road] = new(-700, -360, 1400, 400) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-560, 390, 1.1f);
            s.Cloud(90, 430, 0.75f, 1);
            s.Cloud(1000, 330, 0.8f, 2);
            s.Away(0.55f).Mountain(-500, -90, 900, 260, Palette.Teal);
            s.Away(0.6f).Mountain(260, -90, 1000, 210, Palette.Teal);
            s.Away(0.45f).Hills(-50, 20, -50, 40, -10, -50);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-130, -90, -140, -120, -90, -130);
            var far = s.Away(0.15f);
            far.Tree(-920, -130, 0.75f, 1);
            far.Tree(-810, -136, 0.9f);
            far.House(-580, -140, Palette.Cream, Palette.Coral, 0.5f);
            far.Tree(740, -130, 0.85f, 2);
            far.Fir(860, -130, 0.8f);
            s.Hills(-200, -196, -200);
        },
        Near = static s =>
        {
            s.Guardrail(-226);
            s.Road(-226, -446);
            s.Box(-1200, -236, 2400, 8, 0, Palette.Cream.WithAlpha(0.8f));
            s.Box(-1200, -436, 2400, 8, 0, Palette.Cream.WithAlpha(0.8f));
            s.Hills(-452, -448, -452);
            s.Flowers(new(-1160, -524, 500, 40), 6);
            s.Flowers(new(600, -524, 500, 40), 6, 3);
        },
    };

    public static Backdrop RaceTrack { get; } = new("race track", -370)
    {
        Places = { [Place.Road] = new(-700, -370, 1400, 400) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-260, 420, 0.9f);
            s.Cloud(240, 390, 0.7f, 1);
            s.Away(0.5f).Hills(-20, 40, -30, 50, 10, -20);
            s.Away(0.2f).Grandstand(-800, -190, 640);
            s.Away(0.2f).Grandstand(820, -190, 600);
        },
        Middle = static s =>
        {
            s.Hills(-176, -172, -176);
            for (var i = 0; i < 5; i++)
                s.Away(0.1f).Bush(-320 + (i * 170), -196, 0.6f, i % 2 * 2);
        },
        Near = static s =>
        {
            s.Road(-220, -470, isMarked: false);
            s.Kerb(-222);
            for (var lane = 0; lane < 2; lane++)
                for (var x = -1180; x < 1200; x += 200)
                    s.Box(x, -300 - (lane * 84), 100, 8, 4, Palette.Cream.WithAlpha(0.55f));
            s.Kerb(-476);
            s.Fill(Shape.Box(new(-1200, -540, 2400, 60)), s.Light.Land);
        },
        Verge = static s =>
        {
            s.Fill(Shape.Box(new(-1200, -310, 2400, 112)), s.Light.Land);
            s.Kerb(-308);
        },
    };

    public static Backdrop RailwayStation { get; } = new("railway station", -370)
    {
        Places = { [Place.Road] = new(-700, -226, 1400, 420) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-730, 350, 0.9f, 2);
            s.Cloud(240, 290, 0.7f, 1);
            s.Away(0.6f).Skyline(-90, Palette.Plum, 8);
            s.Away(0.4f).Hills(-70, -40, -80, -30, -60, -70);
            for (var i = 0; i < 5; i++)
                s.Away(0.3f).Tree(-800 + (i * 400), -150, 0.55f, i);
        },
        Middle = static s =>
        {
            s.Hills(-150, -146, -150);
            s.Fence(-176, Palette.Cream);
            s.Rails(-226);
        },
        Near = static s =>
        {
            s.Platform(-272);
            s.StationHouse(-780, -336);
            s.Bench(790, -346, 0.95f);
            s.PlatformRoof(474);
        },
    };

    public static Backdrop CarPark { get; } = new("car park", -400)
    {
        Places = { [Place.Road] = new(-660, -400, 1320, 300) },
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-800, 400, 1, 2);
            s.Cloud(250, 430, 0.7f, 1);
            s.Away(0.55f).Skyline(-60, Palette.Ocean, 14);
            s.Away(0.35f).Hills(-60, -30, -70, -40, -60);
        },
        Middle = static s =>
        {
            for (var i = 0; i < 6; i++)
                s.Away(0.15f).Tree(-1000 + (i * 400), -170, 0.8f, i);
            for (var i = 0; i <= 12; i++)
                s.Bush(-1200 + (i * 200), -220, 1, i % 2 * 2);
            s.Sign(-790, -226, 240, Palette.Ocean, Traffic.ParkingSign);
        },
        Near = static s =>
        {
            s.Road(-222, -540, isMarked: false);
            s.Box(-1200, -232, 2400, 16, 0, Palette.Cream.Darker(0.08f));
            s.Bays(-250, -470, 264);
        },
    };
}
