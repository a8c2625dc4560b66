namespace Tovana.Stock;

/// <summary>Puts up what stands at a place as soon as somebody sees it, so that it is as the child has left it.</summary>
internal sealed class Furnishings : Component
{
    public Action<Node> Things { get; set; } = null!;

    protected override void OnCreate() => Things(Node);
}
