namespace Tovana.Contents.Math.MN452;

/// <summary>A meadow two screens wide, with nine bugs of nine kinds. Other lectures count others on it.</summary>
public class MN452Scene : Lecture
{
    private const float Width = 2100, BugSize = 175, SmallestSide = 96, Grass = -330;

    /// <summary>They are in the air; all others sit on plants.</summary>
    private static readonly string[] s_fliers = ["bee", "butterfly", "dragonfly", "firefly"];

    /// <summary>They sit low.</summary>
    private static readonly string[] s_walkers = ["ant", "beetle", "rose beetle", "red ant", "stag beetle", "grasshopper", "mantis"];

    private static readonly string[] s_numbers =
    [
        MN452_SoundKey.kr_m_na_01_02, MN452_SoundKey.kr_m_na_02_02, MN452_SoundKey.kr_m_na_03_02, MN452_SoundKey.kr_m_na_04_02, MN452_SoundKey.kr_m_na_05_02,
        MN452_SoundKey.kr_m_na_06_02, MN452_SoundKey.kr_m_na_07_02, MN452_SoundKey.kr_m_na_08_02, MN452_SoundKey.kr_m_na_09_02,
    ];

    protected virtual BugHunt Hunt => new(9, 1, s_numbers);

    protected virtual Backdrop Where => Backdrops.Meadow;

    protected override void Build()
    {
        var scene = new LectureScene<MN452_Main, ShareData, StageBase>(Code);
        scene.Stage<MN452_Stage>(stage =>
        {
            (stage.main, stage.hunt) = (scene.Entry, Hunt);
            // No bush passes before the jar.
            Where.AllBehind.AddTo(stage.Node).Follow();
            var ground = new Node("meadow", stage.Node) { LocalPosition = new(Width / 2, 0, 5) };
            ground.Area(new(Width + 2600, 1080));
            stage.scroller = ground.Add<BackgroundDrag>(drag => (drag.minPositionX, drag.maxPositionX) = (0, Width));
            // Nobody carries what stings. Where that leaves too few kinds, some come twice.
            var kinds = Animals.Bugs.Except(["bee", "bumblebee"]).ToArray();
            stage.bugs = [.. kinds.Concat(kinds).Take(Hunt.Bugs).Select((bug, i) => Bug(stage.Node, bug, i))];
            Jar(stage);
        });
    }

    private static void Jar(MN452_Stage stage)
    {
        var tray = new Node("jar", stage.Node);
        tray.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 235)));
        stage.jar = tray.Container(Vessels.Jar(Colors.Orange), default, 430, isOpen: false, order: 60);
        var inside = new Node("inside", stage.jar.Node);
        inside.Area(new(430, 460));
        // All stand below the lid: three or four side by side.
        var room = stage.hunt.Bugs > 9 ? 57 : 76;
        stage.bugInJar = room * 1.2f;
        stage.place = inside.Add<DropPlace>(place => (place.Room, place.LetsGo, place.Spot) = (stage.hunt.Bugs, true, i => stage.jar.Spot(i, room)));
        var card = Things.Card("", Color.White, 190, 170);
        stage.number = tray.Picture(card, new(330, -90), order: 70).Node.Words("0", new(0, 4), 110, Color.Rgb(0xE8503A), order: 71);
        var again = Things.Button(Symbol.Again, Colors.Blue, 130);
        stage.refreshButton = tray.Picture(again, new(-330, -100), order: 70).Node;
    }

    private LoosePiece Bug(Node stage, string name, int i)
    {
        var figure = Animals.Get(name);
        var (width, height) = (figure.Bounds.Width, figure.Bounds.Height);
        var size = MathF.Max(BugSize / MathF.Max(width, height), SmallestSide / MathF.Min(width, height));
        // Never below the jar, and never side by side.
        var step = (Width + 900) / Hunt.Bugs;
        var at = new Vector2(-600 + (i * step), s_walkers.Contains(name) ? -30 : (i % 3 * 165) - 130);
        var flies = s_fliers.Any(name.EndsWith);
        if (!flies)
            stage.Picture(Plant(at.Y - Grass), new(at.X, (at.Y + Grass) / 2), at.Y - Grass, order: 5);
        var bug = stage.Figure(figure, at, size, order: 10 + i);
        if (Hunt.Each > 1)
        {
            var plate = bug.Node.Picture(s_plate, new(0, -38), 84, order: 10 + i).Node;
            plate.Words($"{Hunt.Each}", new(0, 2), 62, Colors.Ink, order: 10 + i);
            // Whoever takes a bug by its number carries it, too.
            plate.Area(s_plate.Size);
        }
        var piece = bug.Node.Add<MN452_Catch>();
        bug.Node.Add<MN452_Insect>(insect => (insect.flies, insect.reach) = (flies, flies ? new(70, 40) : new(36, 0)));
        return piece;
    }

    private static readonly Picture s_plate = Picture.Draw("plate for a bug", 108, 84, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -3), new(104, 74)), 30), Color.Rgb(0xC9C2DA));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(104, 72)), 30), Color.White);
    });

    /// <summary>A tall plant whose upper leaf carries a bug.</summary>
    private static Picture Plant(float height) => Picture.Draw($"plant {height}", 240, height, p =>
    {
        var (green, top) = (Color.Rgb(0x4E9E4A), height / 2);
        p.Stroke(Shape.Draw(o => o.Move(0, -top).Curve(-24, -top / 2, 24, top / 2, 0, top - 20)), green.Darker(0.1f), 16);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(0, 14 - top).Curve(side * 30, 60 - top, side * 70, 74 - top, side * 104, 62 - top).Curve(side * 70, 24 - top, side * 36, 10 - top, 0, 14 - top).Close()), green);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, top - 18), new(220, 36))), green.Darker(0.12f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, top - 13), new(212, 26))), green.Lighter(0.15f));
    });
}
