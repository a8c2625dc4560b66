/*
 * Taps gummies of the first tray in two rounds with a pause between them, and compares the numbers
 * spoken in the second round with the expected ones.
 */
using Tovana.Contents.Math.Groups;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Trays of nine gummies, to be carried to a stand. Whoever wants to know how many there are touches them one by one.</summary>
public sealed class GummyCountTests
{
    /// <summary>
    /// In the third row gummy 2 is touched again at once and is still "3"; only then does gummy 0
    /// begin a new count at 1.
    /// </summary>
    [Theory]
    [InlineData("0 1 2 3", 15, "4 3 2 1 0", "1 2 3 4 5")]
    [InlineData("1 2", 5, "0 1 2 3", "1 2 3 4")]
    [InlineData("0 1 2", 0, "2 0 1 2", "3 1 2 3")]
    [InlineData("0 1 2 3 4 5 6 7 8", 0, "8 7 6 5 4 3 2 1 0", "1 2 3 4 5 6 7 8 9")]
    public void WhoeverBeginsAnewCountsFromOneAndHearsOnlyTheNumbers(string first, float pause, string then, string expected)
    {
        using var run = LectureRun.Begin("MN488");
        var gummies = run.PlayTo<CarryGroupsStage>().pieces[0].things.Items;
        run.Game.Pass(10);
        Touch(first);
        run.Game.Pass(pause);
        // Listening starts after the first round and the pause, so the numbers of that round
        // aren't compared.
        var heard = run.Listen();
        Touch(then);
        Assert.Equal(expected.Split(' ').Select(static number => Formula.Sentence(number)), heard.Where(static sound => sound[^1] is '.' or '!'));

        void Touch(string places)
        {
            foreach (var place in places.Split(' '))
            {
                run.Game.Tap(gummies[int.Parse(place)].Position);
                run.Game.Pass(1.5f);
            }
        }
    }
}
