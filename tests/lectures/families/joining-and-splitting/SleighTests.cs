using Tovana.Contents.Math.MO577.Scripts;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A group is in the sleigh already, and two others make the whole with it.</summary>
public sealed class SleighTests
{
    [Fact]
    public void EachTwoGroupsThatAreMissingToTheWholeAreRight() =>
        PairGame.TakesEachPair<MO577_TotalStage>("MO577", static stage => PairGame.Making(stage.whole - stage.numbers.Sum(), stage.loads.Select(static load => (load.Node, load.Node.Get<Bundle>()!.Items.Count))), static (game, stage, first, second) =>
        {
            game.Carry(first, stage.place.Node.Position);
            game.Carry(second, stage.place.Node.Position);
        });
}
