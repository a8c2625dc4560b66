namespace Tovana.Contents.Exp.E0461;

/// <summary>A heap of straw that flies about.</summary>
public sealed class E0461_Straw : E0461_InteractionObject
{
    private const float FlightSeconds = 1.2f;

    public ParticleSystem particle = null!;

    public override async Task React(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.e0162_leaf);
        particle.PlayOnce(Node.Position);
        Node.Pulse();
        await Wait.Seconds(FlightSeconds, token);
    }
}
