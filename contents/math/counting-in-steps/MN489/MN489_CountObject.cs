namespace Tovana.Contents.Math.MN489;

/// <summary>One of the things that are counted. Whoever points at each of them is heard: it hops, and that is no answer.</summary>
public sealed class MN489_CountObject : ClickableObject, IHearsChild
{
    private const float HopSeconds = 0.3f;

    /// <summary>Whoever hasn't pointed at anything for so long doesn't count any more.</summary>
    private const float SecondsToGoOn = 5;

    private static readonly Vector2 s_hop = new(0, 16);

    private double _countsUntil;

    /// <summary>Whether the child has just pointed at it, and may go on with the next one.</summary>
    public bool IsCounted => Game.Clock.Time < _countsUntil;

    /// <summary>It answers by itself, also while the child can't answer yet.</summary>
    bool IHearsChild.IsHearing => true;

    public override bool CanClick(PointerEvent pointer) => false;

    public override void OnPointerClick(PointerEvent pointer)
    {
        _countsUntil = Game.Clock.Time + SecondsToGoOn;
        Node.PunchPlace(s_hop, HopSeconds, swings: 1);
        SoundLoader.PlaySfxFromKey(MN489_SoundKey.mn607_08_pop);
    }
}
