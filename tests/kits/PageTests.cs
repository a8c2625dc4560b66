using Tovana.Common.Script.Manager.Home;
using Tovana.Modules.Common.Gorlund;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Kits.Tests;

/// <summary>Lectures whose pages lie side by side.</summary>
public sealed class PageTests
{
    [Fact]
    public void ALectureThatCannotLoadLeadsHome()
    {
        using var run = new LectureRun(new MN499Scene());
        using var here = run.Game.Enter();
        Assert.Throws<StuckException>(run.Open);
        Assert.NotEmpty(run.Failures);
        Assert.Equal((true, false), (run.Game.Scenes.Find<BareHome>() is not null, SceneTransitionManager.Instance.IsCovered));
    }

    /// <summary>It has nothing that loads its sounds.</summary>
    private sealed class MN499Scene : Lecture
    {
        protected override void Build() => new Node(Code).Add<Pages>();
    }

    private sealed class Pages : GorlundEntry
    {
        protected override void Begin() { }

        protected override void CompleteLecture() { }
    }
}
