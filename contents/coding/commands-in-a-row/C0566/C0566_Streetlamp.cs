namespace Tovana.Contents.Coding.C0566;

/// <summary>A lamp beside the way. A spark from a wand lights it, and then one sees the ground around it.</summary>
public sealed class C0566_Streetlamp : PlavoEventScript_EventObject
{
    public const float SparkSeconds = 0.7f, GlowSeconds = 0.8f;

    private const int Order = 20;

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
            own._glow = lamp.Picture(NightPictures.Glow, default, cell * 3.2f, order: 6);
            own._light = lamp.Picture(NightPictures.Lamp(isLit: true), default, cell * 0.98f, Order + 1);
            own._spark = stage.Node.Picture(Pictures.Get("glowing star"), default, cell * 0.34f, order: 35).Node;
            own._glitter = lamp.Effect(Particles.Twinkle, "glitter", new(0, cell * 0.26f));
        });
    }

    protected override void OnInvoke()
    {
        (_spark.Position, _spark.IsSwitchedOn) = (sparkFrom, true);
        _spark.JumpTo(_glitter.Node.Position, 60, SparkSeconds).OnComplete(() =>
        {
            _spark.IsSwitchedOn = false;
            SoundLoader.PlaySfxFromKey(C0566_SoundKey.LampOn);
            _glitter.PlayOnce();
            _light.Node.IsSwitchedOn = _glow.Node.IsSwitchedOn = true;
            _glow.Node.ScaleTo(1, GlowSeconds).From(new(0.2f)).Ease(Ease.OutQuad);
        });
    }

    protected override void OnReset()
    {
        Game.Tweens.Kill(_spark);
        _spark.IsSwitchedOn = _light.Node.IsSwitchedOn = _glow.Node.IsSwitchedOn = false;
    }
}
