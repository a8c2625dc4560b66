namespace Tovana.Modules.Pabbo;

/// <summary>Stretches up and squats down, and lets the effects below it play.</summary>
public sealed class PabboInteraction : Answer
{
    /// <summary>By which share it becomes narrower and higher, and then wider and lower.</summary>
    public float fScale = 0.25f;

    public PabboInteraction() => fTime = 0.6f;

    protected override Tween Make()
    {
        foreach (var effect in Node.FindAll<ParticleSystem>())
            effect.Play(withChildren: false);
        return Node.PunchScale(new Vector2(-fScale, fScale), fTime, swings: 2);
    }
}
