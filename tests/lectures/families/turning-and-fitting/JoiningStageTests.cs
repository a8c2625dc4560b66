using Tovana.App.Tests;
using Tovana.Contents.Logic.Joining;

namespace Tovana.Lectures.Tests.Families;

public sealed class JoiningStageTests : RunningApp
{
    private const float Small = 0.7f;

    /// <summary>Halves of a heart fly onto a star, join there, and are where, as far apart and as large as before; then they find the heart.</summary>
    [Fact]
    public void AfterAWrongAnswerThePartsAreAsTheyWere()
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<Stage>();
        var heart = JoinedForm.Halves("heart", Forms.Heart);
        stage.parts = TwoParts.Add(stage.Node, heart, new(0, 200), static (parent, _, i) => new Node($"half {i}", parent));
        stage.parts.Node.LocalScale = new(Small);
        stage.LayOut([heart, JoinedForm.Halves("star", Forms.Star)], new(0, -400), 400);
        stage.Initialize("", share);
        stage.ActivateStage();
        stage.StartStage(null);
        Step(5);
        var home = stage.parts.Node.Position;

        Game.Input.Tap(Middle + stage.choices[1].Position.AsVector2()).Forget();
        Step(1.2f);
        Assert.Equal((stage.choices[1].Position.Y, 0), (stage.parts.Node.Position.Y, stage.parts.Apart));

        Step(2);
        Assert.Equal((home, new Vector3(Small), 1), (stage.parts.Node.Position, stage.parts.Node.LocalScale, stage.parts.Apart));

        Game.Input.Tap(Middle + stage.choices[0].Position.AsVector2()).Forget();
        Step(2);
        Assert.True(stage.IsCompleted);
    }

    private sealed class Stage : JoiningStage
    {
        protected override JoiningSounds Sounds { get; } = new("", "", "", "", "");

        protected override Task Come() => Task.CompletedTask;

        protected override Task Celebrate(Node choice) => Task.CompletedTask;
    }
}
