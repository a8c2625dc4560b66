using Tovana.Modules.Birthdays;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Long candles count ten years, short ones one.</summary>
public sealed class CandleTests
{
    [Fact]
    public void WhoeverBringsACandleThatTheCakeDoesNotNeedHearsWhy()
    {
        using var run = LectureRun.Begin("MN615");
        var heard = run.Listen();
        foreach (var (years, reason) in new[] { (21, "The cake has enough short candles. Which ones are still missing?"), (30, "Thirty has no ones, so this cake needs no short candles.") })
        {
            var stage = run.PlayTo<BirthdayStage>(stage => stage.boxes.Sum(static box => box.Worth * box.Needed) == years);
            var ones = stage.boxes[^1];
            while (!ones.IsDone)
                Bring(ones);
            heard.Clear();
            Bring(ones);
            Assert.Contains(reason, heard);
        }
        Assert.Empty(run.Failures);

        void Bring(CandleBox box) => run.Game.Carry(box.Candles.First(static candle => candle.IsLoose && candle.Node.IsSwitchedOn).Node, box.Place.Node.Position + new Vector3(0, 110, 0));
    }
}
