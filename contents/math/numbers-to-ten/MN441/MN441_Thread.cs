namespace Tovana.Contents.Math.MN441;

/// <summary>The thread by which a caterpillar hangs from the bough, wherever it is taken.</summary>
public sealed class MN441_Thread : Component
{
    private const float Width = 5, Bough = 470, Back = 90;

    private LineRenderer _line = null!;

    protected override void OnCreate() => _line = new Node("thread", Node.Parent).Add<LineRenderer>(static line =>
        (line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (Width, Width, Color.Rgb(0xFFF6DC), SortingLayers.Object, 15));

    protected override void OnUpdate() => _line.SetPoints(Node.Position with { Y = Bough }, Node.Position + new Vector3(0, Back, 0));
}
