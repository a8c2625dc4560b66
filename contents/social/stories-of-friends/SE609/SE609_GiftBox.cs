namespace Tovana.Contents.Social.SE609.Scripts;

/// <summary>A box whose lid flies off; then it puffs, and what was in it is out.</summary>
public sealed class SE609_GiftBox : Component
{
    private const float Height = 190, OpenSeconds = 0.7f, Leap = 260, Turn = 200;

    private Node _lid = null!;
    private ParticleSystem _explosion = null!;

    public static SE609_GiftBox Add(Node parent, Vector2 feet, Color color, int order)
    {
        var node = new Node("gift box", parent) { LocalPosition = new(feet + new Vector2(0, Height / 2), 0) };
        node.Picture(Things.Gift(color, isOpen: true), default, Height, order);
        var lid = node.Picture(Things.GiftLid(color), default, Height, order + 1).Node;
        // It outlasts the box.
        var explosion = parent.Effect(Particles.Clear, order: order + 2);
        return node.Add<SE609_GiftBox>(box => (box._lid, box._explosion) = (lid, explosion));
    }

    public async Task Open(CancellationToken visit)
    {
        _lid.SpinBy(Turn, OpenSeconds);
        _lid.ExFadeActive(false, OpenSeconds);
        await _lid.MoveBy(new(0, Leap), OpenSeconds).Ease(Ease.OutQuad).Finished(visit);
        SoundLoader.PlaySfxFromKey(SE609_SoundKey.ld407_02_boom);
        _explosion.PlayOnce(Node.Position);
        Node.ExFadeActive(false, OpenSeconds);
    }
}
