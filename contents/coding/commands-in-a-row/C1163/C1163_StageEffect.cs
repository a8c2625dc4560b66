namespace Tovana.Contents.Coding.C1163;

/// <summary>Something for the show that its button starts. It is over by itself.</summary>
public sealed class C1163_StageEffect : Component
{
    public ParticleSystem particles = null!;
    public string onSoundKey = "";

    /// <summary>How long it goes on.</summary>
    public float duration = 3;

    public void OnEffect()
    {
        SoundLoader.PlayFromKey(onSoundKey);
        particles.PlayOnce(seconds: duration);
    }
}
