namespace Tovana.Stock;

/// <content>Places of stories.</content>
public static partial class Backdrops
{
    public static Backdrop DinosaurLand { get; } = new("dinosaur land", -345)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky();
            s.Cloud(-700, 400, 0.9f, 1);
            s.Cloud(140, 430, 0.8f, 2);
            s.Away(0.25f).Volcano(-330, -110, 1.02f);
            s.Away(0.45f).Mountain(420, -110, 760, 220, Palette.Sage);
            s.Away(0.4f).Hills(-60, 0, -80, -30, -20, -60);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(-140, -130, -160, -140, -130, -140);
            s.Away(0.1f).Palm(-720, -170, 1.1f);
            s.Palm(-900, -200, 1.45f);
            s.Pond(440, -206, 460);
            s.Palm(840, -200, 1.45f);
            s.Away(0.1f).Palm(990, -180, 1);
        },
        Near = static s =>
        {
            s.Hills(-258, -246, -264, -250, -258);
            s.Fern(-880, -320, 0.95f);
            s.Fern(890, -330, 1);
            s.Eggs(660, -330);
            s.Tufts(new(-1180, -510, 2360, 190), 20);
        },
    };

    public static Backdrop Castle { get; } = new("castle", -370)
    {
        Far = static s =>
        {
            s.Sky(sunX: 470);
            s.Cloud(-330, 400, 0.8f, 1);
            s.Cloud(90, 430, 0.6f, 2);
            s.Away(0.5f).Hills(60, 110, 40, 120, 70, 60);
            s.Away(0.35f).Tower(-300, -60, 130, 300, Palette.Mist, Palette.Plum);
            s.Away(0.35f).Tower(300, -60, 130, 300, Palette.Mist, Palette.Plum);
        },
        Middle = static s =>
        {
            s.Hills(-220, -220);
            s.CastleWall(-240, 290, Palette.Stone.Lighter(0.3f));
            s.Gate(0, -240, 300, 250, Palette.Stone);
            s.Tower(-800, -250, 270, 390, Palette.Mist, Palette.Coral);
            s.Tower(800, -250, 270, 390, Palette.Mist, Palette.Coral);
        },
        Near = static s =>
        {
            s.Hills(-262, -256, -262);
            s.Path(0, -256, 330, 0, -560, 1500);
            s.Bush(-560, -290, 0.9f);
            s.Bush(560, -290, 0.9f, 2);
            s.Flowers(new(-1160, -460, 330, 110), 6);
            s.Flowers(new(830, -460, 330, 110), 6, 3);
        },
    };

    public static Backdrop FairyLand { get; } = new("fairy land", -345, Season.Spring)
    {
        HasTwoSides = true,
        Far = static s =>
        {
            s.Sky(sunX: 640);
            s.Rainbow(-90, -190, 640);
            s.Cloud(-660, 330, 1.1f);
            s.Cloud(380, 420, 0.7f, 1);
            s.Away(0.5f).Hills(Palette.Lilac, -20, 50, -50, 40, 0, -20);
            var far = s.Away(0.4f);
            far.Tower(400, 0, 90, 190, Palette.Blush, Palette.Plum);
            far.Tower(500, 10, 120, 270, Palette.Blush, Palette.Plum);
            far.Tower(600, 0, 90, 160, Palette.Blush, Palette.Plum);
        },
        Middle = static s =>
        {
            s.Away(0.2f).Hills(Color.Rgb(0xB4E3C0), -130, -90, -160, -130, -80, -130);
            s.CandyTree(-940, -170, 1.15f, Palette.Rose);
            s.MushroomHouse(-680, -206, 1.05f, Palette.Coral);
            s.CandyTree(730, -180, 0.95f, Palette.Blue);
            s.CandyTree(920, -190, 1.25f, Palette.Honey);
        },
        Near = static s =>
        {
            s.Hills(-262, -250, -268, -252, -262);
            s.Mushroom(-1020, -330, 1.2f, Palette.Plum);
            s.Mushroom(-950, -350, 0.8f, Palette.Coral);
            s.Mushroom(900, -330, 1.3f, Palette.Coral);
            s.Flowers(new(-1160, -480, 500, 100), 9);
            s.Flowers(new(660, -480, 500, 100), 9, 4);
            s.Sparkles(new(-1150, -200, 2300, 600), 26);
        },
    };

    public static Backdrop Cave { get; } = new("cave", -370, isInside: true)
    {
        Far = static s => s.Cavern(Color.Rgb(0x7B6DBB)),
        Middle = static s =>
        {
            s.Stalactites(Color.Rgb(0x4F4585));
            s.Hills(Color.Rgb(0x8F82C8), -240, -262, -250, -264, -240);
            s.Rock(-900, -270, 300, 150, Color.Rgb(0x6A5DA8));
            s.Rock(900, -270, 330, 170, Color.Rgb(0x6A5DA8));
            s.Crystals(-650, -280, 1, Color.Rgb(0x7FE3E0));
            s.Crystals(640, -284, 0.9f, Color.Rgb(0xF6A6D8));
        },
        Near = static s =>
        {
            s.Hills(Color.Rgb(0xA598D8), -300, -312, -300);
            s.Pebbles(180, 22, Color.Rgb(0x8F82C8));
            s.Crystals(-860, -440, 0.7f, Color.Rgb(0xFFD98A));
        },
    };

    public static Backdrop InsideAComputer { get; } = new("inside a computer", -350, isInside: true)
    {
        Far = static s =>
        {
            s.CaseWall();
            var far = s.Away(0.35f);
            far.ChipHouse(-420, -252, 200, 250);
            far.ChipHouse(-160, -252, 150, 150);
            far.ChipHouse(330, -252, 190, 210);
            far.ChipHouse(560, -252, 130, 300);
        },
        Middle = static s =>
        {
            s.BoardGround();
            s.ChipHouse(-960, -268, 250, 400, Color.Rgb(0x46508F));
            s.Capacitor(-720, -276, 1.1f, Palette.Coral);
            s.Capacitor(-610, -284, 0.8f, Palette.Blue);
            s.Capacitor(740, -276, 1.15f, Palette.Honey);
            s.ChipHouse(970, -268, 260, 340, Color.Rgb(0x46508F));
        },
    };
}
