using System.Collections.Concurrent;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Plays lectures in all ways, and tells what became of each.</summary>
public static class WayTrial
{
    public static WayLine[] Play(IEnumerable<Lecture> lectures)
    {
        var lines = new ConcurrentBag<WayLine>();
        SideBySide.Play(lectures, lecture =>
        {
            foreach (var line in Of(lecture))
                lines.Add(line);
        });
        return [.. lines.OrderBy(static line => line.ToString(), StringComparer.Ordinal)];
    }

    /// <summary>Plays a lecture until each task was done in all ways.</summary>
    private static IEnumerable<WayLine> Of(Lecture lecture)
    {
        var notes = new List<(string Way, string Task, string Outcome)>();
        var (ways, lastStage) = (1, int.MaxValue);
        for (var number = 0; number < ways; number++)
        {
            var play = new WayPlay(lecture, number, lastStage);
            play.Play();
            notes.AddRange(play.Notes);
            ways = Math.Max(ways, play.Ways);
            if (lastStage == int.MaxValue)
                lastStage = play.LastStage;
        }
        return from note in notes
               group note.Task by (note.Way, note.Outcome) into same
               select new WayLine(lecture.Code, same.Key.Way, same.Key.Outcome, [.. same.Distinct().Order(StringComparer.Ordinal)]);
    }
}
