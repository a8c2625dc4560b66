using Tovana.Common.Utils.Lecture;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>
/// The choices of a block, in a bubble. In a script it opens beside the block, and covers neither what is to be counted nor the palette. A
/// tap anywhere else closes it, and so does a finger that came down on it and slides off. A tap on the block itself opens it anew.
/// </summary>
public sealed class PlavoCommandBlockSelectPanel : Component
{
    private const float Rim = 60;

    /// <summary>So much of its picture is empty on the side without a tail, or may lie over the end of the script.</summary>
    private const float FarRim = 30;

    /// <summary>The first one is choice 0.</summary>
    public IReadOnlyList<CodingButton> buttons = [];

    /// <summary>The bubble.</summary>
    public SpriteRenderer panelArea = null!;

    private bool _isPressed;

    /// <summary>Whose choices were shown last. Whoever pulls one out of the bubble closes it before the choice counts.</summary>
    private ISelectableCommandBlock? _shown;

    /// <summary>Told which choice the child takes, after the block has it.</summary>
    public event Action<int>? Chosen;

    /// <summary>The block whose choices are shown, or null.</summary>
    public ISelectableCommandBlock? Block { get; private set; }

    public void Show(ISelectableCommandBlock block)
    {
        (Block, _shown, _isPressed) = (block, block, false);
        Node.IsSwitchedOn = true;
        Follow();
        Node.Appear();
    }

    /// <summary>Whether it lies over something.</summary>
    public bool Covers(Node thing) => Block is not null && !thing.IsBelow(Node) && panelArea.Bounds.Contains(thing.Position.AsVector2());

    public void Hide()
    {
        Block = null;
        Node.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        for (var i = 0; i < buttons.Count; i++)
        {
            var number = i;
            buttons[i].OnClick += (_, _) => Choose(number);
        }
    }

    protected override void OnUpdate()
    {
        var isOutside = Game.Screen.MainCamera is { } camera && !panelArea.Bounds.Contains(camera.ScreenToWorld(Game.Input.Position, 0).AsVector2());
        if (Game.Input.WentDown())
            _isPressed = !isOutside;
        if (Block is not { ClickArea.IsAlive: true } || (isOutside && (Game.Input.WentDown() || (_isPressed && Game.Input.IsDown()))))
            Hide();
        else
            Follow();
    }

    private void Follow()
    {
        var place = Block is PlavoCommandBlock block ? Beside(block.Rect) : Block!.ClickArea.Node.Position + new Vector3(0, BlockPictures.ChoicesAbove, 0);
        if (Game.Screen.MainCamera is { } camera)
        {
            var (middle, room) = (camera.Node.Position.X, MathF.Max(0, (CameraUtils.WorldWidth(camera) - panelArea.Size.X) / 2));
            place.X = Math.Clamp(place.X, middle - room, middle + room);
        }
        Node.Position = place;
    }

    /// <summary>To the right of the block. Where the script has no room for it there, but to the left, it opens there.</summary>
    private Vector3 Beside(Rect block)
    {
        var (start, end) = (Node.Parent!.Position.X + CodingPieces.Left, Node.Parent.Position.X + CodingPieces.Right);
        // On the right there is the button that runs the script, on the left nothing. Only the rim of the bubble may lie beyond the screen.
        if (Game.Screen.MainCamera is { } camera)
            start = MathF.Min(start, camera.Node.Position.X - (CameraUtils.WorldWidth(camera) / 2) - Rim);
        panelArea.FlipX = block.Right + panelArea.Size.X > end + FarRim && block.Left - panelArea.Size.X > start;
        return new(panelArea.FlipX ? block.Left - (panelArea.Size.X / 2) : block.Right + (panelArea.Size.X / 2), block.Center.Y, 0);
    }

    private void Choose(int number)
    {
        _shown?.SetNumber(number);
        Hide();
        Chosen?.Invoke(number);
    }
}
