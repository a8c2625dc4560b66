namespace Tovana.Contents.Math.MO417;

/// <summary>A day at the beach, from morning to night: five crabs hide in two sand castles, five times.</summary>
public sealed class MO417Scene : Lecture
{
    private const float CastleX = 420, CastleY = -75, CrabY = -290, CrabHeight = 120, CrabsApart = 136, BallY = -430;

    private static readonly (Daytime Time, int Crabs, Color Flag, string Find, string Others, string Sum)[] s_rounds =
    [
        (Daytime.Day, 2, Colors.Red, MO417_SoundKey.kr_mo417_na_04, MO417_SoundKey.kr_mo417_na_06, MO417_SoundKey.kr_mo417_na_07),
        (Daytime.Day, 4, Colors.Blue, MO417_SoundKey.kr_mo417_na_08, MO417_SoundKey.kr_mo417_na_09, MO417_SoundKey.kr_mo417_na_10),
        (Daytime.Evening, 3, Colors.Green, MO417_SoundKey.kr_mo417_na_11, MO417_SoundKey.kr_mo417_na_12, MO417_SoundKey.kr_mo417_na_13),
        (Daytime.Evening, 1, Colors.Purple, MO417_SoundKey.kr_mo417_na_14, MO417_SoundKey.kr_mo417_na_15, MO417_SoundKey.kr_mo417_na_16),
        (Daytime.Night, 2, Colors.Pink, MO417_SoundKey.kr_mo417_na_04, MO417_SoundKey.kr_mo417_na_06, MO417_SoundKey.kr_mo417_na_07),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4, 5];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B0));
        scene.Stage<MO417_Intro>(stage =>
        {
            Beach(stage.Node, Daytime.Day);
            stage.crabs = [.. Arrange.Row(MO417_Stage.TotalCrabCount, 250).Select(at => stage.Node.Figure(s_crab, at + new Vector2(0, -330), 1.6f, order: 20))];
            stage.number = stage.Node.NumberSign(MO417_Stage.TotalCrabCount, new(0, 120), 240).Node;
        });
        foreach (var round in s_rounds)
            scene.Stage<MO417_Stage>(stage =>
            {
                Beach(stage.Node, round.Time);
                (stage.task, stage.find, stage.rest, stage.sum) = (MO417_SoundKey.kr_mo417_na_03, round.Find, round.Others, round.Sum);
                stage.leftCastle = Castle(stage.Node, "left castle", round.Crabs, -CastleX, round.Flag);
                stage.rightCastle = Castle(stage.Node, "right castle", MO417_Stage.TotalCrabCount - round.Crabs, CastleX, round.Flag);
                stage.sign = stage.Node.NumberSign(MO417_Stage.TotalCrabCount, new(0, 270), 190).Node;
                stage.answers = new Node("balls", stage.Node) { LocalPosition = new(0, BallY, 0) }.Add<AnswerRow>();
                stage.choiceBalls = stage.answers.Node.NumberBalls(Enumerable.Range(1, MO417_Stage.TotalCrabCount - 1), color: Colors.Blue);
            });
    }

    private static readonly SkeletonData s_crab = Rigs.Animal(Pictures.Get("crab"), CrabHeight);

    /// <summary>A shell hides the crab that lives on this beach, or a child would count six.</summary>
    private static void Beach(Node stage, Daytime time)
    {
        Backdrops.Beach.At(time).AddTo(stage);
        stage.Picture(Pictures.Get("spiral-shell"), new(-690, -462), 150, order: 1);
    }

    private static MO417_SandCastle Castle(Node stage, string name, int crabs, float x, Color flag)
    {
        var node = new Node(name, stage) { LocalPosition = new(x, CastleY, 0) };
        node.Picture(s_castle, default, order: 12);
        node.Area(s_castle.Size);
        return node.Add<MO417_SandCastle>(castle =>
        {
            castle.crabs = [.. Arrange.Row(crabs, CrabsApart).Select(at => stage.Figure(s_crab, at + new Vector2(x, CrabY), order: 20))];
            castle.flag = new("flag", node) { LocalPosition = new(0, 190, 0) };
            castle.flag.Picture(Flag(flag), new(0, 60), 140, order: 11);
            castle.flagNumber = node.NumberSign(crabs, new(0, -20));
            var edge = s_castle.Outline(Color.White, 20);
            castle.outline = node.Picture(edge, default, order: 11).Node;
        });
    }

    private static readonly Picture s_castle = Picture.Draw("sand castle", 480, 400, static p =>
    {
        var (sand, dark, shade) = (Color.Rgb(0xF2C879), Color.Rgb(0xD9A552), Color.Rgb(0xE5B565));
        Tower(-150, 70, 130);
        Tower(150, 70, 130);
        Tower(0, 185, 170);
        p.Fill(Shape.Rounded(40, new(-235, -195), new(235, -195), new(205, -60), new(-205, -60)), sand);
        p.Fill(Shape.Box(new(-50, -195, 100, 50)), dark);
        p.Fill(Shape.Circle(new(0, -145), 50), dark);
        foreach (var x in new[] { -150, 150 })
            p.At(x, -120, static p => p.Fill(Shape.Star(5, 26, 12), Colors.Orange));

        void Tower(float x, float top, float width)
        {
            p.Fill(Shape.Box(new(x - (width / 2), -190, width, top + 165)), x == 0 ? shade : sand);
            for (var i = -1; i <= 1; i++)
                p.Fill(Shape.Box(new(x + (i * width * 0.37f) - (width * 0.13f), top - 30, width * 0.26f, 42), 8), x == 0 ? shade : sand);
            p.Fill(Shape.Box(new(x - (width / 2), top - 62, width, 12)), dark);
        }
    });

    private static Picture Flag(Color color) => Picture.Draw($"flag of a castle {color}", 130, 140, p =>
    {
        p.Fill(Shape.Box(new(-6, -70, 11, 138), 5), Color.Rgb(0x9A6B3F));
        p.Fill(Shape.Polygon(new(5, 64), new(64, 32), new(5, 0)), color);
    });
}
