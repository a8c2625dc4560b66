namespace Tovana.Contents.Logic.LS609;

/// <summary>A place in the building. It opens when all that it rests on is there.</summary>
public sealed class LS609_InputBlock : Component
{
    public PlannedBlock kind = null!;
    public DropPlace inputTouch = null!;

    /// <summary>Shines while the place is open.</summary>
    public SpriteRenderer hintMark = null!;

    /// <summary>Whether the block is there.</summary>
    public bool isClear => !inputTouch.IsFree;

    public bool IsOpen { get; private set; }

    public static LS609_InputBlock Add(Node parent, PlannedBlock kind, Vector2 at, int order)
    {
        var gap = parent.Picture(kind.Gap, at, kind.Size.Y, order).Node;
        gap.Area(kind.Size);
        return gap.Add<LS609_InputBlock>(place =>
        {
            place.kind = kind;
            place.inputTouch = gap.Add<DropPlace>(drop => drop.Takes = piece => place.IsOpen && piece is LS609_Block block && place.Fits(block));
            place.hintMark = gap.Picture(kind.Gap.Silhouette(Colors.Yellow), Vector2.Zero, kind.Size.Y, order + 1);
        });
    }

    /// <summary>Whether this kind of block belongs here.</summary>
    public bool Fits(LS609_Block block) => (block.kind.Form, block.kind.Color) == (kind.Form, kind.Color);

    /// <summary>Blinks until its block is there.</summary>
    public void Open()
    {
        IsOpen = true;
        hintMark.Node.IsSwitchedOn = true;
        hintMark.Color = Color.White.WithAlpha(0.9f);
        hintMark.FadeTo(0, 0.7f).Ease(Ease.InOutCubic).BackAndForth(300);
    }

    /// <summary>Stops blinking.</summary>
    public void Fill() => hintMark.Node.IsSwitchedOn = false;

    protected override void OnCreate() => hintMark.Node.IsSwitchedOn = false;
}
