using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Plays lectures in all ways, and writes down what became of each.</summary>
public static class WayTrial
{
    /// <summary>In each play every task is done in another way.</summary>
    private const int Plays = 11;

    public static string Play(IEnumerable<Lecture> lectures)
    {
        var plays = lectures.SelectMany(static lecture => Enumerable.Range(0, Plays).Select(number => new WayPlay(lecture, number))).ToArray();
        SideBySide.Play(plays, static play => play.Play());
        var lines = from play in plays
                    from answer in play.Answers
                    group answer.Task by (play.Lecture.Code, answer.Way, answer.Outcome) into same
                    orderby same.Key.Code, same.Key.Way, same.Key.Outcome
                    select $"{same.Key.Code}\t{same.Key.Way}\t{same.Key.Outcome}\t{string.Join(' ', same.Distinct().Order(StringComparer.Ordinal))}\n";
        return string.Concat(lines.Order(StringComparer.Ordinal));
    }
}
