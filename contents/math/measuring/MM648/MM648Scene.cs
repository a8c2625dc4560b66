using Tovana.Contents.Math.MM648.Scripts;

namespace Tovana.Contents.Math.MM648;

/// <summary>Bottles are tall or wide, and nobody sees how much is in them until it is poured into glasses that are all alike.</summary>
[SoundsOf(typeof(NumberStage))]
public sealed class MM648Scene : Lecture
{
    private const float GlassesY = -170, BottlesY = -505;

    private static readonly Color s_milk = Color.Rgb(0xFFEFCB), s_water = Color.Rgb(0x7CCBF2);

    /// <summary>A wide bottle may hold as much as a tall one.</summary>
    private static readonly Content[] s_small =
    [
        new(200, 84, 236, BottleShape.Straight, Colors.Purple, "grapes", MM648_SoundKey.kr_mm648_na_05), new(300, 134, 168, BottleShape.Round, Colors.Red, "strawberry", MM648_SoundKey.kr_mm648_na_06),
        new(400, 112, 250, BottleShape.Straight, Colors.Orange, "tangerine", MM648_SoundKey.kr_mm648_na_07), new(600, 178, 186, BottleShape.Cone, Colors.Green, "kiwi fruit", MM648_SoundKey.kr_mm648_na_09),
        new(700, 144, 262, BottleShape.Straight, Colors.Yellow, "pineapple", MM648_SoundKey.kr_mm648_na_10), new(900, 196, 226, BottleShape.Round, Colors.Pink, "peach", MM648_SoundKey.kr_mm648_na_12),
    ];

    private static readonly Content[] s_large =
    [
        new(500, 116, 290, BottleShape.Straight, Colors.Red, "cherries", MM648_SoundKey.kr_mm648_na_08), new(1000, 194, 212, BottleShape.Round, Colors.Orange, "mango", MM648_SoundKey.kr_mm648_na_13),
        new(1200, 168, 316, BottleShape.Straight, Colors.Green, "green apple", MM648_SoundKey.kr_mm648_na_14), new(1500, 204, 236, BottleShape.Cone, Colors.Purple, "blueberries", MM648_SoundKey.kr_mm648_na_15),
        new(1800, 190, 324, BottleShape.Straight, Colors.Yellow, "lemon", MM648_SoundKey.kr_mm648_na_16),
    ];

    private static readonly Content[] s_milks =
    [
        new(500, 150, 250, BottleShape.Straight, s_milk, "cow face", MM648_SoundKey.kr_mm648_na_08), new(700, 170, 270, BottleShape.Straight, s_milk, "cow face", MM648_SoundKey.kr_mm648_na_10),
        new(800, 180, 270, BottleShape.Straight, s_milk, "cow face", MM648_SoundKey.kr_mm648_na_11),
    ];

    private static readonly Content[] s_waters =
    [
        new(1200, 180, 270, BottleShape.Straight, s_water, "droplet", MM648_SoundKey.kr_mm648_na_14), new(1500, 190, 280, BottleShape.Straight, s_water, "droplet", MM648_SoundKey.kr_mm648_na_15),
        new(1800, 200, 290, BottleShape.Straight, s_water, "droplet", MM648_SoundKey.kr_mm648_na_16),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC98A));
        scene.Stage<MM648_StageType1>(stage => LayTable(stage, Backdrops.Kitchen, Cast.Vezez, Colors.Wood, s_small, new(170, 400) { Holds = 1000, Marks = 10 }, MM648_SoundKey.PourJuice));
        scene.Stage<MM648_StageType1>(stage => LayTable(stage, Backdrops.Cafe, Cast.Komi, Color.Rgb(0xB9744A), s_large, new(190, 420) { Holds = 2000, Marks = 10, Parts = 2 }, MM648_SoundKey.PourLarge));
        scene.Stage<MM648_Stage3>(stage =>
        {
            LayReading(stage, Backdrops.FarmYard, Color.Rgb(0x9C6B45), s_milks, new(270, 740) { Holds = 1000, Marks = 10, NumberSize = 48 }, Colors.Purple);
            (stage.opening, stage.task) = (MM648_SoundKey.kr_mm648_na_22, MM648_SoundKey.kr_mm648_na_23);
        });
        scene.Stage<MM648_Stage3>(stage =>
        {
            LayReading(stage, Backdrops.Garden.In(Season.Summer), Color.Rgb(0xC7A26B), s_waters, new(290, 760) { Holds = 2000, Marks = 20, NumberSize = 34 }, Colors.Blue);
            (stage.opening, stage.task) = (MM648_SoundKey.TypeLarge, MM648_SoundKey.HowMuchNow);
            var board = stage.keypad.Picture(s_board, new(170, -222), order: 59);
            stage.literUI = board.Node.Words("? L  ? ml", new(0, 4), 66, Colors.Ink, order: 60);
        });
    }

    private static void LayTable(MM648_StageType1 stage, Backdrop place, SkeletonData friend, Color table, Content[] contents, GlassLook glass, string pour)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(625, -242), 0.85f);
        stage.Node.AddTabletop(table, order: 1);
        stage.cups = [.. new[] { -605f, -205, 195 }.Select(x => MeasuringGlass.Add(stage.Node, glass, new(x, GlassesY), order: 10))];
        stage.spawnPositions = [new(-440, BottlesY), new(-40, BottlesY), new(360, BottlesY)];
        stage.measurementObjects = [.. contents.Select(content => content.Add(stage.Node, default))];
        stage.displayLines = [.. stage.cups.Select(_ => LevelLine.Add(stage.Node, Colors.Red, order: 30))];
        stage.correctParticle = stage.Node.Effect(Particles.Clear, order: 60);
        (stage.apart, stage.pour) = (100, pour);
        stage.aim = new(MM648_SoundKey.FindMost, MM648_SoundKey.FindLeast);
        stage.question = new(MM648_SoundKey.kr_mm648_na_18, MM648_SoundKey.kr_mm648_na_19);
        stage.reason = new(MM648_SoundKey.NotMost, MM648_SoundKey.NotLeast);
        stage.closing = new(MM648_SoundKey.kr_mm648_na_20, MM648_SoundKey.kr_mm648_na_21);
    }

    private static void LayReading(MM648_Stage3 stage, Backdrop place, Color table, Content[] contents, GlassLook glass, Color keys)
    {
        place.AddTo(stage.Node);
        stage.Node.AddTabletop(table, order: 1);
        stage.cup = MeasuringGlass.Add(stage.Node, glass, new(-565, -500), order: 10);
        stage.measurementObjects = [.. contents.Select(content => content.Add(stage.Node, new(-150, -400)))];
        stage.displayLine = LevelLine.Add(stage.Node, Colors.Red, order: 30);
        stage.correctParticle = stage.Node.Effect(Particles.Clear, order: 60);
        (stage.wrongSound, stage.whereToLook) = (MM648_SoundKey.mm646_wrong_touch, MM648_SoundKey.AtRedLine);
        stage.AddKeypad(new(170, -390), new(20, -30), keys, MM648_SoundKey.mm646_keypad, rows: 2, unit: "ml");
        stage.input.eraseSound = MM648_SoundKey.mm646_erase;
    }

    private static readonly Picture s_board = Picture.Draw("board for litres", 520, 110, static p => p.Solid(Craft.Box(0, 0, 516, 106, 30), Colors.Cream, 9));

    /// <summary>A bottle of this size, with so many millilitres of something.</summary>
    private sealed record Content(int Amount, float Width, float Height, BottleShape Shape, Color Drink, string Label, string Line)
    {
        public MM648_MeasurementObject Add(Node parent, Vector2 at)
        {
            var bottle = Bottle.Add(parent, new(Width, Height, Drink, Amount) { Shape = Shape, Label = Pictures.Get(Label) }, at, order: 20);
            BrightEdge.Add(bottle.Node, look: bottle.Glass, shape: bottle.Look.Solid());
            return bottle.Node.Add<MM648_MeasurementObject>(own => (own.dragObject, own.amount, own.line) = (bottle, Amount, Line));
        }
    }
}
