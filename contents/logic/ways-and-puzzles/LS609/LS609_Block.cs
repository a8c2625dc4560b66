namespace Tovana.Contents.Logic.LS609;

/// <summary>A loose block. What is its kind is its form and its color.</summary>
public sealed class LS609_Block : LoosePiece
{
    private const float HopHeight = 400;

    public PlannedBlock kind = null!;

    public static LS609_Block Add(Node parent, PlannedBlock kind, Vector2 at, int order)
    {
        var node = parent.Picture(kind.Picture, at, kind.Size.Y, order).Node;
        node.Name = $"{kind.Form}";
        node.Area(kind.Size);
        return node.Add<LS609_Block>(block => block.kind = kind);
    }

    /// <summary>It makes itself small, and hops.</summary>
    protected override Tween Homeward(float seconds)
    {
        Node.Pulse(0.5f, seconds);
        return Node.JumpTo(Node.Parent!.ToWorld(Home), HopHeight, seconds);
    }
}
