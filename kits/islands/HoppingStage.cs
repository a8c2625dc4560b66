using Tovana.Common.Script.BaseFramework.Cameras;

namespace Tovana.Modules.Islands;

/// <summary>Somebody hops along a row of islands, and each hop is counted.</summary>
public abstract class HoppingStage : StageBase
{
    /// <summary>The keys of what all such lectures have in their sound tables.</summary>
    public const string Bounce = "mn621_rabbit_bounce", Landing = "mn621_landing";

    private const float LookSeconds = 0.5f;

    public IslandRow islands = null!;
    public IslandHero hero = null!;


    /// <summary>The number of the island on which the hero stands.</summary>
    protected int AreaNumber => islands.First + Line.At;

    protected Island Here => islands[AreaNumber];

    protected HopLine Line { get; private set; } = null!;

    protected override void OnCreate()
    {
        Line = islands.HopsOf(hero);
        Line.StandAt(0);
        var camera = Game.Screen.MainCamera!.Node;
        camera.Position = camera.Position with { X = 0 };
    }

    /// <summary>One island on; the view goes along, and it is said which hop it was.</summary>
    protected async Task Hop(int count)
    {
        Follow(islands[AreaNumber + 1], LookSeconds);
        hero.Figure.State.PlayOnce("leap");
        SoundLoader.PlaySfxFromKey(Bounce);
        await Line.Hop(1).OrThrow();
        Land();
        await Pause(MathF.Max(0.4f, SpokenNumber.Say(count)));
    }

    /// <summary>The island gives way under the hero.</summary>
    protected void Land()
    {
        Here.Sink();
        SoundLoader.PlaySfxFromKey(Landing);
    }

    /// <summary>Looks at an island, but never back beyond the beginning of the row.</summary>
    protected void Follow(Island island, float seconds) => LookAt(MathF.Max(0, island.Node.Position.X), seconds);

    protected void LookAt(float x, float seconds) => Game.Screen.MainCamera!.GoTo(new(new(x, 0), Seconds: seconds));
}
