namespace Tovana.Contents.Math.MO615;

/// <summary>Six evenings with three lanterns each.</summary>
public sealed class MO615Scene : Lecture
{
    private const float Apart = 415, LanternY = 255, HandY = -470, HandSize = 1.4f, BarX = -Apart / 2, BarY = -445, BallSize = 160;

    private static readonly (int Left, int Right, int[] Choices, Backdrop Where, SkeletonData Friend, Color First, Color Second, Color Third)[] s_evenings =
    [
        (1, 2, [], Backdrops.Garden.At(Daytime.Evening), Cast.Komi, Colors.Orange, Colors.Blue, Colors.Pink),
        (2, 3, [], Backdrops.Beach.At(Daytime.Night), Guests.Get("girl"), Colors.Red, Colors.Green, Colors.Yellow),
        (3, 3, [], Backdrops.PlayStreet.In(Season.Winter).At(Daytime.Night), Guests.Get("raccoon"), Colors.Purple, Colors.Orange, Colors.Green),
        (4, 3, [], Backdrops.Castle.At(Daytime.Night), Guests.Get("ghost"), Colors.Green, Colors.Pink, Colors.Orange),
        (5, 3, [7, 8, 9], Backdrops.Park.In(Season.Autumn).At(Daytime.Evening), Guests.Get("mouse"), Colors.Blue, Colors.Red, Colors.Yellow),
        (5, 4, [9, 8, 10], Backdrops.FairyLand.At(Daytime.Night), Cast.Ziri, Colors.Pink, Colors.Purple, Colors.Orange),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    public override IEnumerable<string> Sums => s_evenings.Select(static evening => Formula.Sum(evening.Left, evening.Right));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x6A5AA0));
        foreach (var evening in s_evenings)
            scene.Stage<MO615_Stage>(stage =>
            {
                var all = evening.Left + evening.Right;
                evening.Where.AddTo(stage.Node);
                stage.sum = Formula.Sum(evening.Left, evening.Right);
                stage.balls =
                [
                    MO615_Ball.Add(stage.Node, evening.Left, $"{evening.Left}", evening.First, new(-Apart, LanternY)),
                    MO615_Ball.Add(stage.Node, evening.Right, $"{evening.Right}", evening.Second, new(0, LanternY)),
                    MO615_Ball.Add(stage.Node, all, "?", evening.Third, new(Apart, LanternY)),
                ];
                stage.Node.Words("+", new(-Apart / 2, LanternY), 130, Color.White, order: 7);
                stage.Node.Words("=", new(Apart / 2, LanternY), 130, Color.White, order: 7);
                stage.hands = new("hands", stage.Node);
                stage.leftHand = Hand(stage.hands, -Apart, isRight: false, evening.First);
                stage.rightHand = Hand(stage.hands, 0, isRight: true, evening.Second);
                stage.friend = stage.Node.Figure(evening.Friend, new(Apart + 30, HandY), height: 400, order: 20);
                stage.sparkle = stage.Node.Effect(Particles.Sparkle, order: 60);
                if (evening.Choices.Length > 0)
                    AddChoices(stage, evening.Choices, all);
            });
    }

    private static CountingHand Hand(Node parent, float x, bool isRight, Color sleeve)
    {
        var hand = parent.CountingHand(0, new(x, HandY), HandSize, order: 30, isRight, sleeve);
        hand.Node.Area(new(400, 560), new(0, 230));
        return hand;
    }

    private static void AddChoices(MO615_Stage stage, int[] choices, int all)
    {
        var bar = stage.Node.Picture(s_bar, new(BarX, BarY), order: 40).Node;
        stage.choiceBallBar = new Node("choices", bar).Add<AnswerRow>();
        stage.choiceBalls = stage.choiceBallBar.Node.NumberBalls(choices, BallSize);
        stage.rightBall = stage.choiceBalls[Array.IndexOf(choices, all)];
    }

    private static readonly Picture s_bar = Picture.Draw("bar of number balls", 760, 180, static p =>
    {
        p.Fill(Shape.Box(new(-375, -85, 750, 170), 85), Color.Rgb(0xE7C9F2));
        p.Fill(Shape.Box(new(-363, -73, 726, 146), 73), Color.Rgb(0xFFF8EA));
    });
}
