namespace Tovana.Contents.Math.MO521.Scripts;

/// <summary>A robot without a head, held by its feet.</summary>
public sealed class MO521_SelectionRobot : Component
{
    /// <summary>Where the middle of a head comes to lie.</summary>
    public static readonly Vector2 Neck = new(0, 432);

    private static readonly PictureFilter s_edge = PictureFilter.Outline(Color.Rgb(0xFFF3A0), 9);

    public int number;
    public Node plate = null!;

    /// <summary>Where its head is set on.</summary>
    public Node neck = null!;
    public SpriteRenderer body = null!;

    /// <summary>A bright edge says that it waits for a touch.</summary>
    public void Light(bool isOn) => body.Filter = isOn ? s_edge : null;
}
