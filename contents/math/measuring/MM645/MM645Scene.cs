using Tovana.Contents.Math.MM645.Scripts;

namespace Tovana.Contents.Math.MM645;

/// <summary>The juice fairy knows how much a litre is, and the child pours with her.</summary>
public sealed class MM645Scene : Lecture
{
    private const float GlassesY = -175, BottlesY = -510, FairyX = -540;

    private static readonly GlassLook s_beaker = new(220, 430) { Holds = 1000, Marks = 10, NumberSize = 33 };

    private static readonly Dictionary<int, (string Line, float MarkSeconds)> s_amounts = new()
    {
        [500] = (MM645_SoundKey.kr_mm645_fch7_17_02, 0.72f),
        [700] = (MM645_SoundKey.kr_mm645_fch7_18_01, 0.98f),
        [1000] = (MM645_SoundKey.kr_mm645_fch7_23, 0.87f),
    };

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10).Select(static mark => mark * 100);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFB4C8));
        scene.Stage<MM645_Intro>(static stage =>
        {
            stage.character = Lay(stage, Backdrops.FairyLand, Color.Rgb(0xE59BB5));
            stage.cups = [.. new[] { -170f, 150, 470 }.Select(x => Beaker(stage, x))];
            stage.lines = [.. stage.cups.Select(_ => LevelLine.Add(stage.Node, Colors.Red, order: 30))];
            stage.appear = stage.Node.Effect(Particles.Stars, order: 40);
            stage.contents = [(100, Colors.Green, MM645_SoundKey.kr_mm645_fch7_04), (500, Colors.Orange, MM645_SoundKey.kr_mm645_fch7_08), (1000, Colors.Purple, MM645_SoundKey.kr_mm645_fch7_10)];
        });
        scene.Stage<MM645_Stage>(static stage =>
        {
            LayPouring(stage, Backdrops.FairyLand, Color.Rgb(0xE59BB5), (500, 150, 250, Colors.Orange, "tangerine"), (700, 180, 240, Colors.Red, "strawberry"));
            (stage.task, stage.counting) = (MM645_SoundKey.kr_mm645_fch7_15, MM645_SoundKey.kr_mm645_fch7_16);
            (stage.amountsOfBoth, stage.comparison) = (MM645_SoundKey.kr_mm645_fch7_19, MM645_SoundKey.kr_mm645_fch7_20);
        });
        scene.Stage<MM645_Stage>(static stage =>
        {
            LayPouring(stage, Backdrops.Castle, Color.Rgb(0xB58A5E), (1000, 200, 270, Colors.Purple, "grapes"), (500, 120, 275, Colors.Green, "kiwi fruit"));
            (stage.task, stage.amountsOfBoth, stage.comparison) = (MM645_SoundKey.kr_mm645_fch7_21, MM645_SoundKey.kr_mm645_fch7_25, MM645_SoundKey.kr_mm645_fch7_26);
        });
        scene.Stage<MM645_Stage>(static stage =>
        {
            LayPouring(stage, Backdrops.Garden.At(Daytime.Evening), Color.Rgb(0x9A7FB0), (2000, 290, 430, Colors.Yellow, "pineapple"));
            stage.task = MM645_SoundKey.TwoGlasses;
            var board = stage.Node.Picture(s_board, new(185, 330), order: 50).Node;
            board.Words("1 L + 1 L = 2 L", new(0, 5), 84, Colors.Ink, order: 51);
            stage.total = board;
        });
        scene.Stage<MM645_UnitStage>(static stage =>
        {
            stage.character = Lay(stage, Backdrops.FairyLand.At(Daytime.Night), Color.Rgb(0x8C7BC4));
            var bottle = Bottle.Add(stage.Node, new(290, 430, Colors.Orange, 2000) { Label = Pictures.Get("tangerine") }, new(-60, GlassesY), order: 10);
            bottle.Enabled = false;
            var sign = stage.Node.Picture(s_sign, new(370, 10), order: 8);
            sign.Node.Words("2", new(-120, 6), 190, Colors.Ink, order: 9);
            var place = new Node("place for the unit", sign.Node) { LocalPosition = new(95, 30, 0) };
            place.Area(new(300, 330));
            stage.dropArea = place.Add<DropPlace>();
            float[] places = [.. new[] { -260f, 60, 380 }.ExShuffle()];
            stage.drags =
            [
                Card(stage, "kg", Things.Scales(), places[0], MM645_SoundKey.kr_mm645_na7_03, MM645_SoundKey.kr_mm645_fch7_31),
                Card(stage, "m", s_tape, places[1], MM645_SoundKey.kr_mm645_na7_05, MM645_SoundKey.kr_mm645_fch7_32),
                Card(stage, "L", Things.Bottle(), places[2], MM645_SoundKey.kr_mm645_na7_04, ""),
            ];
            stage.task = MM645_SoundKey.kr_mm645_fch7_30;
            stage.correct = stage.Node.Effect(Particles.Clear, order: 60);
        });
    }

    /// <summary>A place with a table, and the fairy above it.</summary>
    private static SkeletonRenderer Lay(StageBase stage, Backdrop place, Color table)
    {
        place.AddTo(stage.Node);
        stage.Node.AddTabletop(table, order: 1);
        var fairy = stage.Node.Figure(Guests.Get("fairy"), new(FairyX, -110), 1.15f, order: 5);
        fairy.State.Set(0, "fly", loop: true);
        return fairy;
    }

    private static void LayPouring(MM645_Stage stage, Backdrop place, Color table, params (int Amount, float Width, float Height, Color Juice, string Fruit)[] bottles)
    {
        stage.character = Lay(stage, place, table);
        stage.beakers = [Beaker(stage, -30), Beaker(stage, 400)];
        stage.lines = [.. stage.beakers.Select(_ => LevelLine.Add(stage.Node, Colors.Red, order: 30))];
        stage.potions =
        [
            .. bottles.Zip(Arrange.Row(bottles.Length, 430), (bottle, at) =>
                Bottle.Add(stage.Node, new(bottle.Width, bottle.Height, bottle.Juice, bottle.Amount) { Label = Pictures.Get(bottle.Fruit) }, new(185 + at.X, BottlesY), order: 20)),
        ];
        foreach (var bottle in stage.potions)
            BrightEdge.Add(bottle.Node, look: bottle.Glass, shape: bottle.Look.Solid());
        (stage.correct, stage.stars) = (stage.Node.Effect(Particles.Clear, order: 60), stage.Node.Effect(Particles.Stars, order: 60));
        stage.amounts = s_amounts;
    }

    private static MeasuringGlass Beaker(StageBase stage, float x) => MeasuringGlass.Add(stage.Node, s_beaker, new(x, GlassesY), order: 10);

    private static (LoosePiece Card, string Name, string Reason) Card(StageBase stage, string unit, Picture picture, float x, string name, string reason)
    {
        var card = stage.Node.Picture(s_card, new(x, -375), order: 20).Node;
        BrightEdge.Add(card);
        card.Name = unit;
        card.Picture(picture, new(0, 48), MathF.Min(120, 180 * picture.Size.Y / picture.Size.X), order: 21);
        card.Words(unit, new(0, -68), 88, Colors.Ink, order: 21);
        card.Area(s_card.Size);
        return (card.Add<LoosePiece>(), name, reason);
    }

    private static readonly Picture s_board = Picture.Draw("board of two litres", 700, 140, static p => p.Solid(Craft.Box(0, 0, 696, 136, 36), Colors.Cream, 10));

    /// <summary>Pulled out, so that one sees what it is.</summary>
    private static readonly Picture s_tape = Picture.Draw("tape that is pulled out", 330, 180, static p =>
    {
        p.Solid(Craft.Box(70, -56, 170, 46, 6), Colors.Yellow, 5);
        for (var x = 30; x <= 130; x += 25)
            p.Fill(Craft.Box(x, -44, 7, x % 50 == 30 ? 22 : 14), Colors.Ink);
        p.Fill(Craft.Box(154, -60, 12, 62, 4), Colors.Steel);
        var tapeCase = Things.TapeCase();
        p.Draw(tapeCase, Rect.Around(new(-75, 0), tapeCase.Size));
    });

    private static readonly Picture s_card = Picture.Draw("card of a unit", 220, 260, static p => p.Solid(Craft.Box(0, 0, 214, 254, 28), Colors.Cream, 10));

    /// <summary>A board on a foot, with a number and room for a unit.</summary>
    private static readonly Picture s_sign = Picture.Draw("sign without a unit", 480, 400, static p =>
    {
        p.Fill(Craft.Box(0, -150, 40, 90, 8), Colors.Wood.Darker(0.2f));
        p.Solid(Craft.Box(0, -184, 260, 30, 14), Colors.Wood, 8);
        p.Solid(Craft.Box(0, 30, 470, 320, 36), Color.White, 12);
        p.Stroke(Craft.Box(95, 30, 226, 266, 30), Colors.Purple, 8);
    });
}
