using Tovana.Contents.Exp.E0863;
using Tovana.Contents.Exp.E0863.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A dance for which the child has written the light.</summary>
public sealed class LightShowTests : IDisposable
{
    private readonly LectureRun _run = new(new E0863Scene());

    public void Dispose() => _run.Dispose();

    [Fact]
    public void WhoeverWatchesTheDanceClapsAlong()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var stage = _run.Game.Scenes.Find<E0863_CodingStage>(Among.All)!;
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => stage.clapping.IsActive);
        var (stars, at) = (stage.clapping.FindAll<ParticleSystem>().Single(), new Vector3(-300, 200, 0));
        Assert.False(stars.IsPlaying);

        _run.Game.Tap(at);
        Assert.True(stars.IsPlaying);
        Assert.True(_run.Game.StepUntil(() => !stage.clapping.IsActive, 60));
        Assert.Empty(_run.Failures);
    }
}
