namespace Tovana.Contents.Math.MO514.Scripts;

/// <summary>One of the eight fish.</summary>
public sealed class Fish : KrunetSpine
{
    /// <summary>Flies about it when it celebrates.</summary>
    public ParticleSystem successParticlePrefab = null!;

    public void Appear()
    {
        Node.PopUp(1, 0.7f).Ease(Ease.OutElastic);
        PlayAnim("idle");
    }

    public void WakeUp()
    {
        PlayAnim("idle");
        Node.Pulse();
    }

    public void JumpOn() => PlayAnim("jump", loop: false, speed: 2, callBack: () => PlayAnim("idle"));

    public void Celebrate()
    {
        PlayAnim("correct");
        KrunetUtil.ParticlePlay(successParticlePrefab, Node.Position);
    }
}
