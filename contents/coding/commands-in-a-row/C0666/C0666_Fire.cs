/*
 * Shows a burning plant and turns it green once its event is invoked. Add puts plant, flames,
 * smoke and glitter on one terrace node. OnReset makes the plant dry and lets the flames flicker;
 * OnInvoke shrinks them and then reveals the green plant. Both reach the flames through a property
 * that first ends their earlier movement.
 */
namespace Tovana.Contents.Coding.C0666;

/// <summary>A dry plant on a terrace, in flames. With some water the fire goes out, and the plant gets green again.</summary>
public sealed class C0666_Fire : PlavoEventScript_EventObject
{
    /// <summary>How long the plant takes when the fire is out.</summary>
    public const float GreenSeconds = 0.5f;

    private const float FlickerSeconds = 0.23f;
    private const int Order = 10;

    private static readonly Color s_dry = Color.Rgb(0xB08A5C);

    private SpriteRenderer _plant = null!, _flames = null!;
    private ParticleSystem _smoke = null!, _glitter = null!;

    public static C0666_Fire Add(C0666_CodingStage stage, Picture plant, Vector2 at)
    {
        var cell = stage.Cell;
        var terrace = stage.Node.Picture(TownPictures.Terrace, at, cell * 0.86f, Order).Node;
        return terrace.Add<C0666_Fire>(fire =>
        {
            fire._plant = terrace.Picture(plant, new(0, cell * 0.16f), cell * 0.62f, Order + 1);
            fire._flames = terrace.Picture(Pictures.Get("fire"), new(0, cell * 0.2f), cell * 0.72f, Order + 2);
            fire._smoke = terrace.Effect(Particles.Smoke with
            {
                Loops = false,
                Duration = 0.5f,
                Rate = 14,
                Area = new(cell * 0.3f, 0),
                Size = (cell * 0.3f, cell * 0.44f),
                Life = (0.8f, 1.3f),
                Speed = (cell * 0.5f, cell * 0.8f),
            }, "smoke", new(0, cell * 0.25f));
            fire._glitter = terrace.Effect(Particles.Twinkle, "glitter", new(0, cell * 0.2f));
        });
    }

    /// <summary>
    /// The flames shrink for as long as the drone sprays, 2 seconds. What follows waits in the
    /// callback, so the plant turns green only after they are gone.
    /// </summary>
    protected override void OnInvoke() => Flames.ScaleTo(0, C0666_Drone.SpraySeconds).Ease(Ease.InQuad).OnComplete(() =>
    {
        _flames.Node.IsSwitchedOn = false;
        _smoke.PlayOnce();
        // White leaves the picture in its own colours, where s_dry had tinted it brown.
        _plant.Color = Color.White;
        _plant.Node.PopUp();
        SoundLoader.PlaySfxFromKey(C0666_SoundKey.d0262_04_smalldown);
        _glitter.PlayOnce();
    });

    protected override void OnReset()
    {
        _plant.Color = s_dry;
        _flames.Node.IsSwitchedOn = true;
        // OnInvoke leaves the flames at scale 0, so the flicker names its start, 1, instead of
        // going on from the present size.
        Flames.ScaleTo(new Vector3(1.06f, 1.16f, 1), FlickerSeconds).From(Vector3.One).BackAndForth();
    }

    /// <summary>The flames, free for their next movement.</summary>
    private Node Flames
    {
        get
        {
            // Merely reading this property stops the flames. Without it the flicker and the
            // shrinking would both set the same scale.
            Game.Tweens.Kill(_flames.Node);
            return _flames.Node;
        }
    }
}
