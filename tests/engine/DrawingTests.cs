namespace Tovana.Engine.Tests;

public sealed class DrawingTests
{
    [Fact]
    public void HigherOrdersAreDrawnOverLowerOnesWhateverTheHierarchySays()
    {
        using var game = new Game();
        using var here = game.Enter();
        new Node("camera").Add<Camera>();
        Show("front", 1, Color.Rgb(0x00FF00));
        Show("back", 0, Color.Rgb(0xFF0000));
        game.Step();

        using var picture = game.Screen.TakePicture(108);

        Assert.Equal(Color.Rgb(0x00FF00), picture.GetPixel(picture.Width / 2, picture.Height / 2));
    }

    private static void Show(string name, int order, Color color) => new Node(name).Add<SpriteRenderer>(renderer =>
    {
        renderer.Sprite = new Sprite(Picture.Draw(name, 100, 100, painter => painter.Fill(Shape.Circle(50), color)));
        renderer.SortingOrder = order;
    });
}
