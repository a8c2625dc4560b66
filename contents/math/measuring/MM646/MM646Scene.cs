using Tovana.Contents.Math.MM646.Scripts;

namespace Tovana.Contents.Math.MM646;

/// <summary>Pencils and friends stand side by side. Which is the longest, and how many centimetres are that?</summary>
[SoundsOf(typeof(NumberStage))]
public sealed class MM646Scene : Lecture
{
    private const float DeskY = -400, PencilUnit = 40, FriendUnit = 5.6f, ReadingUnit = 42, PencilWidth = 62;

    private static readonly (int Length, string Line, Color Color)[] s_pencils =
    [
        (3, MM646_SoundKey.kr_mm646_na_05, Colors.Purple), (4, MM646_SoundKey.kr_mm646_na_06, Colors.Green), (5, MM646_SoundKey.kr_mm646_na_07, Colors.Red),
        (6, MM646_SoundKey.kr_mm646_na_08, Colors.Blue), (7, MM646_SoundKey.kr_mm646_na_09, Colors.Orange), (9, MM646_SoundKey.kr_mm646_na_10, Colors.Pink),
        (10, MM646_SoundKey.kr_mm646_na_11, Colors.Brown), (13, MM646_SoundKey.kr_mm646_na_12, Colors.Named("navy")!.Value), (15, MM646_SoundKey.kr_mm646_na_13, Colors.Named("mint")!.Value),
        (18, MM646_SoundKey.kr_mm646_na_14, Colors.Yellow),
    ];

    private static readonly (int Length, string Line, Func<SkeletonData> Friend)[] s_friends =
    [
        (82, MM646_SoundKey.kr_mm646_na_24, static () => Guests.Get("mouse")), (85, MM646_SoundKey.kr_mm646_na_21, static () => Guests.Get("hamster")),
        (87, MM646_SoundKey.kr_mm646_na_22, static () => Guests.Get("frog")), (90, MM646_SoundKey.kr_mm646_na_23, static () => Guests.Get("cat")),
        (92, MM646_SoundKey.kr_mm646_na_27, static () => Guests.Get("koala")), (100, MM646_SoundKey.kr_mm646_na_29, static () => Guests.Get("monkey")),
        (106, MM646_SoundKey.kr_mm646_na_30, static () => Guests.Get("girl")), (110, MM646_SoundKey.kr_mm646_na_25, static () => Guests.Get("boy")),
        (115, MM646_SoundKey.kr_mm646_na_28, static () => Guests.Get("tiger")), (120, MM646_SoundKey.kr_mm646_na_26, static () => Guests.Get("bear")),
    ];

    private static readonly (Backdrop Place, Color Desk, Color Keys, string Task)[] s_readings =
    [
        (Backdrops.Room, Colors.Wood, Colors.Blue, MM646_SoundKey.kr_mm646_na_33),
        (Backdrops.Garden.In(Season.Autumn), Color.Rgb(0xB9744A), Colors.Pink, MM646_SoundKey.Again),
        (Backdrops.ToyRoom.At(Daytime.Evening), Color.Rgb(0x8FB4C9), Colors.Purple, MM646_SoundKey.Last),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MM646_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD873));
        scene.Stage<MM646_Stage1>(stage =>
        {
            Backdrops.Classroom.AddTo(stage.Node);
            stage.Node.AddTabletop(Colors.Wood, order: 1);
            (stage.unit, stage.startX, stage.startY, stage.spawnXPositions) = (PencilUnit, -500, DeskY, [-330, 60, 450]);
            stage.ruler = stage.Node.Ruler(new(18, PencilUnit) { Stands = true, NumberSize = 30 }, new(stage.startX, DeskY), order: 6);
            stage.measurementObjects = [.. s_pencils.Select(pencil => Pencil(stage.Node, pencil))];
            foreach (var pencil in stage.measurementObjects)
                BrightEdge.Add(pencil.Node);
            (stage.opening, stage.question) = (MM646_SoundKey.kr_mm646_na_01, new(MM646_SoundKey.kr_mm646_na_03, MM646_SoundKey.kr_mm646_na_04));
            (stage.reason, stage.closing) = (new(MM646_SoundKey.NotLongest, MM646_SoundKey.NotShortest), new(MM646_SoundKey.kr_mm646_na_15, MM646_SoundKey.kr_mm646_na_16));
            Finish(stage, lines: 3);
        });
        scene.Stage<MM646_Stage2>(stage =>
        {
            Backdrops.Playground.AddTo(stage.Node);
            (stage.unit, stage.startX, stage.startY, stage.spawnXPositions, stage.count, stage.nearest) = (FriendUnit, -440, DeskY, [-100, 400], 2, Screen.Height / 2);
            stage.ruler = stage.Node.Ruler(new(13, FriendUnit * 10) { Stands = true, IsTape = true, Step = 10, NumberSize = 36, Width = 92 }, new(stage.startX, DeskY), order: 12);
            stage.ruler.Reach = 50;
            stage.ruler.Node.Picture(MeasuringPost.Picture, new(-46, (MeasuringPost.Picture.Size.Y / 2) - 34), order: 11);
            stage.measurementObjects = [.. s_friends.Select(friend => Friend(stage.Node, friend.Length, friend.Line, friend.Friend()))];
            (stage.opening, stage.question) = (MM646_SoundKey.kr_mm646_na_17, new(MM646_SoundKey.kr_mm646_na_19, MM646_SoundKey.kr_mm646_na_20));
            (stage.reason, stage.closing) = (new(MM646_SoundKey.NotTaller, MM646_SoundKey.NotSmaller), new(MM646_SoundKey.kr_mm646_na_31, MM646_SoundKey.kr_mm646_na_32));
            Finish(stage, lines: 2);
        });
        scene.Share.measurementObjects = [.. s_pencils.Select(pencil => Pencil(scene.Share.Node, pencil, ReadingUnit))];
        foreach (var pencil in scene.Share.measurementObjects)
            pencil.Node.IsSwitchedOn = false;
        foreach (var reading in s_readings)
            scene.Stage<MM646_Stage3>(stage =>
            {
                reading.Place.AddTo(stage.Node);
                stage.Node.AddTabletop(reading.Desk, order: 1);
                (stage.unit, stage.startLine, stage.task) = (ReadingUnit, new(-400, DeskY), reading.Task);
                (stage.wrongSound, stage.whereToLook) = (MM646_SoundKey.mm646_wrong_touch, MM646_SoundKey.AtRedLine);
                stage.ruler = stage.Node.Ruler(new(18, ReadingUnit) { Stands = true, NumberSize = 34, Width = 116 }, new(-460, DeskY), order: 6);
                stage.base0Line = stage.Node.Picture(s_line, new(0, DeskY), order: 4).Node;
                stage.displayLine = LevelLine.Add(stage.Node, Colors.Red, order: 20);
                stage.correctParticle = stage.Node.Effect(Particles.Clear, order: 60);
                stage.AddKeypad(new(480, -130), new(-60, -60), reading.Keys, MM646_SoundKey.mm646_keypad, unit: "cm");
                stage.input.eraseSound = MM646_SoundKey.mm646_erase;
            });
    }

    private static void Finish(MM646_Stage1 stage, int lines)
    {
        stage.base0Line = stage.Node.Picture(s_line, new(0, DeskY), order: 4).Node;
        stage.displayLines = [.. Enumerable.Range(0, lines).Select(_ => LevelLine.Add(stage.Node, Colors.Red, order: 8))];
        stage.correctParticle = stage.Node.Effect(Particles.Clear, order: 60);
    }

    private static MM646_MeasurementObject Pencil(Node parent, (int Length, string Line, Color Color) pencil, float unit = PencilUnit)
    {
        var (height, node) = (pencil.Length * unit, new Node($"pencil {pencil.Length}", parent));
        node.Picture(Things.Pencil(height, pencil.Color, stands: true, PencilWidth), new(0, height / 2), height, order: 10);
        return Measured(node, pencil.Length, pencil.Line, new(120, height));
    }

    private static MM646_MeasurementObject Friend(Node parent, int length, string line, SkeletonData friend)
    {
        var height = length * FriendUnit;
        // Up to the top of the head or the ears, as one sees it.
        var size = height / Silhouette.Of(friend).Max(static point => point.Y);
        return Measured(parent.Figure(friend, default, size, order: 10).Node, length, line, new(friend.Bounds.Width * size * 0.8f, height));
    }

    private static MM646_MeasurementObject Measured(Node node, int length, string line, Vector2 size)
    {
        node.Area(size, new(0, size.Y / 2));
        return node.Add<MM646_MeasurementObject>(own => (own.length, own.line) = (length, line));
    }

    private static readonly Picture s_line = Picture.Draw("line on which things stand", 1320, 10, static p => p.Fill(Craft.Box(0, 0, 1320, 10, 5), Color.White.WithAlpha(0.9f)));
}
