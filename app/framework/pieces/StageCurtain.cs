using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>The curtain of a theatre, before all that stands on the stage. Open, it hangs in folds at both sides.</summary>
public sealed class StageCurtain : Component
{
    private const float Half = 1200, Seconds = 1.6f, Folded = 0.32f;

    private readonly List<Node> _halves = [];

    public bool IsOpen { get; private set; }

    internal static StageCurtain Add(Node parent, bool isOpen, Color color, int order)
    {
        var curtain = new Node("curtain", parent).Add<StageCurtain>();
        var (cloth, valance) = (Things.StageCloth(color), Things.Valance(color));
        foreach (var side in new[] { -1, 1 })
        {
            // It is gathered towards its outer edge.
            var half = new Node("half", curtain.Node) { LocalPosition = new(side * Half, 0, 0) };
            half.Picture(cloth, new(-side * cloth.Size.X / 2, 0), order: order);
            curtain._halves.Add(half);
        }
        curtain.Node.Picture(valance, new(0, 540 - (valance.Size.Y / 2)), order: order + 1);
        if (isOpen)
            curtain.Gather(Folded);
        curtain.IsOpen = isOpen;
        return curtain;
    }

    public Task Open() => Move(true);

    public Task Close() => Move(false);

    private Task Move(bool isOpen)
    {
        IsOpen = isOpen;
        return Tween.Value(() => _halves[0].LocalScale.X, Gather, isOpen ? Folded : 1, Seconds).On(Node).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
    }

    private void Gather(float share)
    {
        foreach (var half in _halves)
            half.LocalScale = new(share, 1, 1);
    }
}
