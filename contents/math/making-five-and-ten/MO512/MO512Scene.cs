using Tovana.Contents.Math.MO512.Script;

namespace Tovana.Contents.Math.MO512;

/// <summary>Five ants live in a hill. On four evenings some of them are late.</summary>
public sealed class MO512Scene : Lecture
{
    private const float AntWidth = 160, BallSize = 165, BallY = -425, SignY = 18, SignSize = 110;

    private static readonly (Backdrop Where, int Missing, string Task)[] s_evenings =
    [
        (Backdrops.Mountainside.At(Daytime.Evening), 2, MO512_SoundKey.kr_m_na_335_1),
        (Backdrops.Park.In(Season.Summer).At(Daytime.Night), 3, MO512_SoundKey.Three),
        (Backdrops.Orchard.In(Season.Autumn).At(Daytime.Evening), 1, MO512_SoundKey.One),
        (Backdrops.SnowField.At(Daytime.Night), 4, MO512_SoundKey.Four),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, AntHill.Places);

    public override IEnumerable<string> Sums => s_evenings.Select(static evening => $"{evening.Missing} + {AntHill.Places - evening.Missing} = {AntHill.Places}");

    protected override void Build()
    {
        var scene = new LectureScene<MO512_Main, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE5B98A));
        scene.Entry.intro = scene.Stage<MO512_Intro>(stage =>
        {
            stage.hasStar = false;
            AddHill(stage.Node, s_evenings[0].Where);
            stage.targetNum = Sign(stage.Node, $"{AntHill.Places}", new(-180, AntHill.Grass + 130), 170);
            stage.ants = [.. Enumerable.Range(0, AntHill.Places).Select(i => Ant(stage.Node, new(-50 + (i * 170), AntHill.Grass)))];
        });
        foreach (var (where, missing, task) in s_evenings)
            scene.Stage<MO512_Stage>(stage =>
            {
                AddHill(stage.Node, where);
                stage.task = task;
                stage.targetNum = Sign(stage.Node, $"{AntHill.Places}", new(-180, AntHill.Grass + 130), 170);
                stage.leftAnts = [.. Enumerable.Range(0, missing).Select(i => Ant(stage.Node, new(-1450 - (i * 30), AntHill.Grass)))];
                stage.rightAnts = [.. Enumerable.Range(missing, AntHill.Places - missing).Select(i => Ant(stage.Node, AntHill.Place(i)))];
                stage.antsSilhouette = [.. Enumerable.Range(0, missing).Select(i => stage.Node.Picture(s_place, AntHill.Place(i) + new Vector2(0, 8), s_place.Size.Y, order: 8).Node)];
                stage.leftNum = Sign(stage.Node, $"{missing}", Above(0, missing - 1), SignSize);
                stage.rightNum = Sign(stage.Node, $"{AntHill.Places - missing}", Above(missing, AntHill.Places - 1), SignSize);
                stage.question = Sign(stage.Node, "?", Above(0, missing - 1), SignSize);
                stage.answers = new Node("balls", stage.Node) { LocalPosition = new(0, BallY, 0) }.Add<AnswerRow>();
                stage.buttons = [.. Enumerable.Range(1, AntHill.Places - 1).Select(number => Ball(stage.answers.Node, number))];
            });
    }

    private static void AddHill(Node stage, Backdrop where)
    {
        where.AddTo(stage);
        AntHill.AddTo(stage);
    }

    private static SkeletonRenderer Ant(Node stage, Vector2 at)
    {
        var ant = Animals.Get("ant");
        return stage.Figure(ant, at, AntWidth / ant.Bounds.Width, order: 20);
    }

    /// <summary>Between two places, above the ants.</summary>
    private static Vector2 Above(int first, int last) => new((AntHill.Place(first).X + AntHill.Place(last).X) / 2, SignY - 40);

    private static Node Sign(Node stage, string text, Vector2 at, float size)
    {
        var sign = new Node($"sign {text}", stage) { LocalPosition = new(at, 0) };
        sign.Picture(s_sign, default, size, order: 30);
        sign.Words(text, new(0, size * 0.02f), size * 0.68f, Colors.Ink, order: 31);
        return sign;
    }

    private static Node Ball(Node row, int number)
    {
        var ball = new Node($"ball {number}", row);
        ball.Picture(Things.NumberBall($"{number}", Colors.Orange), default, BallSize, order: 45);
        ball.Area(new(BallSize));
        return ball;
    }

    private static readonly Picture s_sign = Picture.Draw("leaf sign", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), Color.Rgb(0x6DB84E));
        p.Fill(Shape.Circle(84), Color.White);
    });

    private static readonly Picture s_place = Picture.Draw("empty place of an ant", 150, 34, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(146, 30))), Color.Rgb(0x8A5E3C, 0.55f)));
}
