namespace Tovana.Contents.Math.MO643;

/// <summary>A frog hops on over the leaves of a pond, from morning to night. The child types the number on which he lands.</summary>
[SoundsOf(typeof(NumberStage), typeof(HandWritingScene))]
public sealed class MO643Scene : Lecture
{
    private const float LeavesY = -50, MostApart = 330, LeavesRow = 1160, LeafShare = 0.58f, FrogShare = 0.62f, AnimalHeight = 130, BoardY = 345, KeysY = -398;

    private static readonly (string Sum, Backdrop Where, Color Water, string[] Animals, string Hops, string Question)[] s_ponds =
    [
        ("8 + 2 = 10", Backdrops.Meadow.In(Season.Spring), Color.Rgb(0x6CC3E6), ["duck", "turtle"], MO643_SoundKey.kr_mo643_na2_02, MO643_SoundKey.kr_mo643_na2_08),
        ("7 + 3 = 10", Backdrops.Garden, Color.Rgb(0x58B4DE), ["swan", "fish"], MO643_SoundKey.kr_mo643_na2_07, MO643_SoundKey.kr_mo643_na2_12),
        ("9 + 2 = 11", Backdrops.Meadow.In(Season.Autumn), Color.Rgb(0x62AFC4), ["beaver", "duck"], MO643_SoundKey.kr_mo643_na2_11, MO643_SoundKey.kr_mo643_na2_13),
        ("9 + 3 = 12", Backdrops.Castle.At(Daytime.Evening), Color.Rgb(0x8F9BD6), ["swan", "otter"], MO643_SoundKey.FourthHops, MO643_SoundKey.kr_mo643_na2_15),
        ("8 + 5 = 13", Backdrops.Meadow.At(Daytime.Night), Color.Rgb(0x3C5C9C), ["turtle", "goose"], MO643_SoundKey.FifthHops, MO643_SoundKey.kr_mo643_na2_17),
    ];

    public override IEnumerable<string> Sums => s_ponds.Select(static pond => pond.Sum);

    public override IEnumerable<int> Numbers => Enumerable.Range(7, 7);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FD0B4));
        foreach (var pond in s_ponds)
            scene.Stage<MO643_Stage>(stage =>
            {
                pond.Where.AddTo(stage.Node);
                var water = Water(pond.Water);
                stage.Node.Picture(water, new(0, -540 + (water.Size.Y / 2)), order: 2);
                foreach (var (animal, at) in pond.Animals.Zip([new Vector2(-770, -190), new(790, -230)]))
                    stage.Node.Picture(Pictures.Get(animal), at, AnimalHeight, order: 3);
                int[] numbers = [.. pond.Sum.Split(' ').Where(static part => int.TryParse(part, out _)).Select(int.Parse)];
                (stage.hops, stage.task, stage.first, stage.answerNum) = (pond.Hops, pond.Question, numbers[0], numbers[2]);
                AddLeaves(stage, numbers[1]);
                var board = Things.Board(560, 128);
                stage.question = stage.Node.SumOn(board, pond.Sum, new(0, BoardY), 92, order: 20);
                stage.AddKeypad(new(170, KeysY), new(-440, KeysY), Colors.Purple, MO643_SoundKey.c0161_07_bigfinger, rows: 2);
                stage.input.judgesAfter = 0.5f;
                MO643_LineRender.Add(stage.input, new(170, KeysY));
                stage.wrongSound = MO643_SoundKey.c0361_12_blockfail;
                stage.particle = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static void AddLeaves(MO643_Stage stage, int hops)
    {
        var pond = new Node("leaves", stage.Node) { LocalPosition = new(0, LeavesY, 0) };
        var apart = MathF.Min(MostApart, LeavesRow / hops);
        foreach (var (i, place) in Arrange.Row(hops + 1, apart).Index())
        {
            var at = place + new Vector2(0, i % 2 * 34);
            pond.Picture(Things.LotusLeaf(hasFlower: i % 3 == 2), at, apart * LeafShare, order: 10);
            stage.leaves.Add(at + new Vector2(0, 6));
            var sign = new Node($"number of leaf {i + 1}", pond) { LocalPosition = new(at - new Vector2(0, apart * 0.32f), 0) };
            sign.Picture(s_sign, default, order: 31);
            stage.answers.Add(sign.Words($"{stage.first + i}", new(0, 2), 60, Colors.Ink, order: 32));
        }
        var frog = Animals.Get("frog");
        stage.frog = pond.Figure(frog, default, height: apart * FrogShare, order: 25);
        stage.leavesTrace = pond.Add<HopLine>(line => (line.Places, line.Hopper) = (stage.leaves, stage.frog.Node));
    }

    private static readonly Picture s_sign = Picture.Draw("number of a leaf", 108, 76, static p =>
    {
        p.Fill(Craft.Box(0, 0, 106, 74, 30), Color.Rgb(0x4A9A45));
        p.Fill(Craft.Box(0, 1, 92, 60, 24), Color.White);
    });

    /// <summary>A pond with reeds at its shore.</summary>
    private static Picture Water(Color color) => Picture.Draw($"pond {color}", 2600, 700, p =>
    {
        var pond = Shape.Draw(static o => o.Move(-1300, -350).Line(-1300, 190).Curve(-900, 300, -500, 262).Curve(-100, 220, 300, 270).Curve(800, 320, 1300, 200).Line(1300, -350).Close());
        p.Fill(pond.Move(0, 16), Color.Rgb(0xD9C79A));
        p.Fill(pond, Paint.Linear(new(0, 300), new(0, -350), color.Lighter(0.18f), color.Darker(0.14f)));
        for (var i = 0; i < 22; i++)
            p.Fill(Craft.Box((i * 397 % 2300) - 1150, 190 - (i * 23), 90 + (i % 4 * 40), 8, 4), Color.White.WithAlpha(0.25f));
        foreach (var x in new[] { -1090, -1040, -985, 860, 915, 980, 1030 })
        {
            var height = 150 + (System.Math.Abs(x) % 60);
            p.Fill(Craft.Box(x, 190 + (height / 2), 10, height, 5), Color.Rgb(0x5C9A4A));
            p.Fill(Craft.Box(x, 190 + height, 26, 78, 13), Color.Rgb(0x8A5830));
        }
    });
}
