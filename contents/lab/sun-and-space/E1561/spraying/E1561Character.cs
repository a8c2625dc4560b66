/*
 * Keeps count of the sprays one frog has had, and shows the count in its skin, mood and gauge. Add
 * builds the figure with its touch area, gauge, hidden bottle and effects; the game then calls
 * Spray for each touch and afterwards reads IsWell and Line, which both follow from the same
 * count.
 */
namespace Tovana.Contents.Exp.E1561;

/// <summary>A frog whose skin gets greener with each spray of water. Half-way it is damp, and after the tenth one it is well.</summary>
public sealed class E1561Character : Component
{
    private const int DampAt = 5;
    /// <summary>
    /// The water shows on the frog after 0.25 of the 0.6 seconds; for the other 0.35 the bottle
    /// stays in sight.
    /// </summary>
    private const float SpraySeconds = 0.6f, ReachSeconds = 0.25f, BottleHeight = 200, Size = 1.3f, AboveHead = 62;

    /// <summary>
    /// Direction 184 points almost straight left, as the drops on the bottle do, because the bottle
    /// is held to the right of the frog.
    /// </summary>
    private static readonly ParticleSettings s_mist = Particles.Splash with
    {
        Bursts = [new(0, 16), new(0.12f, 14), new(0.24f, 12)],
        Also = [],
        Area = new(10, 30),
        Direction = 184,
        Spread = 46,
        Speed = (360, 720),
        Gravity = 420,
        Size = (14, 32),
    };

    private Dictionary<int, string> _lines = [];
    private SpriteRenderer _spray = null!;
    private ParticleSystem _mist = null!, _sparks = null!;
    private E1561_StepGauge _stepGauge = null!;
    /// <summary>
    /// Only Spray changes it. IsWell asks for exactly the highest count, so one spray more would
    /// make the frog unwell again; the game therefore checks IsWell before it sprays.
    /// </summary>
    private int _step;

    public SkeletonRenderer Frog { get; private set; } = null!;

    public bool IsWell => _step == E1561_StepGauge.MaxStepCount;

    /// <summary>What is said after the last spray, or nothing.</summary>
    public string Line => _lines.GetValueOrDefault(_step, "");

    /// <param name="lines">The keys of what is said after so many sprays.</param>
    public static E1561Character Add(Node parent, SkeletonData data, Vector2 feet, int order, Dictionary<int, string> lines)
    {
        var figure = parent.Figure(data, feet, Size, order);
        figure.Feel(Mood.Tired);
        // Both are heights above the feet, where the figure's node stands, so that bottle and
        // gauge fit a small frog as well as a tall one.
        var (neck, top) = (figure.Bone("head").Position.Y - feet.Y, figure.LocalBounds.Top);
        figure.Node.Area(new(300, top), new(0, top / 2));
        return figure.Node.Add<E1561Character>(frog =>
        {
            (frog.Frog, frog._lines) = (figure, lines);
            frog._stepGauge = E1561_StepGauge.Add(figure.Node, new(0, top + AboveHead), order);
            frog._spray = figure.Node.Picture(E1561Pictures.Sprayer, new(236, neck + 20), BottleHeight, order + 2);
            frog._spray.Node.IsSwitchedOn = false;
            frog._mist = figure.Node.Effect(s_mist, order: order + 3);
            frog._sparks = figure.Node.Effect(Particles.Twinkle, order: order + 3);
        });
    }

    /// <summary>One spray of water.</summary>
    public async Task Spray(CancellationToken token)
    {
        // Counts before the first wait, so the gauge moves at once, and Soak already sees the new
        // number.
        _step++;
        _stepGauge.SetOnProgress(_step);
        _spray.Node.IsSwitchedOn = true;
        _spray.Node.PopUp(ReachSeconds);
        SoundLoader.PlaySfxFromKey(E1561_SoundKey.Spray);
        _mist.PlayOnce(_spray.Node.Position + new Vector3(-60, 64, 0));
        await Wait.Seconds(ReachSeconds, token);
        Soak();
        await Wait.Seconds(SpraySeconds - ReachSeconds, token);
        _spray.Node.IsSwitchedOn = false;
    }

    /// <summary>The water shows.</summary>
    private void Soak()
    {
        // Only the fifth and the last spray change the skin. After the fourth, for instance, the
        // frog just plays "touch" and keeps its look.
        if (_step is not DampAt && !IsWell)
        {
            Frog.State.PlayOnce("touch");
            return;
        }
        Frog.Turn(IsWell ? FrogSkin.Well : FrogSkin.Damp);
        Frog.Feel(IsWell ? Mood.Glad : Mood.Calm);
        Frog.State.PlayOnce(IsWell ? "jump" : "correct");
        _sparks.PlayOnce(Frog.Node.Position + new Vector3(0, 220, 0));
        SoundLoader.PlaySfxFromKey(IsWell ? E1561_SoundKey.Twinkle2 : E1561_SoundKey.Twinkle1);
        if (IsWell)
            _stepGauge.Node.IsSwitchedOn = false;
    }
}
