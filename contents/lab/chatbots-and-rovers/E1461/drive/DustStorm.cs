using Tovana.Contents.Exp.E1461.Scripts;
using Tovana.Modules.Drives;
using Tovana.Modules.Shows;

namespace Tovana.Contents.Exp.E1461;

/// <summary>Red dust that the wind drives towards the rover on a part of its way.</summary>
public sealed class DustStorm : Component
{
    private const float Thick = 0.42f, ComesIn = 0.8f, Lean = 4, FromRight = 1250;

    private static readonly ParticleSettings s_dust = Particles.Puff with
    {
        Colors = [Color.Rgb(0xE9A27C), Color.Rgb(0xD98560), Color.Rgb(0xF3BE9C)],
        Bursts = [],
        Loops = true,
        Rate = 26,
        Area = new(60, 960),
        Direction = 182,
        Spread = 8,
        Speed = (1100, 1700),
        Drag = 0,
        Life = (1.6f, 2.1f),
        Size = (70, 230),
        Opacity = new Curve((0, 0), (0.1f, 0.55f), (0.8f, 0.5f), (1, 0)),
    };

    private SpriteRenderer _haze = null!;
    private ParticleSystem _dust = null!;
    private Noise _wind = null!;
    private Drive _drive = null!;

    /// <summary>Where it blows.</summary>
    public float From { get; private set; }
    public float To { get; private set; }

    public static DustStorm Add(Node stage, Drive drive, float from, float to)
    {
        var node = new Node("dust storm", stage);
        return node.Add<DustStorm>(storm =>
        {
            (storm._drive, storm.From, storm.To) = (drive, from, to);
            storm._haze = node.Picture(s_haze, default, Backdrop.Height, order: 180);
            storm._haze.Color = Color.White.WithAlpha(0);
            storm._dust = node.Effect(s_dust, at: new(FromRight, 0), order: 181);
            storm._wind = node.Add<Noise>();
        });
    }

    /// <summary>The rover leans into the wind as long as it blows.</summary>
    public void Blow(bool isBlowing)
    {
        _haze.FadeTo(isBlowing ? Thick : 0, ComesIn);
        _drive.car.Node.TurnLocalTo(isBlowing ? -Lean : 0, ComesIn);
        if (isBlowing)
        {
            _dust.Play();
            _wind.Begin(E1461_SoundKey.storm);
            return;
        }
        _dust.Stop();
        _wind.Fade(Lifetime.Token).Quietly();
    }

    protected override void OnLateUpdate() => Node.ExSetPositionX(Game.Screen.MainCamera!.Node.Position.X);

    private static readonly Picture s_haze = Picture.Draw("red haze", Backdrop.Width, Backdrop.Height, static p =>
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Color.Rgb(0xE08F68)));
}
