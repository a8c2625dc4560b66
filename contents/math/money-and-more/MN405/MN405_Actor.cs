namespace Tovana.Contents.Math.MN405;

/// <summary>A musician, who sleeps until the child taps him.</summary>
public sealed class MN405_Actor : Component
{
    private const float Size = 1.2f, InstrumentHeight = 190;
    private const int Order = 20;

    public SkeletonRenderer anim = null!;

    /// <summary>The light in which he plays, and the notes that fly from him.</summary>
    public SpriteRenderer lightEffect = null!;
    public ParticleSystem activeEffect = null!;

    /// <summary>The key of his part of the music.</summary>
    public string part = "";

    /// <summary>What he does while he plays.</summary>
    public string act = "dance";

    public bool IsPlaying { get; private set; }

    public static MN405_Actor Add(Node parent, SkeletonData musician, string instrument, string act, string part, Vector2 at)
    {
        var actor = new Node(instrument, parent) { LocalPosition = new(at, 0) }.Add<MN405_Actor>(own => (own.act, own.part) = (act, part));
        actor.lightEffect = actor.Node.Picture(s_light, new(0, (s_light.Size.Y / 2) - 60), order: Order - 10);
        actor.anim = actor.Node.Figure(musician, Vector2.Zero, Size, Order);
        actor.anim.Hold(Pictures.Get(instrument), InstrumentHeight);
        actor.activeEffect = actor.Node.Effect(Particles.Notes, at: new(60, 380), order: Order + 20);
        actor.activeEffect.PlaysAtOnce = false;
        actor.Node.Area(new(300, 520), new(0, 230));
        return actor;
    }

    public void Sleep()
    {
        IsPlaying = false;
        lightEffect.Node.IsSwitchedOn = false;
        anim.State.Set(0, "sleep", loop: true);
    }

    public void StartSong()
    {
        IsPlaying = true;
        lightEffect.Node.IsSwitchedOn = true;
        lightEffect.Color = Color.White.WithAlpha(0);
        lightEffect.FadeTo(1, 0.3f);
        activeEffect.Play();
        anim.State.Set(0, act, loop: true);
    }

    /// <summary>Takes a bow.</summary>
    public void EndStage()
    {
        activeEffect.Stop();
        anim.State.Set(0, "clear", loop: true);
    }

    private static readonly Picture s_light = Picture.Draw("spotlight on a musician", 380, 900, static p =>
    {
        var light = Color.Rgb(0xFFF2B0);
        p.Fill(Shape.Polygon(new(-40, 450), new(40, 450), new(180, -390), new(-180, -390)), Paint.Linear(new(0, 450), new(0, -400), light.WithAlpha(0.1f), light.WithAlpha(0.5f)));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -390), new(370, 80))), light.WithAlpha(0.7f));
    });
}
