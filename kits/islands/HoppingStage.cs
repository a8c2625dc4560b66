using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Modules.Islands;

/// <summary>Somebody hops along a row of islands, and a number is said at each landing.</summary>
public abstract class HoppingStage : StageBase
{
    private const float LookSeconds = 0.5f;

    public IslandRow islands = null!;
    public IslandHero hero = null!;

    /// <summary>The keys of a leap and of a landing.</summary>
    protected abstract (string Leap, string Landing) HopSounds { get; }

    /// <summary>The number of the island on which the hero stands.</summary>
    protected int AreaNumber => islands.NumberOf(Line.At);

    protected Island Here => islands.Islands[Line.At];

    protected HopLine Line { get; private set; } = null!;

    protected override void OnCreate()
    {
        Line = islands.HopsOf(hero);
        Line.StandAt(0);
        var camera = Game.Screen.MainCamera!.Node;
        camera.Position = camera.Position with { X = 0 };
    }

    /// <summary>One island on; the view goes along.</summary>
    /// <param name="word">What is said there.</param>
    protected async Task Hop(int word)
    {
        Follow(islands.Islands[Line.At + 1], LookSeconds);
        hero.Figure.State.PlayOnce("leap");
        SoundLoader.PlaySfxFromKey(HopSounds.Leap);
        await Line.Hop(1).OrThrow();
        Land();
        await Pause(MathF.Max(0.4f, SpokenNumber.Say(word)));
    }

    /// <summary>The island gives way under the hero.</summary>
    protected virtual void Land()
    {
        Here.Sink();
        SoundLoader.PlaySfxFromKey(HopSounds.Landing);
    }

    /// <summary>Looks at an island, but never back beyond the beginning of the row.</summary>
    protected void Follow(Island island, float seconds) => LookAt(MathF.Max(0, island.Node.Position.X), seconds);

    protected void LookAt(float x, float seconds) => Game.Screen.MainCamera!.GoTo(new(new(x, 0), Seconds: seconds));
}
