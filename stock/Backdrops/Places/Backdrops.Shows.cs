namespace Tovana.Stock;

/// <content>Where there is something to see and to play.</content>
public static partial class Backdrops
{
    public static Backdrop Stage { get; } = new("stage", -350, isInside: true)
    {
        Far = static s => s.Backcloth(),
        Middle = static s =>
        {
            s.Boards(-225, Palette.Wood);
            s.Spotlight(-520, -420, -370, Palette.Butter);
            s.Spotlight(520, 420, -370, Palette.Butter);
            s.Spotlight(0, 0, -370, Palette.Cream);
        },
        Front = static s => s.StageCurtains(),
    };

    /// <summary>Behind the stage, where actors dress and wait: nothing hangs into the picture from above.</summary>
    public static Backdrop Backstage { get; } = new("backstage", -370, isInside: true)
    {
        Far = static s =>
        {
            s.Wall(Palette.Teal, isPapered: false);
            s.Pattern(Shape.Star(5, 20, 9), Palette.Mint.WithAlpha(0.35f), 190);
            s.Floor(Palette.Wood, Palette.Oak);
            foreach (var x in new[] { -860, 860 })
                s.Framed(x, 170, 250, 330, Palette.Honey, static s => s.Fill(Shape.Star(5, 46, 22), Palette.Butter));
        },
        Middle = static s =>
        {
            s.ClothesRail(-760, -236, 440);
            s.Plant(-1050, -230, 0.9f, Palette.Brick);
            s.HatBoxes(720, -236);
            s.FloorLamp(1010, -236);
            s.Rug(0, -420, 1040, Palette.Brick);
        },
    };

    /// <summary>A lawn between two rows of people who watch.</summary>
    public static Backdrop SportsGround { get; } = new("sports ground", -360)
    {
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-420, 430, 0.8f);
            s.Cloud(250, 440, 0.7f, 1);
            s.Away(0.5f).Hills(-20, 40, -30, 50, 10, -20);
            for (var i = -1; i <= 1; i++)
                s.Away(0.12f).Grandstand(i * 740, -190, 690);
        },
        Middle = static s => s.Hills(-176, -174, -176),
        Near = static s =>
        {
            s.Bunting(500, Palette.Coral, Palette.Sun, Palette.Teal, Palette.Lilac, Palette.Orange);
            s.Box(-1200, -236, 2400, 10, 0, Palette.White.WithAlpha(0.8f));
            s.Box(-1200, -470, 2400, 12, 0, Palette.White.WithAlpha(0.8f));
        },
    };

    public static Backdrop AmusementPark { get; } = new("amusement park", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-160, 350, 0.8f, 1);
            s.Cloud(250, 300, 0.7f, 2);
            s.Away(0.5f).Hills(-60, 0, -70, 0, -50, -60);
            s.Away(0.15f).FerrisWheel(-530, -150, 230);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-160, -150, -165, -150, -160);
            for (var i = 0; i < 6; i++)
                s.Away(0.25f).Tree(-330 + (i * 130), -170, 0.4f + (i % 2 * 0.08f), i);
            s.BigTop(720, -210, 0.95f, Palette.Coral);
            s.Stall(-900, -216, Palette.Teal);
        },
        Near = static s =>
        {
            s.Fill(Land.Line(-250, -244, -250), Palette.Sand.Lighter(0.1f), Palette.Sand.Lighter(0.45f));
            s.Balloons(1060, -250);
            s.Bunting(535, Palette.Coral, Palette.Sun, Palette.Teal, Palette.Lilac, Palette.Orange);
            s.Pebbles(210, 24, Palette.Sand);
        },
    };

    public static Backdrop Playground { get; } = new("playground", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-360, 400, 0.9f);
            s.Cloud(240, 430, 0.7f, 1);
            s.Away(0.6f).Skyline(-80, Palette.Rose, 3);
            s.Away(0.4f).Hills(-40, 10, -40, 20, -30, -40);
        },
        Middle = static s =>
        {
            for (var i = 0; i < 8; i++)
                s.Away(0.25f).Tree(-1050 + (i * 300), -140, 0.62f, i);
            s.Hills(-180, -176, -180);
            s.Slide(-760, -214, 0.8f);
            s.Swing(700, -214, 1.05f);
        },
        Near = static s =>
        {
            s.Hills(Palette.Apricot.Lighter(0.2f), -262, -256, -262);
            s.Hills(-440, -430, -444, -432, -440);
            s.Sandbox(970, -370);
            s.Flowers(new(-1160, -530, 900, 60), 9);
            s.Flowers(new(400, -530, 750, 60), 8, 3);
        },
    };
}
