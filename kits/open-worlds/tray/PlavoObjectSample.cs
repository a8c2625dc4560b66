namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>What lies in the tray for the child to pull out, as often as it likes. Where there are several kinds, they come in turn.</summary>
public sealed class PlavoObjectSample : DragEventObject
{
    private const float TweenSeconds = 0.5f, MostStretch = 0.5f;

    public ObjectPair[] objectPairs = [];
    public Image sampleImage = null!;

    private int _made;
    private Tween? _scaleTween;

    public ObjectPair Next => objectPairs[_made % objectPairs.Length];

    public override bool CanBeginDrag(PointerEvent pointer) =>
        _scaleTween is not { IsActive: true } && Interact.Above(Node) is { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>Follows the finger a little before it lets go of the thing.</summary>
    internal void Stretch(float share) => sampleImage.Node.LocalScale = new(1, 1 + (Math.Clamp(share, 0, 1) * MostStretch), 1);

    internal void SpringBack() => _scaleTween = sampleImage.Node.ScaleTo(1, TweenSeconds);

    internal bool Holds(PlavoPlacementObject thing) => Array.Exists(objectPairs, pair => pair.ObjectType == thing.GetObjectType());

    internal PlavoPlacementObject CreateObject()
    {
        var thing = Next.Make();
        _made++;
        sampleImage.Sprite = new Sprite(Next.OutlineSprite);
        sampleImage.Node.LocalScale = Vector3.Zero;
        _scaleTween = sampleImage.Node.ScaleTo(1, TweenSeconds);
        return thing;
    }
}
