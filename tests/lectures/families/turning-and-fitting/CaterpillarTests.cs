using Tovana.App.Tests;
using Tovana.Contents.Logic.DotLines;
using Tovana.Contents.Logic.LS610;
using Tovana.Contents.Logic.LS610.Scripts;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A caterpillar sits on the first of four dots, 0 to 3, which lie in a square, and wants to go round.</summary>
public sealed class CaterpillarTests : RunningApp
{
    private const float Side = 200;

    private static readonly Vector2[] s_dots = [new(-Side, Side), new(Side, Side), new(Side, -Side), new(-Side, -Side)];

    [Theory]
    [InlineData("01230", 0, true)]
    [InlineData("03 32 21 10", 0, true)]
    // The first line decides which way round, and whoever goes back along it has made a mistake.
    [InlineData("01 03 10 32", 2, false)]
    [InlineData("02 12 01230", 2, true)]
    [InlineData("012 21 230", 1, true)]
    public void TheCaterpillarGoesRoundOneWayOrTheOther(string strokes, int mistakes, bool isDone)
    {
        var stage = Start();
        foreach (var stroke in strokes.Split(' '))
            Draw([.. stroke.Select(static dot => Middle + s_dots[dot - '0'])]);
        Step(4);
        Assert.Equal((mistakes, isDone), (stage.StageResult!.wrongCount.Value, stage.IsCompleted));
    }

    private LS610_Stage Start()
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<LS610_Stage>();
        (stage.card, stage.clearImage, stage.path) = (new("card", stage.Node), new("eaten", stage.Node), [0, 1, 2, 3]);
        (stage.dots, stage.caterpillar) = (stage.Node.AddDots(s_dots), Caterpillar.Add(stage.Node, new(-Side, Side * 2), order: 1));
        stage.Initialize("", share);
        stage.ActivateStage();
        stage.StartStage(null);
        Step(5);
        return stage;
    }

    private void Draw(Vector2[] way)
    {
        Game.Input.Press(0, way[0]);
        Game.Step();
        foreach (var place in way)
        {
            Game.Input.Move(0, place);
            Game.Step();
        }
        Game.Input.Release(0, way[^1]);
        Step(2);
    }
}
