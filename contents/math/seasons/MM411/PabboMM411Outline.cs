namespace Tovana.Contents.Math.MM411;

/// <summary>A grey flower that waits for its colours, and then sways in the wind.</summary>
public sealed class PabboMM411Outline : Component
{
    public SkeletonRenderer figure = null!;
    public SkeletonData colours = null!;

    public void Bloom()
    {
        figure.Data = colours;
        figure.State.PlayOnce("correct", "idle");
        figure.Node.ExFadeTo(1, 0.3f);
        figure.Node.Add<PabboSwing>(swing => (swing.fAngle, swing.fSpeed, swing.fLerp) = (5, 1.6f, Node.Position.X));
        figure.Node.Effect(Particles.Twinkle, at: new(0, 110)).PlayOnce();
    }
}
