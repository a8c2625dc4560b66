/*
 * Moves Vezo to the right in hops, with a rest before each, while the dance loops. The base class
 * calls Move only when he is neither held nor falling, and Go restarts the rhythm after a landing.
 */
namespace Tovana.Contents.Math.MM406;

/// <summary>Vezo, who dances and hops over the stage.</summary>
public sealed class MM406_Mini : MM406_DragActor
{
    private const float HopSpeed = 500, HopSeconds = 0.35f, Rest = 0.45f;

    private float _time;

    protected override int Way => 1;

    protected override void Go()
    {
        _time = 0;
        Figure.State.Set(0, "dance", loop: true);
    }

    protected override void Move()
    {
        // Read before the time advances, so the foot sounds once per hop, in the frame that passes
        // 0.45 seconds. A hop then covers about 500 * 0.35 = 175 units.
        var wasResting = _time < Rest;
        _time += Game.Clock.Step;
        if (_time < Rest)
            return;
        if (wasResting)
            SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_05_minifoot);
        Node.LocalPosition += new Vector3(HopSpeed * Game.Clock.Step, 0, 0);
        if (_time > Rest + HopSeconds)
            _time = 0;
    }

    protected override void Lift()
    {
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_06_miniup);
        Figure.State.Set(0, "surprise", loop: true);
    }

    protected override void Land() => SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_06_minidown);
}
