namespace Tovana.Contents.Coding.Shows;

/// <summary>Something for the show, like fog: its button switches it on, and off again.</summary>
public class C1163_StageEffect : Component
{
    public ParticleSystem? particles;
    public string onSoundKey = "";

    public bool IsOn { get; private set; }

    public virtual void OnEffect()
    {
        IsOn = true;
        SoundLoader.PlayFromKey(onSoundKey);
        particles?.PlayOnce();
    }

    public virtual void OffEffect()
    {
        IsOn = false;
        particles?.Stop();
    }
}
