using Tovana.Contents.Exp.E1463;
using Tovana.Contents.Exp.E1463.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A crane that is steered with two buttons, down to a green spot.</summary>
public sealed class LandingTests : IDisposable
{
    private readonly LectureRun _run = new(new E1463Scene());

    private static E1463_Stage4? Stage => Game.Current.Scenes.FindAll<E1463_Stage4>().FirstOrDefault(static stage => stage.Node.IsActive);

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(Side.Left, Side.Right)]
    [InlineData(Side.Right, Side.Left)]
    [InlineData(Side.Left, Side.Left)]
    [InlineData(Side.Right, Side.Right)]
    public void WhateverTheButtonsDoTheHandLeadsToTheSpot(Side green, Side orange)
    {
        using var here = _run.Game.Enter();
        var (robot, stage) = Begin();
        Lay(stage, green, 0);
        Lay(stage, orange, 1);

        robot.PlayUntil(() => stage.IsCompleted);

        Assert.Equal(0, stage.StageResult!.wrongCount.Value);
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void WhoeverDoesNotSteerHearsOfItAndMayTryAgain()
    {
        using var here = _run.Game.Enter();
        var (robot, stage) = Begin();
        var (high, said) = (stage.robot.Node.Position.Y, new List<string>());
        _run.Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        Lay(stage, Side.Left, 0);
        Assert.True(stage.robot.Node.Position.Y < high);
        Lay(stage, Side.Right, 1);

        var reason = _run.Lecture.Sounds.Speech.Single(static line => line.Key == nameof(E1463_SoundKey.kr_E1463_ppi_11)).Text;
        Assert.True(_run.Game.StepUntil(() => said.Contains(reason), 20));
        Assert.True(_run.Game.StepUntil(() => stage.Interact!.CanInteract, 15));

        // Whoever only looks on has answered nothing.
        Assert.Equal(0, stage.StageResult!.wrongCount.Value);
        Assert.Equal(high, stage.robot.Node.Position.Y, 10f);
        robot.PlayUntil(() => stage.IsCompleted);
        Assert.Empty(_run.Failures);
    }

    /// <summary>The other arrow is gone as if it had been laid, and not thrown away.</summary>
    [Fact]
    public void AButtonKeepsTheArrowThatItMeans()
    {
        using var here = _run.Game.Enter();
        var (_, stage) = Begin();
        Lay(stage, Side.Left, 0);
        var (own, laid, thrown) = (stage.Scripts[0].Line.Blocks[0], 0, 0);
        stage.codingController.OnBlockAddToScript += _ => laid++;
        stage.codingController.OnBlockDestroy += _ => thrown++;

        Lay(stage, Side.Right, 0);
        Assert.True(_run.Game.StepUntil(() => laid + thrown > 0, 2));

        Assert.Equal((1, 0), (laid, thrown));
        Assert.Equal(own, stage.Scripts[0].Line.Blocks.Single());
        Assert.Empty(_run.Failures);
    }

    private (Robot Robot, E1463_Stage4 Stage) Begin()
    {
        var robot = new Robot(_run.Game, PlayStyle.Right);
        _run.Open();
        robot.PlayUntil(static () => Stage is { Interact.CanInteract: true });
        return (robot, Stage!);
    }

    /// <summary>Drags a block beside a button.</summary>
    private void Lay(E1463_Stage4 stage, Side block, int script)
    {
        var line = stage.Scripts[script].Line;
        _run.Game.Input.Drag(OnScreen(stage.codingController.BlockPanel.SampleOf(block).Node), OnScreen(line.Node)).Forget();
        Assert.True(_run.Game.StepUntil(() => line.Blocks.Count > 0, 5));
    }

    private static Vector2 OnScreen(Node thing) => Game.Current.Screen.MainCamera!.WorldToScreen(thing.Position);
}
