/*
 * Swings a row of beams while the effect is on, and hides them when it goes off and when the
 * component is created.
 */
namespace Tovana.Contents.Coding.C0665;

/// <summary>Searchlights that sweep over the sky.</summary>
public sealed class C0665_LightEffect : C1163_StageEffect
{
    private const float Reach = 24, Pace = 1.1f, Apart = 1.7f;

    /// <summary>Each turns round its foot.</summary>
    public IReadOnlyList<Node> beams = [];

    public override void OnEffect()
    {
        base.OnEffect();
        Switch(true);
    }

    public override void OffEffect()
    {
        base.OffEffect();
        Switch(false);
    }

    protected override void OnCreate() => Switch(false);

    protected override void OnUpdate()
    {
        if (!IsOn)
            return;
        // The sine keeps each beam within 24 to either side of upright, and the 1.7 between
        // neighbours keeps them from swinging in step.
        foreach (var (i, beam) in beams.Index())
            beam.LocalAngles = new(0, 0, MathF.Sin((float)(Game.Clock.Time * Pace) + (i * Apart)) * Reach);
    }

    private void Switch(bool isOn)
    {
        foreach (var beam in beams)
            beam.IsSwitchedOn = isOn;
    }
}
