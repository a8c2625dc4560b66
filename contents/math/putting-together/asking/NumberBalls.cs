namespace Tovana.Contents.Math.Asking;

/// <summary>Balls with numbers, to be tapped.</summary>
public static class NumberBalls
{
    private const float Size = 178;

    public static string Name(int number) => $"ball {number}";

    public static Node[] Add(Node parent, IEnumerable<int> numbers, Color color) => [.. numbers.Select(number =>
    {
        var ball = new Node(Name(number), parent);
        ball.Picture(Things.NumberBall($"{number}", color), default, Size, order: 45);
        ball.Area(new(Size));
        return ball;
    })];
}
