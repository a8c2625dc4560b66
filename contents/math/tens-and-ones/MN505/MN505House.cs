namespace Tovana.Contents.Math.MN505;

/// <summary>A house whose door opens.</summary>
public sealed class MN505House : Component
{
    private const float Height = 250, DoorWidth = 54, DoorHeight = 84, Ground = -112, OpenSeconds = 0.5f, Ajar = 0.2f;

    private static readonly Color s_wood = Color.Rgb(0x9A6B3F);

    private Node _door = null!;
    private float _size;

    /// <summary>Where somebody stands who steps out of the door.</summary>
    public Vector3 Doorstep => Node.ToWorld(new Vector3(0, Ground * _size, 0));

    /// <param name="parent">What it stands in.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="height">How high it is.</param>
    /// <param name="roof">The colour of its roof.</param>
    /// <param name="isLarge">Whether many live there.</param>
    /// <param name="order">What it lies on.</param>
    public static MN505House Add(Node parent, Vector2 at, float height, Color roof, bool isLarge = false, int order = 10)
    {
        var node = new Node("house", parent) { LocalPosition = new(at, 0) };
        node.Picture(House(roof, isLarge), default, height, order);
        return node.Add<MN505House>(house =>
        {
            house._size = height / Height;
            house._door = new("door", node) { LocalPosition = new(-DoorWidth / 2 * house._size, (Ground + (DoorHeight / 2)) * house._size, 0) };
            house._door.Picture(s_leaf, new(DoorWidth / 2 * house._size, 0), DoorHeight * house._size, order + 1);
        });
    }

    public void Open() => _door.ScaleTo(new Vector3(Ajar, 1, 1), OpenSeconds).Ease(Ease.OutQuad);

    /// <summary>It was opened before.</summary>
    public void StandOpen() => _door.LocalScale = new(Ajar, 1, 1);

    private static readonly Picture s_leaf = Picture.Draw("door of a village house", DoorWidth, DoorHeight, static p =>
    {
        p.Fill(Craft.Box(0, 0, DoorWidth, DoorHeight, 8), s_wood);
        p.Fill(Craft.Box(0, 0, DoorWidth - 16, DoorHeight - 16, 6), s_wood.Lighter(0.15f));
        p.Fill(Shape.Circle(new(15, -4), 5), Color.Rgb(0xFFD166));
    });

    private static Picture House(Color roof, bool isLarge)
    {
        var half = isLarge ? 170f : 96;
        return Picture.Draw($"village house {roof} {isLarge}", (half * 2) + 70, Height, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, Ground), new((half * 2) + 40, 20))), Color.Black.WithAlpha(0.12f));
            p.Fill(Craft.Box(half * 0.55f, 82, 26, 64, 4), roof.Darker(0.3f));
            p.Solid(Craft.Box(0, -42, half * 2, 140, 8), Color.Rgb(0xFFF1D6), 8);
            p.Solid(Shape.Rounded(14, new(-half - 30, 20), new(-half * 0.62f, 116), new(half * 0.62f, 116), new(half + 30, 20)), roof, 12);
            p.Fill(Craft.Box(0, Ground + (DoorHeight / 2), DoorWidth + 12, DoorHeight + 8, 10), roof.Darker(0.15f));
            p.Fill(Craft.Box(0, Ground + (DoorHeight / 2), DoorWidth, DoorHeight, 8), Color.Rgb(0x4A3A36));
            for (var x = 62f; x < half - 12; x += 62)
                foreach (var side in new[] { -1, 1 })
                {
                    p.Fill(Craft.Box(side * x, -36, 44, 48, 8), Color.White);
                    p.Fill(Craft.Box(side * x, -36, 34, 38, 5), Color.Rgb(0x9ADCF2));
                }
        });
    }
}
