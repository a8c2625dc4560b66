namespace Tovana.Contents.Math.Ants;

/// <summary>What is seen in the ground besides tunnels.</summary>
internal static class AntPieces
{
    private static readonly Picture s_place = Picture.Draw("empty place of an ant", 150, 34, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(146, 30))), Color.Rgb(0x8A5E3C, 0.55f)));

    public static SkeletonRenderer Ant(Node parent, Vector2 at, float width)
    {
        var ant = Animals.Get("ant");
        var size = width / ant.Bounds.Width;
        var figure = parent.Figure(ant, at, size, order: 20);
        // A finger may be a little above it.
        figure.Node.Area((ant.Bounds.Size * size) + new Vector2(0, 40), ant.Bounds.Center * size);
        return figure;
    }

    /// <summary>Shows where an ant is missing.</summary>
    public static Node EmptyPlace(Node parent, Vector2 feet, float width = 150) =>
        parent.Picture(s_place, feet + new Vector2(0, 8), s_place.Size.Y * width / s_place.Size.X, order: 8).Node;

    public static Node Sign(Node parent, string text, Vector2 at, float size) => parent.NumberSign(text, at, size, AntEarth.Grass, order: 30).Node;

    /// <summary>Balls with numbers in a row, one of which is the answer.</summary>
    public static void AddBalls(AntStage stage, int[] numbers, int answer, Vector2 at)
    {
        stage.answers = new Node("balls", stage.Node) { LocalPosition = new(at, 0) }.Add<AnswerRow>();
        stage.buttons = stage.answers.Node.NumberBalls(numbers, size: 165);
        stage.rightButton = stage.buttons[Array.IndexOf(numbers, answer)];
    }
}
