namespace Tovana.Contents.Math.MM404;

/// <summary>A little one out of snow: at a tap it jumps for joy, and then it melts away.</summary>
public sealed class MM404_MiniSnowman : Component
{
    private const float MeltSeconds = 0.5f;

    private bool _trigger;

    protected override void OnStart() => Node.Get<PlavoPlacementObject>()!.Tapped += _ => Melt();

    private void Melt()
    {
        if (_trigger)
            return;
        (_trigger, Node.Get<PlavoPlacementObject>()!.Enabled) = (true, false);
        Interact.Above(Node)?.ClickInteraction();
        SoundLoader.PlaySfxFromKey(MM404_SoundKey.mm404_06_snowman);
        Node.Get<SkeletonRenderer>()!.State.PlayOnce("touch", "idle").End += _ => Node.ScaleTo(new Vector3(1.4f, 0, 1), MeltSeconds).OnComplete(Node.Destroy);
    }
}
