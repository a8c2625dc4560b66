/*
 * Lights a lamp in a chain of tweens: OnInvoke sends the spark from sparkFrom to the lamp, lets it
 * swell, and Shine then swaps it for the lit picture and a growing glow. C0566_CodingStage.Act
 * sets sparkFrom just before it invokes the event, and that order matters. OnReset puts the lamp
 * out again.
 */
namespace Tovana.Contents.Coding.C0566;

/// <summary>A lamp beside the way. A spark from a wand lights it, and then one sees the ground around it.</summary>
public sealed class C0566_Streetlamp : PlavoEventScript_EventObject
{
    /// <summary>
    /// C0566_CodingStage adds these for the length of a successful action, 2 seconds. The spark's
    /// share is 0.7 of flight and 0.8 of swelling.
    /// </summary>
    public const float SparkSeconds = 1.5f, GlowSeconds = 0.5f;

    private const int Order = 20;
    private const float FlightSeconds = 0.7f, SparkSwells = 1.6f;

    /// <summary>Where the spark comes from.</summary>
    public Vector3 sparkFrom;

    private SpriteRenderer _light = null!, _glow = null!;
    private Node _spark = null!;
    private ParticleSystem _glitter = null!;

    public static C0566_Streetlamp Add(C0566_CodingStage stage, Vector2 at)
    {
        var cell = stage.Cell;
        var lamp = stage.Node.Picture(NightPictures.Lamp(isLit: false), at, cell * 0.98f, Order).Node;
        return lamp.Add<C0566_Streetlamp>(own =>
        {
            // Order 6 keeps the glow below the lamp, while the lit picture at 21 covers the dark
            // one at 20.
            own._glow = lamp.Picture(NightPictures.Glow, default, cell * 3.2f, order: 6);
            own._light = lamp.Picture(NightPictures.Lamp(isLit: true), default, cell * 0.98f, Order + 1);
            own._spark = stage.Node.Picture(Pictures.Get("glowing star"), default, cell * 0.34f, order: 35).Node;
            own._glitter = lamp.Effect(Particles.Twinkle, "glitter", new(0, cell * 0.26f));
        });
    }

    protected override void OnInvoke()
    {
        (_spark.Position, _spark.LocalScale, _spark.IsSwitchedOn) = (sparkFrom, Vector3.One, true);
        _spark.JumpTo(_glitter.Node.Position, 60, FlightSeconds).OnComplete(() =>
        {
            _glitter.PlayOnce();
            _spark.ScaleTo(SparkSwells, SparkSeconds - FlightSeconds).OnComplete(Shine);
        });
    }

    protected override void OnReset()
    {
        // Stops the chain first, so that a spark still on its way does not light a lamp that was
        // just reset.
        Game.Tweens.Kill(_spark);
        _spark.IsSwitchedOn = _light.Node.IsSwitchedOn = _glow.Node.IsSwitchedOn = false;
    }

    private void Shine()
    {
        _spark.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(C0566_SoundKey.LampOn);
        _light.Node.IsSwitchedOn = _glow.Node.IsSwitchedOn = true;
        _glow.Node.ScaleTo(1, GlowSeconds).From(new(0.2f)).Ease(Ease.OutQuad);
    }
}
