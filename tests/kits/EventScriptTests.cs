using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;
using Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;
using Tovana.Stock;
using Command = Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript.PlavoEventScript_Stage.ECommandType;

namespace Tovana.Kits.Tests;

/// <summary>A robot rolls over a map for ever. At each lamp the script runs.</summary>
public sealed class EventScriptTests : RunningApp
{
    private static readonly BlockKind[] s_kinds = [new(Command.Action, Pictures.Star, Colors.Red), new(Command.Up, Pictures.Star, Colors.Blue), new(Command.Down, Pictures.Star, Colors.Blue)];

    public EventScriptTests() => SceneBasics.Add();

    /// <summary>Two lamps: on the robot's row, and one row above it. Blanks are holes, g is grass.</summary>
    [Theory]
    [InlineData("AU", "WWWWW/WWWWW/WWWWW", EFailType.None, 2)]
    [InlineData("A", "WWWWW/WWWWW/WWWWW", EFailType.HasUnmetEventObject, 1)]
    [InlineData("AA", "WWWWW/WWWWW/WWWWW", EFailType.DoubleAction, 1)]
    [InlineData("UA", "WWWWW/WWWWW/WWWWW", EFailType.PassedEventObject, 0)]
    [InlineData("AUA", "WWWWW/WWWWW/WWWWW", EFailType.HaveNoEventObjectInFront, 1)]
    [InlineData("AU", "WWWWW/WWW W/WWWWW", EFailType.OutOfTheWay, 1)]
    [InlineData("AU", "WWWWW/WWgWW/WWWWW", EFailType.OutOfTheWay, 1)]
    [InlineData("DA", "WWWWW/WWWWW/WWWWW", EFailType.PassedEventObject, 0)]
    [InlineData("AU", "WWWWW/WWWWW", EFailType.OutOfTheWay, 2)]
    public void TheScriptHasToDoItsActionAndToLeadOn(string script, string map, EFailType fail, int lit)
    {
        var share = new Node("lecture").Add<ShareData>();
        var stage = new Node("stage", share.Node, active: false).Add<LampStage>();
        stage.tileMap = PlavoTileMap.Add(stage.Node, new(0, 200), new(100), map.Split('/'), static sign => sign == ' ' ? null : Pictures.Star);
        stage.mainObject = new Node("robot", stage.Node).Add<Roller>();
        stage.mainObjectStartTileIndex = (0, 0);
        stage.eventObjects = [Lamp(stage, (4, 1)), Lamp(stage, (2, 0))];
        stage.AddLoopCoding(new(Command.Right, Pictures.Star, Colors.Green), s_kinds);
        share.Initialize();
        stage.Initialize("", share);
        share.currentStageData = stage;
        stage.ActivateStage();
        stage.StartStage(null);
        stage.codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, 0);
        stage.OpenTurn();
        Step(0.2f);
        foreach (var letter in script)
        {
            var sample = stage.codingController.BlockPanel.SampleOf(letter switch { 'A' => Command.Action, 'U' => Command.Up, _ => Command.Down });
            Game.Input.Drag(Middle + sample.Node.Position.AsVector2(), Middle + stage.codingController.RootBlock.Node.Position.AsVector2() + new Vector2(400, 0)).Forget();
            Step(1);
        }
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.Result is not null, 30));
        Assert.Equal((fail, lit), stage.Result);
    }

    private static Light Lamp(LampStage stage, (int X, int Y) tile) => new Node("lamp", stage.Node).Add<Light>(lamp => lamp.tileIndex = tile);

    private sealed class LampStage : PlavoEventScript_Stage
    {
        public (EFailType Fail, int Lit)? Result { get; private set; }

        protected override void Act(PlavoEventScript_EventObject target) => target.InvokeEvent();

        protected override Task Succeed() => Fail();

        protected override Task Fail()
        {
            Result = (FailType, eventObjects.Count(static lamp => lamp.IsEventInvoked));
            return Task.CompletedTask;
        }

        protected override Task StartOver()
        {
            ResetStage();
            return Task.CompletedTask;
        }
    }

    private sealed class Roller : PlavoEventScript_MainObject
    {
        public override Tween Go(Vector2 way, float seconds) => Node.MoveBy(way, seconds);

        public override void Fail() { }

        public override void ResetObject() { }
    }

    private sealed class Light : PlavoEventScript_EventObject
    {
        protected override void OnInvoke() { }

        protected override void OnReset() { }
    }
}
