namespace Tovana.Contents.Math.Ants;

/// <summary>What is seen in the ground besides tunnels.</summary>
internal static class AntPieces
{
    private const float BallSize = 165;

    private static readonly Picture s_sign = Picture.Draw("leaf sign", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), AntEarth.Grass);
        p.Fill(Shape.Circle(84), Color.White);
    });

    private static readonly Picture s_place = Picture.Draw("empty place of an ant", 150, 34, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(146, 30))), Color.Rgb(0x8A5E3C, 0.55f)));

    public static SkeletonRenderer Ant(Node parent, Vector2 at, float width)
    {
        var ant = Animals.Get("ant");
        return parent.Figure(ant, at, width / ant.Bounds.Width, order: 20);
    }

    /// <summary>Shows where an ant is missing.</summary>
    public static Node EmptyPlace(Node parent, Vector2 feet, float width = 150) =>
        parent.Picture(s_place, feet + new Vector2(0, 8), s_place.Size.Y * width / s_place.Size.X, order: 8).Node;

    public static Node Sign(Node parent, string text, Vector2 at, float size)
    {
        var sign = new Node($"sign {text}", parent) { LocalPosition = new(at, 0) };
        sign.Picture(s_sign, default, size, order: 30);
        sign.Words(text, new(0, size * 0.02f), size * 0.68f, Colors.Ink, order: 31);
        return sign;
    }

    /// <summary>Balls with numbers in a row, one of which is the answer.</summary>
    public static void AddBalls(AntStage stage, IEnumerable<int> numbers, int answer, Vector2 at)
    {
        stage.answers = new Node("balls", stage.Node) { LocalPosition = new(at, 0) }.Add<AnswerRow>();
        stage.buttons = [.. numbers.Select(number => Ball(stage.answers.Node, number))];
        stage.rightButton = stage.buttons.First(ball => ball.Name == Name(answer));
    }

    private static string Name(int number) => $"ball {number}";

    private static Node Ball(Node row, int number)
    {
        var ball = new Node(Name(number), row);
        ball.Picture(Things.NumberBall($"{number}", Colors.Orange), default, BallSize, order: 45);
        ball.Area(new(BallSize));
        return ball;
    }
}
