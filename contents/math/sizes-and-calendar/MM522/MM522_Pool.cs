namespace Tovana.Contents.Math.MM522.Scripts;

/// <summary>A pool, shallow or deep. Whoever comes in stands on its floor.</summary>
public sealed class MM522_Pool : DropPlace
{
    public bool isDeep;

    /// <summary>The waves on its water.</summary>
    public Node wave = null!;

    public ParticleSystem particle = null!;

    /// <summary>Where one can still stand, seen from the pool.</summary>
    public List<Vector2> free = [];

    /// <summary>Whoever comes in stands where it is nearest.</summary>
    public Vector3 Take(Vector3 from)
    {
        var spot = free.MinBy(spot => Vector3.Distance(Node.ToWorld(new Vector3(spot, 0)), from));
        if (free.Count > 1)
            free.Remove(spot);
        return new(spot, 0);
    }

    /// <summary>Somebody has come in.</summary>
    public void Splash(Node friend)
    {
        SoundLoader.PlaySfxFromKey(MM522_SoundKey.mm522_waterdrop2);
        particle.PlayOnce(wave.Position with { X = friend.Position.X });
        wave.Pulse(new Vector2(1, 1.8f), 0.5f, times: 3);
    }
}
