using Tovana.Contents.Exp.E1961;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What a child packs for the moon: nobody can live there without air and power.</summary>
public sealed class PackingTests : IDisposable
{
    private readonly LectureRun _run = new(new E1961Scene());

    private static E1961Game2? Packing => Game.Current.Scenes.Find<E1961Game2>();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhoHasForgottenSomethingImportantLearnsWhyAndCanMendIt(int forgotten)
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Packing is { rocket.Pieces.Count: 2, Interact.CanInteract: true });
        var stage = Packing!;
        _run.Game.Carry(stage.itemList[forgotten].Node, new(0, 480, 0));
        foreach (var item in stage.itemList[2..7])
            _run.Game.Carry(item.Node, stage.rocket.Node.Position);
        _run.Game.Tap(stage.completeButton);
        Assert.False(stage.Interact!.CanInteract);
        Assert.True(_run.Game.StepUntil(() => stage.Interact.CanInteract, 30), "The child can't go on.");

        int[] packed = [];
        stage.rocket.Changed += () => packed = [.. stage.rocket.Pieces.Cast<E1961Game2Item>().Select(static item => item.module.Number)];
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => stage.IsCompleted);
        Assert.Equal(6, packed.Length);
        Assert.Contains(0, packed);
        Assert.Contains(1, packed);
        Assert.Empty(_run.Failures);
    }
}
