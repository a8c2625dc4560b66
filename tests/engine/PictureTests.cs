namespace Tovana.Engine.Tests;

/// <summary>Plain boxes before a camera, told apart by their colours.</summary>
public abstract class PictureTests : GameTests
{
    protected PictureTests() => Camera = new Node("camera").Add<Camera>();

    protected static Color Red { get; } = Color.Rgb(0xFF0000);
    protected static Color Green { get; } = Color.Rgb(0x00FF00);
    protected static Color Blue { get; } = Color.Rgb(0x0000FF);

    protected Camera Camera { get; }

    protected static Sprite Plain(float size) =>
        new(Picture.Draw("plain", size, size, painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new Vector2(size))), Color.White)));

    protected static SpriteRenderer Box(Color color, int order = 0, Node? parent = null) => new Node("box", parent).Add<SpriteRenderer>(box =>
        (box.Sprite, box.Color, box.SortingOrder) = (Plain(100), color, order));

    /// <summary>What shows at a place of the world, as a plain camera sees it.</summary>
    protected Color ColorAt(int x, int y)
    {
        Game.Step();
        using var picture = Game.Screen.TakePicture();
        return picture.GetPixel((picture.Width / 2) + x, 540 + y);
    }

    protected static void AssertNear(Color expected, Color actual)
    {
        Assert.Equal(expected.R, actual.R, 0.02f);
        Assert.Equal(expected.G, actual.G, 0.02f);
        Assert.Equal(expected.B, actual.B, 0.02f);
    }
}
