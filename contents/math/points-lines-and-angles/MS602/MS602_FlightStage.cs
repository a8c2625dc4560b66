namespace Tovana.Contents.Math.MS602;

/// <summary>A rocket lands. The child sends it off, sees which line it draws, and hears what such a line is called.</summary>
public sealed class MS602_FlightStage : StageBase, IShowsOnCard
{
    private const float SecondsToWiden = 2, TwinkleAfter = 0.7f;

    public MS602_Spaceship ship = null!;

    /// <summary>Where it lands.</summary>
    public Node from = null!;

    /// <summary>Where it flies to, if it ends anywhere.</summary>
    public Node? to;

    /// <summary>Where it flies that ends nowhere.</summary>
    public float degrees;

    /// <summary>How much the camera shows above its middle until the rocket flies.</summary>
    public float closeUp = Screen.Height / 2;

    public ParticleSystem clear = null!;

    /// <summary>The keys of what is said before the task, of the task, and about the line.</summary>
    public string opening = "", task = "", name = "";

    /// <summary>The keys of what is said after the flight.</summary>
    public string[] flown = [];

    /// <summary>How long one hears about the line until it sparkles.</summary>
    public float sparkleAfter;

    Node? IShowsOnCard.OnCard => ship.rockets[0].Node;

    /// <summary>Of two rockets either will do.</summary>
    protected override bool IsAllRight => true;

    public override void ActivateStage()
    {
        base.ActivateStage();
        Game.Screen.MainCamera!.Size = closeUp;
    }

    protected override async Task Run()
    {
        ship.Land(from, to, degrees);
        await Pause(MS602_Spaceship.LandingSeconds);
        ship.Settle();
        TellAndAsk(opening, task);
        await Choose([.. ship.rockets.Select(static rocket => rocket.Node)], task);
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.mo523_01_smalldrop);
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.e0263_13_clear);
        Game.Screen.MainCamera!.ZoomTo(Screen.Height / 2, SecondsToWiden);
        ship.Fly();
        await Pause(MS602_Spaceship.FlightSeconds);
        // Two lines become one.
        if (ship.Kind == LineKind.Straight)
            SoundLoader.PlaySfxFromKey(MS602_SoundKey.c0662_upgrade_4);
        clear.PlayOnce(new(ship.line.Middle, 0));
        ship.Harden();
        await Pause(MS602_Spaceship.HardeningSeconds);
        if (ship.Kind == LineKind.Ray)
            Twinkle().Forget();
        foreach (var line in flown)
            await Say(line);
        Sparkle().Forget();
        ship.line.Swell(2);
        await Say(name);
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.mn616_stageclear_3);
        await Pause(0.8f);
        CompleteStage();
    }

    protected override void OnCreate() => ship.line.Node.IsSwitchedOn = false;

    private async Task Sparkle()
    {
        await Pause(sparkleAfter);
        clear.PlayOnce(new(ship.line.Middle, 0));
    }

    /// <summary>A last greeting from where the rocket was seen last.</summary>
    private async Task Twinkle()
    {
        await Pause(TwinkleAfter);
        Node.Effect(Particles.Burst, order: 60).PlayOnce(new(ship.line.End, 0));
    }
}
