namespace Tovana.Contents.Coding.C0163;

/// <summary>A dinosaur that stays as it was told: it stands, sits or lies.</summary>
public sealed class Dinosaur : Component
{
    private const float SettleSeconds = 0.4f;
    private const int Jumps = 3;

    private SkeletonRenderer _figure = null!;

    /// <summary>Whether one hears how it lands.</summary>
    private bool _isHeard;

    public Pose Pose { get; private set; }

    public Node Head => _figure.Bone("head");

    public static Dinosaur Add(Node parent, SkeletonData kind, Vector2 at, float size, int order, bool isHeard = true)
    {
        var figure = parent.Figure(kind, at, size, order);
        return figure.Node.Add<Dinosaur>(own => (own._figure, own._isHeard) = (figure, isHeard));
    }

    public async Task Take(Pose pose, CancellationToken token)
    {
        // Whoever lies, sits or stands like that already makes no sound.
        var sound = pose == Pose ? "" : pose switch { Pose.Sits => C0163_SoundKey.SitDownEffectSound, Pose.Lies => C0163_SoundKey.KneelDownEffectSound, _ => C0163_SoundKey.StandEffectSound };
        Pose = pose;
        _figure.State.Set(0, pose switch { Pose.Sits => "sit", Pose.Lies => "lie", _ => "idle" }, loop: true);
        if (pose == Pose.Lies)
            Sound(sound);
        await Wait.Seconds(SettleSeconds, token);
        if (pose != Pose.Lies)
            Sound(sound);
    }

    /// <summary>Gets up first, and jumps three times.</summary>
    public async Task Jump(CancellationToken token)
    {
        if (Pose != Pose.Stands)
            await Take(Pose.Stands, token);
        Sound(C0163_SoundKey.AnimalSound5);
        for (var i = 0; i < Jumps; i++)
        {
            await Wait.Seconds(_figure.State.PlayOnce("jump").Duration, token);
            Sound(C0163_SoundKey.JumpEffectSound);
        }
    }

    /// <summary>Doesn't know what it was told.</summary>
    public void Wonder()
    {
        if (Pose == Pose.Stands)
            _figure.State.PlayOnce("curious");
    }

    public void Cheer() => _figure.State.Set(0, "clear", loop: true);

    private void Sound(string key)
    {
        if (_isHeard)
            SoundLoader.PlaySfxFromKey(key);
    }
}
