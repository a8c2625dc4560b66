namespace Tovana.Modules.Common.Holvan;

/// <summary>Shows the effects below its node by their names.</summary>
public sealed class EffectMgr : Component
{
    /// <summary>A name that nothing has does nothing.</summary>
    /// <param name="lifeTime">How long one without an end goes on.</param>
    public void EffectPlay(string effectname, float delayTime = 0, float lifeTime = 0)
    {
        if (Node.Named(effectname)?.Find<ParticleSystem>() is { } effect)
            DelayCallUtils.DelayCallCoroutine(this, delayTime, () => effect.PlayOnce(seconds: lifeTime));
    }

    /// <summary>Hides one that is shown.</summary>
    public void deleteEff(string effectname)
    {
        if (Node.Named(effectname) is { } effect)
            effect.IsSwitchedOn = false;
    }
}
