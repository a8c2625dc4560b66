using Tovana.Common.Script.BaseFramework.Touch;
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
        Carry(stage.itemList[forgotten], new(0, 480, 0));
        foreach (var item in stage.itemList[2..7])
            Carry(item, stage.rocket.Node.Position);
        Tap(stage.completeButton);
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

    private void Carry(LoosePiece thing, Vector3 to)
    {
        var camera = _run.Game.Screen.MainCamera!;
        _run.Game.Input.Drag(camera.WorldToScreen(thing.Node.Position), camera.WorldToScreen(to)).Forget();
        _run.Game.StepUntil(static () => false, 2);
    }

    private void Tap(Node thing)
    {
        _run.Game.Input.Tap(_run.Game.Screen.MainCamera!.WorldToScreen(thing.Position)).Forget();
        _run.Game.StepUntil(static () => false, 0.5f);
    }
}
