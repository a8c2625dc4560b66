namespace Tovana.Engine.Tests;

public sealed class DrawingTests : GameTests
{
    [Fact]
    public void HigherOrdersAreDrawnOverLowerOnesWhateverTheHierarchySays()
    {
        new Node("camera").Add<Camera>();
        Show("front", 1, Color.Rgb(0x00FF00));
        Show("back", 0, Color.Rgb(0xFF0000));
        Game.Step();

        using var picture = Game.Screen.TakePicture(108);

        Assert.Equal(Color.Rgb(0x00FF00), picture.GetPixel(picture.Width / 2, picture.Height / 2));
    }

    private static void Show(string name, int order, Color color) => new Node(name).Add<SpriteRenderer>(renderer =>
    {
        renderer.Sprite = new Sprite(Picture.Draw(name, 100, 100, painter => painter.Fill(Shape.Circle(50), color)));
        renderer.SortingOrder = order;
    });
}
