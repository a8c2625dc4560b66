namespace Tovana.Contents.Math.MM401;

/// <summary>The last snow: it melts while the child looks around.</summary>
public sealed class MM401_Snow : Component
{
    public float scaleTweenDuration = 5;

    protected override void OnStart() => Node.ScaleTo(0, scaleTweenDuration).Ease(Ease.InQuad).OnComplete(Node.Destroy);
}
