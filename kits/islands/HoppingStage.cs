namespace Tovana.Modules.Islands;

/// <summary>Somebody hops along a row of islands, and a number is said at each landing.</summary>
public abstract class HoppingStage : StageBase
{
    protected const float LeastSeconds = 0.4f;

    private const float LookSeconds = 0.5f, LeapHeight = 130, LeapAnimationSeconds = 0.75f;

    public IslandRow islands = null!;
    public IslandHero hero = null!;

    /// <summary>The keys of a leap and of a landing.</summary>
    protected abstract (string Leap, string Landing) HopSounds { get; }

    /// <summary>Where the hero stands at first.</summary>
    protected virtual int Start => islands.First;

    /// <summary>How many islands a hop goes on; back, when it is below 0.</summary>
    protected int Stride { get; set; } = 1;

    /// <summary>The number of the island on which the hero stands.</summary>
    protected int AreaNumber => islands.NumberOf(Line.At);

    protected Island Here => islands.Islands[Line.At];

    protected HopLine Line { get; private set; } = null!;

    /// <summary>Whether all stages play in one place, so that the hero and the view come here from where the last one ended.</summary>
    protected virtual bool GoesOn => false;

    protected override void OnCreate()
    {
        Line = islands.HopsOf(hero);
        if (GoesOn && !IsFirstStage)
            return;
        Line.StandAt(islands.PlaceOf(Start));
        LookAtOnce(ViewOf(Here.Node.Position.X));
    }

    /// <summary>Behind the cover, whoever comes next finds the view as it was.</summary>
    protected override void OnDisable()
    {
        if (!GoesOn && Game.Screen.MainCamera.Alive())
            LookAtOnce(0);
    }

    /// <summary>One hop on; the view goes along.</summary>
    /// <param name="word">What is said there.</param>
    protected async Task Hop(int word)
    {
        SoundLoader.PlaySfxFromKey(HopSounds.Leap);
        await Leap(islands.Islands[Line.At + Stride]);
        Land();
        await Pause(SecondsToListen(SpokenNumber.Say(word)));
    }

    /// <summary>How long it takes after a landing until the next hop can begin.</summary>
    /// <param name="said">The length of what is said there.</param>
    protected virtual float SecondsToListen(float said) => MathF.Max(LeastSeconds, said);

    /// <summary>The way to the next island.</summary>
    protected virtual async Task Leap(Island next)
    {
        Follow(next, LookSeconds);
        hero.Figure.State.PlayOnce("leap");
        await Line.Leap(Stride);
    }

    /// <summary>The same, as slowly as a lecture likes.</summary>
    protected async Task Leap(Island next, float seconds)
    {
        Follow(next, seconds);
        hero.Figure.State.PlayOnce("leap").TimeScale = MathF.Min(1, LeapAnimationSeconds / seconds);
        await hero.Node.JumpTo(next.Landing.Position, LeapHeight, seconds).Finished(Visit);
        Line.Arrive(Line.At + Stride);
    }

    /// <summary>The island gives way under the hero.</summary>
    protected virtual void Land()
    {
        Here.Sink();
        SoundLoader.PlaySfxFromKey(HopSounds.Landing);
    }

    protected void Follow(Island island, float seconds) => LookAt(ViewOf(island.Node.Position.X), seconds);

    /// <summary>Where the camera is to show a place of the row: never back beyond its beginning.</summary>
    protected virtual float ViewOf(float x) => MathF.Max(0, x);

    protected void LookAt(float x, float seconds) => Game.Screen.MainCamera!.GoTo(new(new(x, 0), Seconds: seconds));

    protected void LookAtOnce(float x)
    {
        var camera = Game.Screen.MainCamera!.Node;
        camera.Position = camera.Position with { X = x };
    }
}
