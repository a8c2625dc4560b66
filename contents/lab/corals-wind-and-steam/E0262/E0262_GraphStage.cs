namespace Tovana.Contents.Exp.E0262;

/// <summary>The child sorts the films into a graph, and everybody is glad when it has been read.</summary>
public sealed class E0262_GraphStage : VisualPlayStage
{
    protected override Task Vanish(VisualTargetObject thing, Vector3 cell)
    {
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.SmartTouch);
        return base.Vanish(thing, cell);
    }

    protected override Task Leave()
    {
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.QuizClear);
        Node.Effect(Particles.Confetti, order: 60).PlayOnce();
        return base.Leave();
    }
}
