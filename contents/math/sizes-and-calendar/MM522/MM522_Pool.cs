namespace Tovana.Contents.Math.MM522.Scripts;

/// <summary>A pool, shallow or deep. Whoever comes in stands on its floor.</summary>
public sealed class MM522_Pool : DropPlace
{
    public bool isDeep;

    /// <summary>The waves on its water.</summary>
    public Node wave = null!;

    public ParticleSystem particle = null!;

    /// <summary>Somebody has come in.</summary>
    public void Splash(Node friend)
    {
        SoundLoader.PlaySfxFromKey(MM522_SoundKey.mm522_waterdrop2);
        particle.PlayOnce(wave.Position with { X = friend.Position.X });
        wave.Pulse(new Vector2(1, 1.8f), 0.5f, times: 3);
    }
}
