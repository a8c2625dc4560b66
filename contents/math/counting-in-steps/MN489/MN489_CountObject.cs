namespace Tovana.Contents.Math.MN489;

/// <summary>One of the things that are counted. Whoever points at each of them is heard: it hops, and that is no answer.</summary>
public sealed class MN489_CountObject : ClickableObject, IHearsChild
{
    private const float HopSeconds = 0.3f;

    private static readonly Vector2 s_hop = new(0, 16);

    /// <summary>It answers by itself, also while the child can't answer yet.</summary>
    bool IHearsChild.IsHearing => true;

    public override bool CanClick(PointerEvent pointer) => false;

    public override void OnPointerClick(PointerEvent pointer)
    {
        Node.PunchPlace(s_hop, HopSeconds, swings: 1);
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.mn607_08_pop);
    }
}
