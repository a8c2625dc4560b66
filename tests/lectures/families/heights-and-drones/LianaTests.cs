using Tovana.Contents.Exp.E1161;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>The tangle of lianas is another one in every play, and eyes can always follow it.</summary>
public sealed class LianaTests
{
    private const int Plays = 12;
    private const float Step = 5, Near = 24;

    [Fact]
    public void LianasEndInFourPlacesAndNeverMeetThreeAtOnce()
    {
        var tangles = new HashSet<string>();
        for (var seed = 0; seed < Plays; seed++)
        {
            using var run = LectureRun.Begin(new E1161Scene(), new GameOptions { Seed = seed });
            var lianas = run.Game.Scenes.FindAll<E1161_Liana>(Among.All).OrderBy(static liana => liana.Node.Position.X).ToArray();
            var ends = Array.ConvertAll(lianas, static liana => liana.way.At(liana.way.Length).Place.X);
            Assert.Equal(4, ends.Distinct().Count());
            Assert.NotEqual(ends.Order(), ends);
            tangles.Add(string.Join(' ', ends));
            foreach (var liana in lianas)
                for (var gone = 0f; gone < liana.way.Length; gone += Step)
                {
                    var place = liana.way.At(gone).Place;
                    Assert.True(lianas.Count(other => other != liana && IsAt(other, place)) <= 1, $"Three lianas meet at {place} with the seed {seed}.");
                }
        }
        Assert.True(tangles.Count > 2);
    }

    private static bool IsAt(E1161_Liana liana, Vector3 place)
    {
        for (var gone = 0f; gone < liana.way.Length; gone += Step)
            if (Vector3.Distance(liana.way.At(gone).Place, place) < Near)
                return true;
        return false;
    }
}
