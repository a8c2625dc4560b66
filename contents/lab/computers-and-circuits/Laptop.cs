namespace Tovana.Contents.Exp;

/// <summary>A laptop that stands open. Its keyboard lifts off, and one sees what is inside; the screen shows what the scene puts there.</summary>
public sealed class Laptop : Component
{
    private const float Lifted = 55, Away = 1000, PullSeconds = 0.5f, FlySeconds = 1;

    private Node _keyboard = null!;

    /// <summary>The middle of the screen. What lies there is a little smaller than <see cref="LaptopPictures.ScreenSize"/>.</summary>
    public Node Screen { get; private set; } = null!;

    /// <summary>What lies below the keyboard; its origin is the middle of the hinge.</summary>
    public Node Inside { get; private set; } = null!;

    /// <summary>Whether one sees what is inside.</summary>
    public bool IsOpen => !_keyboard.IsSwitchedOn;

    /// <param name="hinge">Its screen stands above, its lower half lies below.</param>
    /// <param name="order">It takes this one and the thirty above it: what lies inside has the tenth to the nineteenth, what is on the screen the second to the ninth.</param>
    /// <param name="board">What covers the bottom of the case, as the mainboard does.</param>
    public static Laptop Add(Node parent, Vector2 hinge, int order, float size = 1, Picture? board = null)
    {
        var node = new Node("laptop", parent) { LocalPosition = new(hinge, 0), LocalScale = new(size, size, 1) };
        return node.Add<Laptop>(own =>
        {
            node.Picture(LaptopPictures.Lid, default, order: order);
            node.Picture(LaptopPictures.Case, default, order: order);
            own.Screen = new Node("screen", node) { LocalPosition = new(LaptopPictures.ScreenMiddle, 0) };
            own.Inside = new Node("inside", node);
            if (board is not null)
                own.Inside.Picture(board, default, order: order + 9);
            own._keyboard = node.Picture(LaptopPictures.Keyboard, default, order: order + 30).Node;
        });
    }

    /// <summary>The keyboard comes loose, and flies off.</summary>
    public async Task Open(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.e0561_notebookclose_04);
        await _keyboard.MoveLocalYTo(Lifted, PullSeconds).Ease(Ease.OutBack).Finished(token);
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.c0162_07_down_02);
        await _keyboard.MoveLocalYTo(Away, FlySeconds).Finished(token);
        _keyboard.IsSwitchedOn = false;
    }

    /// <summary>It comes back, and snaps in.</summary>
    public async Task Close(CancellationToken token)
    {
        _keyboard.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.c0162_07_down_02);
        await _keyboard.MoveLocalYTo(Lifted, FlySeconds).Finished(token);
        await _keyboard.MoveLocalYTo(0, PullSeconds).Ease(Ease.InBack).Finished(token);
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.e0561_notebookclose_03);
    }
}
